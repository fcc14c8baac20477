import fredoka from '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2?url'
import lilita from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'
import { patiently, reach } from '@/engine/patiently'

/** A browser never asks again for a font that broke off, so the game fetches the file. */
async function loadFont(family: string, file: string, descriptors?: FontFaceDescriptors) {
  const letters = await patiently(async () => (await reach(file)).arrayBuffer())
  document.fonts.add(await new FontFace(family, letters, descriptors).load())
  // Browsers say so only of files that they fetched themselves.
  document.fonts.dispatchEvent(new Event('loadingdone'))
}

/** The letters of the first screen; where a browser refuses them, its own take their place. */
export const loadFonts = () =>
  Promise.allSettled([loadFont('Lilita One', lilita), loadFont('Fredoka', fredoka)])

/** Chinese letters load in small parts when a text needs them. The list of the parts alone is large. */
export async function listChineseFont() {
  await patiently(() =>
    import('@fontsource/zcool-kuaile/400.css').catch(error => {
      throw new TypeError(error)
    }),
  )
  document.fonts.addEventListener('loadingerror', ({ fontfaces }) => fontfaces.forEach(loadAgain))
}

/** Parts that were asked for again. Where a browser takes no fonts, that fails too. */
const triedAgain = new Set<string>()

function loadAgain({ family, unicodeRange }: FontFace) {
  if (triedAgain.has(unicodeRange)) return
  triedAgain.add(unicodeRange)
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules])
  const part = rules.find(
    rule => rule instanceof CSSFontFaceRule && rule.style.getPropertyValue('unicode-range') === unicodeRange,
  ) as CSSFontFaceRule | undefined
  const file = /url\("?([^")]+)/.exec(part?.style.getPropertyValue('src') ?? '')?.[1]
  if (file) loadFont(family, file, { unicodeRange }).catch(() => {})
}
