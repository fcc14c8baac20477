import { logger } from '@/core/logger'

/** Its message is for the player. */
export class CannotPlay extends Error {}

/** The game could not begin: says so on the page itself, since nothing else can. */
export function showFailure(error: unknown) {
  logger.error(error)
  const box = globalThis.document?.getElementById('failure')
  if (!box) return
  if (error instanceof CannotPlay) box.querySelector('p')!.textContent = error.message
  box.hidden = false
}
