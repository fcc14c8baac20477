/*
 * Draws a guild's flag from two numbers, bg choosing the cloth and logo the sign, each looked up
 * in a table of image addresses.
 */
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { GuildBkImgURL, GuildIconImgURL } from '@/ui/utils/looks'
import type { GuildFlag as Flag } from './messages'

/** The flag of a guild. */
export class GuildFlag extends View {
  cloth!: LoadSpriteAtlas
  sign!: LoadSpriteAtlas

  show({ bg, logo }: Flag) {
    this.cloth.Url = GuildBkImgURL[bg]
    this.sign.Url = GuildIconImgURL[logo]
  }
}
