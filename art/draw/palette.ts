/** Item grades 1 to 7, in order. */
export const GRADE = {
  grey: '#a9b6cc',
  green: '#6ccb45',
  blue: '#3fa6f5',
  purple: '#b068f2',
  orange: '#ff9a2e',
  red: '#f5504a',
  gold: '#ffcf33',
}
export const GRADE_COLORS = Object.values(GRADE)

/** Outlines and the edge of white text. Never black. */
export const INK = '#3b2447'

export const UI = {
  ink: INK,
  cream: '#fff4dc',
  card: '#f3dfb6',
  cardDark: '#d9b988',
  row: '#fffaf0',
  steel: '#5a6a92',
  steelDark: '#3d4769',
  steelLight: '#8fa2c8',
  green: '#6ccb45',
  yellow: '#ffc22e',
  red: '#f25a48',
  grey: '#a9b2c6',
  blue: '#3fa6f5',
  teal: '#2fb3b5',
  text: '#5b3a52',
  soft: '#a07f78',
}
