// Lets the engine run in plain Node. Import it before anything else of the engine.
// Nothing is drawn; texts are measured by a rule of thumb, so layouts get sensible sizes.

const WIDE = /[\u2e80-\uffff]/

const widthOf = (text: string, size: number) => {
  let width = 0
  for (const char of text) width += WIDE.test(char) ? size : size * 0.55
  return width
}

class Context2D {
  font = '10px sans-serif'
  letterSpacing = '0px'

  measureText(text: string) {
    const size = Number(/([\d.]+)px/.exec(this.font)?.[1] ?? 10)
    const width = widthOf(text, size)
    return {
      width,
      actualBoundingBoxLeft: 0,
      actualBoundingBoxRight: width,
      actualBoundingBoxAscent: size * 0.8,
      actualBoundingBoxDescent: size * 0.2,
      fontBoundingBoxAscent: size * 0.8,
      fontBoundingBoxDescent: size * 0.2,
    }
  }

  getImageData = (_x: number, _y: number, width: number, height: number) => ({
    data: new Uint8ClampedArray(width * height * 4),
  })
  fillText() {}
  strokeText() {}
  fillRect() {}
  clearRect() {}
  scale() {}
  save() {}
  restore() {}
}

const createCanvas = (width = 1, height = 1) => ({ width, height, getContext: () => new Context2D() })

const globals = globalThis as unknown as Record<string, unknown>
globals.navigator ??= { userAgent: 'node', platform: 'node' }
const { DOMAdapter } = await import('pixi.js')
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: createCanvas as never,
  getCanvasRenderingContext2D: () => Context2D as never,
  getNavigator: () => globals.navigator as never,
  getBaseUrl: () => 'file:///',
  getFontFaceSet: () => null,
})

export {}
