import { format } from '@/core/text'
import { settings } from './settings'

/** A page that came over HTTPS may open secured sockets only. */
const socket = globalThis.location?.protocol === 'https:' ? 'wss' : 'ws'

/** Where the login host is. */
export const home = settings.loginHost
  ? new URL(settings.loginHost)
  : (globalThis.location ?? new URL('http://localhost'))

/** Endpoints and switches of this build. */
export const urlConfig = {
  /** "kx" checks its version before it enters a server; "debug" has tools for developers. */
  serverGroup: import.meta.env?.DEV ? 'debug' : 'kx',
  /** Typed into the chat it opens the tools for developers, unless the group is "kx". Empty for none. */
  developerCommand: import.meta.env?.VITE_DEVELOPER_COMMAND ?? '',
  /** Whether the native app below the page logs in and sells. */
  isOpenSDK: import.meta.env?.VITE_OPEN_SDK === 'on',
  loginUrl: `${settings.loginHost}/login?uid={0}&token={1}&version={2}&channel={3}&ext={4}`,
  gateUrl: `${settings.loginHost}/gate/get?uid={0}`,
  loginServerListUrl: `${settings.loginHost}/serverList?account={0}&v={1}`,
  switchServerUrl: `${settings.loginHost}/login/switchServer?serverId={0}&account={1}`,
  noticeUrl: `${settings.loginHost}/notice/notice?channelId=2`,
  /** Socket address through a gate domain. */
  gateLinkUrl: `${socket}://{0}/gate/link?ip={1}&port={2}`,
  /** Socket address straight to the game server. */
  gateLinkUrl2: `${socket}://{0}:{1}/ws${settings.build && `?build=${settings.build}`}`,
}

/** Fills an address; no value can add to its path or query. */
export const fillUrl = (template: string, ...values: (string | number)[]) =>
  format(
    template,
    ...values.map((value, i) =>
      template.includes(`://{${i}}`) ? hostName(value) : encodeURIComponent(value),
    ),
  )

/** A host stands in an address as it is, also one that consists of colons. */
function hostName(value: string | number) {
  const name = String(value)
  if (!/^[\w.:[\]-]+$/.test(name)) throw new Error(`${name} is no host`)
  return name
}
