import type { Place } from '../../draw/place'
import { fixed } from '../../ui/plates'
import { CROWD, REPORTS } from './reports'
import { SET } from './set'
import { STUDIO } from './studio'

/** Tall phones see so much of a programme; it lies that far down in its drawing. */
const PICTURE = { width: 720, height: 500, top: 140 }

const cut = (top: number, height: number, drawing: string) =>
  fixed(PICTURE.width, height, `<g transform="translate(0 ${-top})">${drawing}</g>`)

/** A picture of its own for each programme, so that only the one on the screen is loaded. */
const programmes = Object.entries({ ...STUDIO, ...REPORTS }).map(([name, draw]) => {
  const picture = cut(PICTURE.top, PICTURE.height, draw())
  return [`atlas-Show-${name}`, { frames: { picture }, scale: 1.4 }]
})
const crowd = cut(CROWD.bottom - CROWD.height, CROWD.height, CROWD.draw())

/** The last television station: everything that is given away is a programme here. */
export const place: Place = {
  atlases: {
    'atlas-Television': { frames: SET },
    ...Object.fromEntries(programmes),
    'atlas-Show-crowd': { frames: { crowd }, scale: 1.4 },
  },
}
