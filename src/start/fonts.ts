import '@fontsource/zcool-kuaile/400.css'
import fredoka from '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2?url'
import lilita from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'

/** The letters of the first screen. Chinese ones load in small parts when a text needs them. */
export async function loadFonts() {
  const faces = [new FontFace('Lilita One', `url(${lilita})`), new FontFace('Fredoka', `url(${fredoka})`)]
  await Promise.all(faces.map(async face => document.fonts.add(await face.load())))
}
