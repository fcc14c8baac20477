import fredoka from '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2?url'
import lilita from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'

/** The letters of the first screen; where a browser refuses them, its own take their place. */
export async function loadFonts() {
  const faces = [new FontFace('Lilita One', `url(${lilita})`), new FontFace('Fredoka', `url(${fredoka})`)]
  for (const face of faces) document.fonts.add(face)
  await Promise.allSettled(faces.map(face => face.load()))
}

/** Chinese letters load in small parts when a text needs them. The list of the parts alone is large. */
export const listChineseFont = () => import('@fontsource/zcool-kuaile/400.css')
