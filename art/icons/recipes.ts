import { GRADE } from '../draw/palette'

/** How an icon is made: a symbol, its colour, and what it lies on. */
export interface Icon {
  /**
   * 'fe:' a coloured emoji, 'head:' somebody of ours, 'gi:' a one-colour shape, 'own:' one of `drawn.ts`; the last
   * two take `color`.
   */
  symbol: string
  color?: string
  /** Share of the 96 px box that the symbol fills. */
  size?: number
  /** Degrees, clockwise. */
  turn?: number
  /** Turns the colours of an emoji, in degrees of the colour wheel. */
  hue?: number
  /** What lies below the symbol. */
  back?: { shape: 'tile' | 'card' | 'disc' | 'chip' | 'glow'; color: string }
  /** A small symbol in the lower right corner. */
  mark?: { symbol: string; color?: string }
}

type Options = Partial<Omit<Icon, 'symbol'>>

/** The seven item grades and a few dull tones. */
export const TONE = {
  ...GRADE,
  teal: '#2fb3b5',
  pink: '#ff7fb0',
  brown: '#b97a45',
  steel: '#8fa2c8',
  dark: '#6a5f8c',
  cream: '#fff1cf',
} as const
type Tone = keyof typeof TONE

export const emoji = (name: string, options: Options = {}): Icon => ({ symbol: `fe:${name}`, ...options })

export const head = (name: string): Icon => ({ symbol: `head:${name}`, size: 0.98 })

export const shape = (name: string, tone: Tone, options: Options = {}): Icon => ({
  symbol: `gi:${name}`,
  color: TONE[tone],
  ...options,
})

export const own = (name: string, tone: Tone): Icon => ({
  symbol: `own:${name}`,
  color: TONE[tone],
  size: 0.92,
})

/** A pale symbol on a coloured tile: active and passive skills. */
export const skill = (name: string, tone: Tone, options: Options = {}): Icon =>
  shape(name, 'cream', { size: 0.66, back: { shape: 'tile', color: TONE[tone] }, ...options })

/** Buffs stand beside the head bar, so they are bold, round and carry an arrow up or down. */
export const buffUp = (name: string, tone: Tone = 'green'): Icon =>
  shape(name, 'cream', {
    size: 0.62,
    back: { shape: 'disc', color: TONE[tone] },
    mark: { symbol: 'arrow:up', color: TONE.green },
  })
export const buffDown = (name: string, tone: Tone = 'red'): Icon =>
  shape(name, 'cream', {
    size: 0.62,
    back: { shape: 'disc', color: TONE[tone] },
    mark: { symbol: 'arrow:down', color: TONE.red },
  })

/** A vehicle chip: the symbol on a circuit board. */
export const chip = (name: string, tone: Tone): Icon =>
  shape(name, 'cream', { size: 0.58, back: { shape: 'chip', color: TONE[tone] } })

/** Money of an event. */
export const coin = (name: string, tone: Tone): Icon =>
  emoji(name, { size: 0.54, back: { shape: 'disc', color: TONE[tone] } })

/** Relics shine. */
export const relic = (icon: Icon, tone: Tone): Icon => ({
  size: 0.74,
  ...icon,
  back: { shape: 'glow', color: TONE[tone] },
})
