import { assets } from '../assets'
import { host } from '../host'
import type { Layout } from '../layout'
import { whenShown } from './filePicture'

/** Milliseconds that a screen waits for its background, and for pieces from atlases, which may appear later. */
const LONGEST = 10_000
const PATIENCE = 1000

const isPiece = (address: string) => address.includes(':')

/** Resolves when the pictures that a layout names can be seen, so that no screen opens empty. */
export async function showPictures(layout: Layout) {
  const addresses = [...addressesIn(layout)]
  await Promise.all([
    show(addresses.filter(isPiece), PATIENCE),
    show(
      addresses.filter(address => !isPiece(address)),
      LONGEST,
    ),
  ])
}

/** Missing pictures hold up nobody. */
async function show(addresses: string[], patience: number) {
  if (!addresses.length) return
  const pictures = addresses.map(async address => {
    const frame = await assets.picture(address)
    await whenShown(frame.texture.source)
  })
  await Promise.race([
    Promise.allSettled(pictures),
    new Promise<void>(resolve => {
      host.setTimeout(resolve, patience)
    }),
  ])
}

/** The pictures that a layout waits for. */
export function addressesIn({ props, use, children }: Layout, found = new Set<string>()) {
  if (props.late) return found
  if (typeof props.image === 'string' && props.image) found.add(props.image)
  for (const inner of [...use, ...children]) addressesIn(inner, found)
  return found
}
