import { assets } from '../assets'
import { host } from '../host'
import type { Layout } from '../layout'
import { shown } from './filePicture'

/** Milliseconds that a screen waits for its pictures. Late ones appear by themselves. */
const PATIENCE = 1000

/** Resolves when the pictures that a layout names can be seen, so that no screen opens empty. */
export async function showPictures(layout: Layout) {
  const pictures = [...addressesIn(layout)].map(async address => {
    const frame = await assets.picture(address)
    await shown(frame.texture.source)
  })
  if (!pictures.length) return
  await Promise.race([
    Promise.allSettled(pictures),
    new Promise<void>(resolve => {
      host.setTimeout(resolve, PATIENCE)
    }),
  ])
}

function addressesIn({ props, children }: Layout, found = new Set<string>()) {
  if (typeof props.image === 'string' && props.image) found.add(props.image)
  for (const extra of [props.use ?? []].flat() as Layout[]) addressesIn(extra, found)
  for (const child of children) addressesIn(child, found)
  return found
}
