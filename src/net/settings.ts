import { host } from '@/engine/host'

/** For play at home only: anybody can read it here. */
export const DEFAULT_CIPHER_KEY = 'survivors-at-dev'

/** What a deployment decides. Hosts hold scheme, name and port; an empty one is the page's own. */
export const settings = {
  /** 16 characters that client and game server share. */
  cipherKey: DEFAULT_CIPHER_KEY,
  /** Names the build that the page belongs to; empty while its sources change. */
  build: '',
  loginHost: '',
  noticeHost: '',
  /** Game server of developers, which the login by hand enters instead of the one that the gate names. */
  developmentIp: '',
  developmentPort: '',
  /** Address that an invitation opens. */
  shareLink: globalThis.location ? location.origin + location.pathname : '',
  /** The messaging app's share service, its bot, the picture it shows and the text that proves who asks. */
  shareHost: '',
  shareBot: '',
  sharePicture: '',
  shareSecret: '',
  /** Customer service in the messaging app. */
  customerLink: '',
  /** Where the pay page gets its orders and pays them. */
  payOrderHost: '',
  depositHost: '',
  /** Where the payment page comes from; messages of others are not heard. */
  payOrigin: '',
  ...host.settings,
}
