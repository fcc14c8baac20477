import type { NativeFiles } from './nativeFiles'

/** Small texts that outlive a run, by name. */
export interface KeyValueStore {
  getItem(name: string): string | null
  setItem(name: string, value: string): void
  removeItem(name: string): void
}

/** What the game uses of a WebSocket, so that a test can put its own in place. */
export interface HostSocket {
  readonly readyState: number
  onopen: ((event: Event) => void) | null
  onmessage: ((event: MessageEvent) => void) | null
  onerror: ((event: Event) => void) | null
  onclose: ((event: CloseEvent) => void) | null
  send(text: string): void
  close(code?: number, reason?: string): void
}

/** The native app around the page. */
interface NativeBridge {
  sendToNative(name: string, text?: string): void
  onNative: ((name: string, text: string) => void) | null
}

/** The messaging app around the page. */
interface WebApp {
  ready(): void
  openLink(url: string): void
  openTelegramLink(url: string): void
}

type Platform = 'native' | 'mobileBrowser' | 'desktopBrowser' | 'miniGame'

/** The machine below the game. Tests replace single members: `host.openSocket = …`. */
export interface Host {
  platform: Platform
  /** Language of the device. */
  language: 'en' | 'zh'
  /** Query of the page's address. */
  query: URLSearchParams
  /** What the deployment decides. The page carries it as JSON in its element "settings". */
  settings: Record<string, string>
  storage: KeyValueStore
  clipboard: { write(text: string): boolean }
  /** Milliseconds of a steady clock of high resolution. */
  now(): number
  /** Milliseconds since 1970. */
  date(): number
  /** Bytes from the secure generator. */
  random(count: number): Uint8Array
  setTimeout(callback: () => void, ms: number): number
  clearTimeout(timeout: number): void
  openSocket(url: string): HostSocket
  /** Does the device know that it has no network? */
  isCutOff(): boolean
  bridge: NativeBridge
  /** Files that a native app can replace by newer ones; a browser has none. */
  files: NativeFiles | null
  webApp: WebApp | null
  /** Opens a page outside the game. */
  openLink(url: string): void
  /** Tells when nobody sees the page any more, and when somebody does again. */
  onSight(listener: (isSeen: boolean) => void): void
  /** Messages that other pages post to this one: their origin. */
  onPageMessage(listener: (origin: string) => void): void
  fetch(url: string, options?: RequestInit): Promise<Response>
}

export function memoryStore(): KeyValueStore {
  const values = new Map<string, string>()
  return {
    getItem: name => values.get(name) ?? null,
    setItem: (name, value) => values.set(name, value),
    removeItem: name => values.delete(name),
  }
}

/** The browser's storage. What it doesn't take lasts for this run: it may be forbidden, missing or full. */
export function pageStore(): KeyValueStore {
  const refused = memoryStore()
  let kept: KeyValueStore = refused
  try {
    kept = window.localStorage ?? refused
  } catch {}
  return {
    getItem: name => refused.getItem(name) ?? kept.getItem(name),
    setItem(name, value) {
      refused.removeItem(name)
      try {
        kept.setItem(name, value)
      } catch {
        refused.setItem(name, value)
      }
    },
    removeItem(name) {
      refused.removeItem(name)
      kept.removeItem(name)
    },
  }
}

/** The copy command also works on pages without HTTPS, where the clipboard interface is missing. */
function copyFromPage(text: string) {
  const selection = document.getSelection()
  const selected = selection?.rangeCount ? selection.getRangeAt(0) : null
  const field = document.createElement('textarea')
  field.value = text
  field.readOnly = true
  field.style.cssText = 'position:fixed;left:-9999px;font-size:12pt'
  document.body.append(field)
  field.select()
  const copied = document.execCommand('copy')
  field.remove()
  if (selected) {
    selection?.removeAllRanges()
    selection?.addRange(selected)
  }
  return copied
}

const page: Pick<Host, 'platform' | 'language' | 'query' | 'settings' | 'storage' | 'clipboard'> =
  typeof document === 'undefined'
    ? {
        platform: 'desktopBrowser',
        language: 'en',
        query: new URLSearchParams(),
        settings: {},
        storage: memoryStore(),
        clipboard: { write: () => false },
      }
    : {
        platform: /Mobi|Android/.test(navigator.userAgent) ? 'mobileBrowser' : 'desktopBrowser',
        language: navigator.language.startsWith('zh') ? 'zh' : 'en',
        query: new URLSearchParams(location.search),
        settings: JSON.parse(document.getElementById('settings')?.textContent || '{}'),
        storage: pageStore(),
        clipboard: { write: copyFromPage },
      }

export const host: Host = {
  ...page,
  now: () => performance.now(),
  date: () => Date.now(),
  random: count => crypto.getRandomValues(new Uint8Array(count)),
  setTimeout: (callback, ms) => Number(setTimeout(callback, ms)),
  clearTimeout: timeout => clearTimeout(timeout),
  openSocket: url => new WebSocket(url),
  isCutOff: () => globalThis.navigator?.onLine === false,
  bridge: { sendToNative() {}, onNative: null },
  files: null,
  webApp: null,
  openLink(url) {
    const { webApp } = host
    if (!/^https?:/.test(url)) return
    if (!webApp) window.open(url, '_blank', 'noopener')
    else if (new URL(url).hostname === 't.me') webApp.openTelegramLink(url)
    else webApp.openLink(url)
  },
  onSight(listener) {
    globalThis.document?.addEventListener('visibilitychange', () => listener(!document.hidden))
  },
  onPageMessage(listener) {
    if (typeof window !== 'undefined') window.addEventListener('message', event => listener(event.origin))
  },
  fetch: (url, options) => fetch(url, options),
  // A native app puts its own members here before the page begins.
  ...(globalThis as { nativeHost?: Partial<Host> }).nativeHost,
}
