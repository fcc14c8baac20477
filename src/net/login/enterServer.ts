import { app } from '@/core/app'
import { logger, masked } from '@/core/logger'
import { host } from '@/engine/host'
import * as MSG_LOGIN from '../loginMessages'
import { type ShareOrigin, sdk } from '../sdk'
import { fillUrl, home, urlConfig } from '../urlConfig'

/** Where the game server is: without an `ip`, where the login host is. */
export interface Gate {
  /** Stands before it; most have none. */
  domain?: string
  ip: string
  port: string | number
}

interface Visit {
  sid: number
  /** Account id. */
  uid: string
  /** Who invited the player. */
  share?: ShareOrigin | null
  refused: () => void
}

/** Connects to the game server and enters with the account's role, or a new one. The login model tells when it is in. */
export function enterServer({ domain, ip, port }: Gate, visit: Visit) {
  const { gateLinkUrl, gateLinkUrl2 } = urlConfig
  logger.warn(domain ? '反代' : '直连')
  const [hostname, gatePort] = ip ? [ip, port] : [home.hostname, port || home.port]
  app.net.connect(domain ? fillUrl(gateLinkUrl, domain, ip, port) : fillUrl(gateLinkUrl2, hostname, gatePort))
  app.net.ask(new MSG_LOGIN.CS_Login(visit.sid, visit.uid, 1), () => enterRole(visit), visit.refused)
}

function enterRole({ uid, share, refused }: Visit) {
  const [role] = app.datamodel.Get('login').Players
  if (role) return app.net.ask(new MSG_LOGIN.CS_LoginRole(role.pid), undefined, refused)
  logger.warn('#分享参数: ', JSON.stringify(share))
  const player = host.platform === 'miniGame' ? sdk.get_uid() : uid
  logger.warn('创建角色参数: ', masked(player), share?.sid ?? 0, share?.pid ?? 0)
  app.net.ask(new MSG_LOGIN.CS_CreateRole(0, player, share?.sid, share?.pid), undefined, refused)
}
