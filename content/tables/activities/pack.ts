import type { L10n } from '@/config/schema/types'
import type { Entry } from '../../drops'
import type { Words } from '../../wording'
import { say } from './words'

export interface Pack {
  id: number
  name: L10n
  /** The top-up that pays the pack, 0 for a free one. */
  topUp: number
  times: number
  contents: Entry[]
}

export const pack = (id: number, topUp: number, times: number, name: Words, ...contents: Entry[]): Pack => ({
  id,
  name: say(`pack.name.${id}`, name),
  topUp,
  times,
  contents,
})
