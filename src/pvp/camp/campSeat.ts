/*
 * Fills one seat of the camp screen or hides it. CampSeat.show keeps the player it was given, and
 * a touch on the seat reads his pid from there later. The wording of the last visit sits in
 * showSeen, outside the class, and needs only stat and t.
 */
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Sprite } from '@/engine/pictures/sprite'
import { GetServerTime } from '@/ui/utils/time'
import type { CampPlayer } from './messages'

const ONLINE = 0x4aa52a
const AWAY = 0x5d4a78

/** Says when somebody was here last. */
export function showSeen(label: LocalizationCurrency, { stat, t }: Pick<CampPlayer, 'stat' | 't'>) {
  // Only a stat of exactly 1 counts as online. Otherwise the label gets an age: server time 5000
  // and t 2000 give 3000.
  if (stat === 1) label.SetLangId('FriendView.online.Title')
  else label.HowlongAgo(GetServerTime() - t)
}

/** A neighbour and what he sleeps in. */
export class CampSeat extends View {
  playerName!: LocalizationLable
  playerFF!: LocalizationCurrency
  seen!: LocalizationCurrency
  lamp!: Sprite
  player?: CampPlayer

  show(player?: CampPlayer) {
    this.player = player
    this.node.active = !!player
    if (!player) return
    this.playerName.SetLangId('empty', player.name)
    this.playerFF.SetFF(player.ff)
    showSeen(this.seen, player)
    this.lamp.color = player.stat === 1 ? ONLINE : AWAY
  }
}
