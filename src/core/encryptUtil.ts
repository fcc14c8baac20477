import { md5 as digest } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** MD5 in small hexadecimal digits. It names things; it protects nothing. */
export const md5 = (text: string) => bytesToHex(digest(utf8ToBytes(text)))
