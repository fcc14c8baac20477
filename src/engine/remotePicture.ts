import { Texture } from 'pixi.js'
import { SpriteFrame } from './assets'

/** Loads a picture from another host, as a picture only. */
type PictureLoader = (url: string) => Promise<Texture>

/** Set by the page. Plain Node shows an empty picture. */
export const remote: { load: PictureLoader } = { load: async () => Texture.EMPTY }

export async function loadRemote(url: string) {
  if (!/^https?:$/.test(new URL(url).protocol)) throw new Error(`${url} is no web address`)
  return new SpriteFrame(url, await remote.load(url))
}
