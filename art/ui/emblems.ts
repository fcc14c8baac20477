/*
 * Draws guild flags and guild signs as separate pictures, so that any sign can go with any cloth.
 * A flag takes a colour and a pattern name, tints the pattern from that colour and hangs the cloth
 * on a rod. A sign is one pale symbol on its own square canvas.
 */
import type { Sprite } from '../draw/atlas'
import { dark, figure, lite, shape } from '../draw/draw'
import { drawSymbol } from '../icons/icon'
import { fixed } from './plates'

/** Guild flags: nine cloths and nine signs, which guilds combine. */

const PATTERNS: Record<string, string> = {
  plain: '',
  stripes: '<path d="M30,0H46V140H30ZM74,0H90V140H74Z"/>',
  bands: '<path d="M0,38H120V54H0ZM0,78H120V94H0Z"/>',
  cross: '<path d="M52,0H68V140H52ZM0,50H120V66H0Z"/>',
  slash: '<path d="M0,96L96,0H126L0,126Z"/>',
  half: '<path d="M60,0H120V140H60Z"/>',
  chevron: '<path d="M0,70L60,112L120,70V92L60,134L0,92Z"/>',
  checks: '<path d="M14,14H60V60H14ZM60,60H106V106H60Z"/>',
  rim: '<path d="M0,0H120V140H0ZM26,26V88L60,108L94,88V26Z" fill-rule="evenodd"/>',
}

export function flag(color: string, pattern: keyof typeof PATTERNS): Sprite {
  // The patterns name no fill themselves and take the darker tone from the group round them, so
  // one pattern suits every cloth colour. The last path shades the top 12 units of the cloth, just
  // beneath the rod.
  const cloth = shape('M18,22H102V104L60,128L18,104Z', color, {
    shade: 8,
    light: 4,
    in: `<g fill="${dark(color, 0.2)}" opacity=".55">${PATTERNS[pattern]}</g><path d="M18,22H102V34H18Z" fill="${dark(color, 0.5)}" opacity=".25"/>`,
  })
  // The rod reaches down to y 24 and the cloth starts at y 22; the overlap of 2 keeps a gap from
  // opening between them.
  const rod = shape('M8,12H112A5,5 0 0 1 112,24H8A5,5 0 0 1 8,12Z', '#e0a95c', { shade: 4 })
  return fixed(120, 136, figure([cloth, rod]))
}

export const emblem = (name: string): Sprite =>
  fixed(96, 96, drawSymbol(`gi:${name}`, { x: 48, y: 48, size: 66, color: lite('#fff1cf', 0.1), line: 3.4 }))
