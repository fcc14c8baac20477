import { Code } from '@/net/codes'

export { Code }

export class Refusal extends Error {
  constructor(readonly code: Code) {
    super(`refused: ${Code[code]}`)
  }
}

/** Ends a request with a tip for the player. Refuse before you change anything. */
export function refuse(code: Code): never {
  throw new Refusal(code)
}

/** A count as a request may state it: whole, at least 1. */
export const checkCount = (count: unknown, most = Number.MAX_SAFE_INTEGER) => {
  if (!Number.isSafeInteger(count) || (count as number) < 1) refuse(Code.BadCount)
  if ((count as number) > most) refuse(Code.TooMany)
  return count as number
}
