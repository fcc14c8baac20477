import { DEFAULT_CIPHER_KEY } from '@/net/settings'

/** What a deployment decides. The defaults are for play at home. */
export interface Settings {
  port: number
  host: string
  saveDir: string
  mode: 'development' | 'production'
  cipherKey: string
  avatarHosts: string[]
}

/** The address of a host as browsers name it. Without a protocol it is that of HTTPS. */
function originOf(host: string) {
  const address = host.includes('://') ? host : `https://${host}`
  const origin = URL.canParse(address) ? new URL(address).origin : ''
  // Wildcards, quotes and semicolons of other settings mean nothing here.
  if (!/^https?:\/\/[\w.:[\]-]+$/.test(origin)) throw new Error(`AVATAR_HOSTS names no host: ${host}`)
  return origin
}

/** Where Node doesn't know the zone of this process, days would begin by UTC without a word. */
function checkZone(zone: string) {
  const july = new Date(2026, 6)
  // Names, files and rules such as "CST-8" are all the same, as long as they have an effect. Some places have the time of UTC.
  if (july.getTimezoneOffset() || /^:?\/|UTC|GMT/.test(zone)) return
  const timeIn = (timeZone: string) => july.toLocaleString('en', { timeZone })
  try {
    if (timeIn(zone) === timeIn('UTC')) return
  } catch {}
  throw new Error(`TZ names no time zone that Node knows: ${zone}`)
}

/** Reads the environment; throws a sentence that says what is wrong. What is empty is as if it weren't there. */
export function readSettings(env: Record<string, string | undefined>): Settings {
  const given = Object.fromEntries(Object.entries(env).filter(([, value]) => value?.trim()))
  const { PORT = '8080', HOST = '127.0.0.1', SAVE_DIR = '.save', GAME_MODE = 'development' } = given
  const { CIPHER_KEY = DEFAULT_CIPHER_KEY, AVATAR_HOSTS = '', TZ = 'UTC' } = given
  checkZone(TZ)
  const port = Number(PORT)
  if (!Number.isInteger(port) || port < 0 || port > 65535) throw new Error(`PORT is no port: ${PORT}`)
  if (GAME_MODE !== 'development' && GAME_MODE !== 'production') {
    throw new Error(`GAME_MODE is "development" or "production", not "${GAME_MODE}"`)
  }
  if (Buffer.byteLength(CIPHER_KEY) !== 16) throw new Error('CIPHER_KEY needs exactly 16 characters')
  if (GAME_MODE === 'production' && CIPHER_KEY === DEFAULT_CIPHER_KEY) {
    throw new Error('Everybody knows the default CIPHER_KEY: choose 16 characters of your own for production')
  }
  return {
    port,
    host: HOST,
    saveDir: SAVE_DIR,
    mode: GAME_MODE,
    cipherKey: CIPHER_KEY,
    avatarHosts: AVATAR_HOSTS.split(/[\s,]+/)
      .filter(Boolean)
      .map(originOf),
  }
}
