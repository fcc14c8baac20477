/*
 * Draws the pieces of a washing line as SVG strings: patterned pants, a golden pair, patches, a
 * rope, a basket, a bubble and a sheet. Each function draws in a small frame of its own that
 * starts at 0,0, with the size given in its comment, and the caller must register it with that
 * size. Patterns are made as bare path data, so many marks fit into a single path. Pegs are drawn
 * after the cloth, since they have to grip it from the front.
 */
import { line } from '../../draw/details'
import { figure, INK, lite, oval, rrect, shape, star } from '../../draw/draw'
import { drawSymbol } from '../../icons/icon'

// Clean pants for every day, and where they hang.

const heart = (x: number, y: number, s: number) =>
  `M${x},${y + s * 0.9}C${x - s * 1.6},${y - s * 0.2},${x - s * 0.8},${y - s * 1.2},${x},${y - s * 0.4}C${x + s * 0.8},${y - s * 1.2},${x + s * 1.6},${y - s * 0.2},${x},${y + s * 0.9}Z`

/**
 * These give path data, not elements, because pants joins the marks into one path with one colour.
 * A pattern name that isn't listed here throws when the first mark is drawn.
 */
const PATTERNS: Record<string, (x: number, y: number, i: number) => string> = {
  hearts: (x, y) => heart(x, y, 9),
  dots: (x, y) => oval(x, y, 8),
  stars: (x, y) => star(x, y, 5, 12, 5.5),
  bones: (x, y) =>
    rrect(x - 9, y - 3, 18, 6, 3) +
    oval(x - 9, y - 4, 5) +
    oval(x - 9, y + 4, 5) +
    oval(x + 9, y - 4, 5) +
    oval(x + 9, y + 4, 5),
  ducks: (x, y) => oval(x, y + 3, 10, 7) + oval(x + 6, y - 6, 6) + rrect(x + 10, y - 7, 8, 4, 2),
  // Stripes ignore the grid: the first four calls give bars across the whole width at y 62, 92,
  // 122 and 152, and the other fifty give nothing.
  stripes: (_x, _y, i) => (i < 4 ? rrect(-10, 62 + i * 30, 240, 13, 0) : ''),
}

/** 200 x 176 with a waistband for the day's name; a prize hangs in the middle. */
export function pants(color: string, pattern: string, mark: string, step = 27): string {
  // Six rows of nine marks. Eight steps from x 4 have to reach the right leg's edge at 194, which
  // the usual step of 27 does with 220; a step below 24 would leave that side bare.
  const spots = Array.from({ length: 54 }, (_, i) => {
    const row = Math.floor(i / 9)
    // Odd rows are shifted by half a step, and rows are 0.88 steps apart. With step 27, mark 10 is
    // in row 1, column 1, and lands at 44.5,77.76.
    return PATTERNS[pattern](4 + (i % 9) * step + ((row % 2) * step) / 2, 54 + row * step * 0.88, i)
  }).join('')
  const peg = (x: number) =>
    figure(
      shape(rrect(x - 7, 0, 14, 36, 5), '#f0b870', {
        shade: 4,
        in: `<path d="M${x - 8},14h16" stroke="#b8763a" stroke-width="3"/>`,
      }),
      3.5,
    )
  // The waistband comes after the legs and covers their upper edge, so the pattern doesn't run
  // behind the day's name. The line along its lower edge takes the colour of the cloth.
  return (
    figure(
      [
        shape(
          'M24,26H176L194,152Q195,162,185,164L120,170Q111,170,109,162L100,132L91,162Q89,170,80,170L15,164Q5,162,6,152Z',
          color,
          { shade: 12, light: 0, line: 0, in: `<path d="${spots}" fill="${mark}"/>` },
        ),
        shape(rrect(18, 14, 164, 36, 9), '#fffaf0', {
          shade: 5,
          light: 3,
          in: `<path d="M0,45H200" stroke="${color}" stroke-width="5"/>`,
        }),
      ],
      4.5,
    ) +
    peg(34) +
    peg(166)
  )
}

/** 440 x 330: the prize of the seventh day hangs on them. */
export function goldenPants(): string {
  const peg = (x: number) => figure(shape(rrect(x - 10, 0, 20, 50, 7), '#f25a48', { shade: 5 }), 4)
  // Four rows of eight crowns, joined into one path like the marks on the other pants.
  const crowns = Array.from({ length: 32 }, (_, i) => {
    // Odd rows move by 28, half of the 56 between crowns: crown 9 is in row 1, column 1, and lands
    // at 104,170.
    const [x, y] = [20 + (i % 8) * 56 + (Math.floor(i / 8) % 2) * 28, 118 + Math.floor(i / 8) * 52]
    return `M${x - 13},${y + 10}L${x - 16},${y - 10}L${x - 6},${y - 1}L${x},${y - 14}L${x + 6},${y - 1}L${x + 16},${y - 10}L${x + 13},${y + 10}Z`
  }).join('')
  // The inner radius is a share of the outer one, so a gleam keeps its shape at any size: 26 gives
  // 6.76 and 16 gives 4.16.
  const gleam = (x: number, y: number, s: number) => `<path d="${star(x, y, 4, s, s * 0.26)}" fill="#fff"/>`
  // The slanted bands of light are painted before the crowns, and the dashed seams along the legs
  // come last, so neither is washed out by the shine.
  return (
    figure(
      [
        shape(
          'M50,44H390L430,284Q432,302,414,306L262,318Q244,318,240,302L220,244L200,302Q196,318,178,318L26,306Q8,302,10,284Z',
          '#ffc62e',
          {
            shade: 22,
            light: 0,
            line: 0,
            in:
              `<path d="M-20,330L150,30H210L40,330ZM250,330L420,30H446L276,330Z" fill="#fff3a0" opacity=".75"/>` +
              `<path d="${crowns}" fill="#ffe98a"/>` +
              `<path d="M10,276L206,290M430,276L234,290" stroke="#d98a1e" stroke-width="5" stroke-dasharray="14 10" stroke-linecap="round"/>`,
          },
        ),
        shape(rrect(36, 24, 368, 58, 14), '#f25a48', { shade: 8, light: 5 }),
      ],
      6,
    ) +
    peg(74) +
    peg(366) +
    gleam(60, 150, 26) +
    gleam(392, 250, 20) +
    gleam(360, 120, 16)
  )
}

/** A patch of cloth with a seam, 136 x 120. */
export function patch(color: string): string {
  // The seam lies 9 inside the cloth at the left, top and right, and 11 inside at the bottom. Its
  // colour is made from the cloth's, so a new patch needs one colour and no more.
  return (
    figure(shape(rrect(8, 7, 120, 104, 20), color, { shade: 9, light: 5, line: 0 }), 4.5) +
    `<path d="${rrect(17, 16, 102, 84, 13)}" fill="none" stroke="${lite(color, 0.6)}" stroke-width="3.5" stroke-dasharray="10 7" stroke-linecap="round"/>`
  )
}

/** A rope from edge to edge, 720 x 40. */
export const rope = () => line('M-10,10Q360,40,730,10', INK, 11) + line('M-10,10Q360,40,730,10', '#fff4dc', 5)

/** A basket of what was worn already, and of somebody who lives in it; 220 x 210. */
export function basket(): string {
  // The rows stand at y 96 to 164, 17 apart, between the rim and the bottom of the basket.
  const weave = Array.from({ length: 5 }, (_, i) => `M0,${96 + i * 17}H220`).join('')
  const slats = Array.from({ length: 11 }, (_, i) => `M${20 + i * 18},80V170`).join('')
  // Two figures are needed because the head goes between them: the blue cloth lies behind it,
  // while the other cloths and the basket hide its lower part. The whole group is moved down by
  // 40, so the basket's bottom at y 164 ends up at 204 in a frame 210 high.
  return (
    `<g transform="translate(0 40)"><ellipse cx="110" cy="160" rx="100" ry="10" fill="${INK}" opacity=".28"/>` +
    figure(
      [
        shape('M34,86Q30,30,76,36Q92,10,126,26Q170,12,178,52Q200,60,188,90Z', '#8fd0ff', {
          shade: 8,
          in: `<path d="${heart(70, 60, 9)}${heart(100, 48, 9)}" fill="#fff"/>`,
        }),
      ],
      4.5,
    ) +
    drawSymbol('head:ratty', { x: 116, y: 36, size: 112 }) +
    figure(
      [
        shape('M30,92Q26,58,58,60Q84,54,88,92Z', '#8fe08a', {
          shade: 7,
          in: `<path d="${oval(48, 76, 6)}${oval(70, 80, 6)}" fill="#fff"/>`,
        }),
        shape('M140,92Q142,52,168,56Q196,56,192,92Z', '#ff9ab4', {
          shade: 8,
          in: `<path d="${oval(158, 76, 6)}${oval(178, 80, 6)}" fill="#fff"/>`,
        }),
        shape('M18,80H202L188,156Q186,164,176,164H44Q34,164,32,156Z', '#e0a45e', {
          shade: 12,
          light: 5,
          in: `<path d="${weave}" stroke="#b8763a" stroke-width="4"/><path d="${slats}" stroke="#b8763a" stroke-width="3" opacity=".6"/>`,
        }),
        shape(rrect(10, 72, 200, 20, 10), '#f0bc7a', { shade: 5 }),
      ],
      4.5,
    ) +
    '</g>'
  )
}

/** A soap bubble, 64 x 64. */
export const soapBubble = () =>
  `<circle cx="32" cy="32" r="28" fill="#e8f8ff" opacity=".5"/><circle cx="32" cy="32" r="27" fill="none" stroke="#fff" stroke-width="4"/>` +
  '<path d="M12,38A21,21 0 0 0 34,53" fill="none" stroke="#ffb8e0" stroke-width="5" stroke-linecap="round"/><ellipse cx="23" cy="20" rx="7" ry="4.5" transform="rotate(-35 23 20)" fill="#fff"/>'

/** A bed sheet on the line is the paper of all lists; 200 x 200, its corners keep their shape. */
export function linen(): string {
  // The pegs stand near the corners, reaching no farther in than x 42 on the left and 158 on the
  // right, so that they stay out of the middle, which is stretched.
  const peg = (x: number) => figure(shape(rrect(x - 8, 0, 16, 42, 6), '#f0b870', { shade: 4 }), 3.5)
  // The upper corners are square where the sheet hangs from the line, and the lower ones are
  // rounded by 8.
  return (
    figure(
      shape('M8,24H192V186Q192,194,184,194H16Q8,194,8,186Z', '#fffaf0', { shade: 9, light: 0, line: 0 }),
      4.5,
    ) +
    `<path d="M8,58H192M8,66H192" stroke="#8fc8f4" stroke-width="4"/>` +
    peg(34) +
    peg(166)
  )
}
