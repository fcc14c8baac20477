import { app } from '@/core/app'
import { logger, maskedJson } from '@/core/logger'
import { fillUrl, urlConfig } from '../urlConfig'
import type { ServerGroupData } from './loginDataModel'

interface Reply<T> {
  err: number
  dat: T
}

/** Asks the login host. `unreadable` hears of an answer that makes no sense, `away` that none came. */
export function askHost<T>(
  url: string,
  answer: (reply: Reply<T>) => void,
  unreadable: () => void,
  away?: () => void,
) {
  const read = (text: string) => {
    logger.error('http text: ', maskedJson(text))
    try {
      answer(JSON.parse(text))
    } catch (error) {
      logger.error(error)
      unreadable()
    }
  }
  app.http.get(url, read, away)
}

/** All servers, with the role that the account has on each. */
export function askServers(
  account: string,
  answer: (groups: ServerGroupData[]) => void,
  unreadable: () => void,
) {
  const { loginServerListUrl, serverGroup } = urlConfig
  askHost<ServerGroupData[]>(
    fillUrl(loginServerListUrl, account, serverGroup),
    ({ dat }) => answer(dat),
    unreadable,
  )
}
