const CHUNK = 0x8000

export function encodeBase64(bytes: Uint8Array) {
  let binary = ''
  // A call takes only so many arguments.
  for (let i = 0; i < bytes.length; i += CHUNK) {
    binary += String.fromCharCode(...bytes.subarray(i, i + CHUNK))
  }
  return btoa(binary)
}

/** Throws on text that is no Base64. */
export const decodeBase64 = (text: string) => Uint8Array.from(atob(text), unit => unit.charCodeAt(0))
