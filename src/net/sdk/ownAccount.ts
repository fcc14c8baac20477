import { patiently, reach } from '@/engine/patiently'

/**
 * Has the server keep the id of this browser's own account in a cookie. Without an id it answers with the one that it
 * kept, if any: Safari forgets what a page stored after a week without a visit.
 */
export const keepAccount = (id: string) =>
  patiently(async () => {
    const headers = { 'X-Own-Account': encodeURIComponent(id) }
    const answer = await reach('/own-account', { method: 'POST', headers })
    return answer.ok ? decodeURIComponent(await answer.text()) : ''
  }, Number.POSITIVE_INFINITY)
