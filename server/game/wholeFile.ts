import { closeSync, existsSync, fstatSync, openSync, readSync } from 'node:fs'

/** Where an LMDB file keeps these in each of its two headers. */
const at = { magic: 24, pageSize: 48, lastPage: 144, turn: 152 }
const MAGIC = 0xbeefc0de
const LARGEST_PAGE = 64 * 1024

/** Is a database as long as it says? LMDB ends the process when it comes to a page that is missing. */
export function isWhole(file: string) {
  if (!existsSync(file)) return true
  const opened = openSync(file, 'r')
  const bytes = Buffer.alloc(2 * LARGEST_PAGE)
  readSync(opened, bytes, 0, bytes.length, 0)
  const { size } = fstatSync(opened)
  closeSync(opened)
  const pageSize = bytes.readUInt32LE(at.pageSize)
  if (bytes.readUInt32LE(at.magic) !== MAGIC) return false
  const headers = [0, pageSize].map(start => ({
    turn: bytes.readBigUInt64LE(start + at.turn),
    length: (Number(bytes.readBigUInt64LE(start + at.lastPage)) + 1) * pageSize,
  }))
  const [{ length }] = headers.sort((a, b) => Number(b.turn - a.turn))
  return size >= length
}
