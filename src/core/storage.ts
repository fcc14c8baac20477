import { host } from '@/engine/host'
import { md5 } from './encryptUtil'
import { logger, masked } from './logger'

/** Keys whose values name an account or open one. */
const SECRET = /login|uid|token/i

/** Small values that outlive a run. Each user has its own; the host sees neither user nor key. */
export class StorageManager {
  private user = ''

  setUser(id: string) {
    this.user = id
  }

  /** Nothing (null or undefined) removes the value. */
  set(key: string, value: unknown) {
    if (!hasKey(key)) return
    if (value === null || value === undefined) {
      logger.warn('存储的值为空，则直接移除该存储')
      this.remove(key)
      return
    }
    if (typeof value === 'function') {
      logger.error('储存的值不能为方法')
      return
    }
    const text = textOf(value)
    if (text === undefined) return
    host.storage.setItem(this.nameOf(key), text)
    logger.warn('storage set: ', key, ' value: ', shown(key, text))
  }

  get(key: string): string | null
  get<T>(key: string, missing: T): string | T
  get(key: string, missing: unknown = null) {
    if (!hasKey(key)) return null
    const text = host.storage.getItem(this.nameOf(key))
    logger.warn('storage get: ', key, ' value: ', shown(key, text))
    return text ?? missing
  }

  getNumber(key: string, missing = 0) {
    const text = this.get(key)
    return text ? Number(text) : missing
  }

  /** Any text but "false" is true. */
  getBoolean(key: string) {
    const text = this.get(key)
    return !!text && text !== 'false'
  }

  /** Broken, empty and false values count as missing. */
  getJson<T>(key: string): T | undefined
  getJson<T>(key: string, missing: T): T
  getJson<T>(key: string, missing?: T) {
    try {
      return (JSON.parse(this.get(key) || 'null') as T) || missing
    } catch {
      return missing
    }
  }

  remove(key: string) {
    if (hasKey(key)) host.storage.removeItem(this.nameOf(key))
  }

  private nameOf(key: string) {
    return md5(`${key}_${this.user}`)
  }
}

function hasKey(key: string | null | undefined) {
  if (key !== null && key !== undefined) return true
  logger.error('存储的key不能为空')
  return false
}

function textOf(value: unknown) {
  if (typeof value !== 'object') return String(value)
  try {
    return JSON.stringify(value)
  } catch {
    logger.error('解析失败，str = ', value)
    return undefined
  }
}

const shown = (key: string, text: string | null) => (SECRET.test(key) ? masked(text) : text)
