/** Colours and letters of every screen. */
export const INK = '#3b2447'
export const TEXT = '#5b3a52'
export const QUIET = '#a07f78'
export const WHITE = '#ffffff'
export const GOOD = '#4aa52a'
export const BAD = '#e0402f'
export const GOLD = '#ffcf33'
/** Of outlined numbers that grew or shrank. */
export const GAIN = '#8df06a'
export const LOSS = '#ff8a7a'
/** Ground of names: the colours of grades read best on it. */
export const PLATE = 0x271435

/** Headlines, buttons and numbers. */
export const TITLE_FONT = 'Lilita One, ZCOOL KuaiLe, sans-serif'
/** Everything that is read. */
export const TEXT_FONT = 'Fredoka, ZCOOL KuaiLe, sans-serif'

/** Icon of a place that can be filled. */
export const PLUS = 'atlas-Partner:g_xioatubiao_jiahao'
/** Frame of what has no grade, or the lowest. */
export const PLAIN_FRAME = 'atlas-Icons:tongbantubiao_di01'

/** Address of a piece of the interface kit. */
export const kit = (name: string) => `res/ui/atlas/atlas-Kit:${name}`

/** Address of a font whose letters are pictures. */
export const pictureFont = (name: string) => `res/ui/atlas/atlas-Fonts:${name}`
