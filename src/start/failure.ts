import { logger } from '@/core/logger'

/** The game could not begin: says so on the page itself, since nothing else can. */
export function showFailure(error: unknown) {
  logger.error(error)
  if (typeof document === 'undefined') return
  const box = document.getElementById('failure')
  if (box) box.hidden = false
}
