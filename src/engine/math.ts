export interface Point {
  x: number
  y: number
}

export interface Size {
  width: number
  height: number
}

/** The point at a part of the way from one to another. */
export const between = (from: Point, to: Point, part: number): Point => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
})

/** An affine transform: x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
export interface Matrix {
  a: number
  b: number
  c: number
  d: number
  tx: number
  ty: number
}

export const identity: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 }

/** First `inner`, then `outer`. */
export const multiply = (outer: Matrix, inner: Matrix): Matrix => ({
  a: outer.a * inner.a + outer.c * inner.b,
  b: outer.b * inner.a + outer.d * inner.b,
  c: outer.a * inner.c + outer.c * inner.d,
  d: outer.b * inner.c + outer.d * inner.d,
  tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
  ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
})

export const transform = (m: Matrix, p: Point): Point => ({
  x: m.a * p.x + m.c * p.y + m.tx,
  y: m.b * p.x + m.d * p.y + m.ty,
})

/** Moves every point onto one line or spot. */
export const isFlat = ({ a, b, c, d }: Matrix) => a * d === b * c

/** The point that `m` moves to `p`. A transform that flattens everything gives its own origin. */
export function untransform(m: Matrix, p: Point): Point {
  if (isFlat(m)) return { x: 0, y: 0 }
  const det = m.a * m.d - m.b * m.c
  const x = p.x - m.tx
  const y = p.y - m.ty
  return { x: (m.d * x - m.c * y) / det, y: (m.a * y - m.b * x) / det }
}

export const radians = (degrees: number) => (degrees * Math.PI) / 180
export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value))
