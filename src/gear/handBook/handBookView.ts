/*
 * Turns between the volumes of the album, sticks in what is ready and shows how far the points
 * reach towards the next reward. Each turn goes through `turnTo` to `UpdateBookList`, which takes
 * a `Volume` from `volumes`, fills the list with its `StickerData` and ends by redrawing the worm.
 * `shown` holds the entries in the order of the list, so a tapped index has a meaning only through
 * it. Replies of the server lead back to the same refresh, provided that the window is still open.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { tween } from '@/engine/tween'
import { Stretch } from '@/engine/widgets/stretch'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import type { PartnerRace } from '@/partner/partnerData'
import { playerEvent } from '@/player/playerEvents'
import { jolt } from '@/ui/growth/showValue'
import type { GoodItem } from '@/ui/items/goodItem'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { raceOf } from '@/ui/utils/raceFilter'
import type { FlyerComp } from '@/ui/widgets/flyerComp'
import type { List } from '@/ui/widgets/list'
import { BOOK_TYPE } from './handBookDataModel'
import { CS_GetScoreReward } from './messages'
import { nextReward } from './rules'
import { showDrop } from './showDrop'
import { Sticker } from './sticker'
import { volumes } from './volumes'

/** The longest that the worm can be. */
const LENGTH = 428
/** Where stickers begin, below the keys of the races or without them. */
const TOPS = { keys: 366, plain: 308 }
/** Seconds between two apples, and how long each flies. */
const APPLES = { every: 0.1, flight: 0.3 }

/** A sticker album of all partners, relics and looks. Its points are apples, which feed a bookworm. */
export class HandBookView extends UIView {
  toggles!: ToggleGroup
  jobToggles!: ToggleGroup
  bookRoom!: Node
  /** Shows on pages that are half empty. */
  doodle!: Node
  bookList!: List
  collectedLabel!: LocalizationLable
  score!: LocalizationCurrency
  /** As much of the worm as was fed. */
  body!: Node
  head!: Node
  rewardBtn!: Sprite
  shine!: Node
  flyer!: FlyerComp
  rewardPreview!: Node
  Desp!: LocalizationLable
  rewards: GoodItem[] = []
  private curBookType = BOOK_TYPE.BT_PRARTNER
  private raceFliter: PartnerRace | null = null
  /** The order of a volume stays until the book is opened again. */
  private pages = new Map<BOOK_TYPE, number[]>()
  /**
   * Entries now in the list, by list index. Without a race filter it is the very array kept in
   * `pages`, so it must not be changed in place.
   */
  private shown: number[] = []

  private get book() {
    return app.datamodel.Get('HandBook')
  }

  private get points() {
    return app.datamodel.Get('Player').playerData.handbook_score
  }

  override onOpen() {
    this.pages.clear()
    this.raceFliter = null
    this.rewardPreview.active = false
    // Checked without notice, because `turnTo` below draws the first page by itself.
    this.toggles.toggles[0].setIsCheckedWithoutNotify(true)
    this.jobToggles.toggles[0].setIsCheckedWithoutNotify(true)
    this.turnTo(BOOK_TYPE.BT_PRARTNER)
    app.datamodel.Get('Player').on(playerEvent.HANDBOOK_SCORE_UPDATE, this.SetHandBookScore, this)
  }

  // ---- volumes

  onToggleChecked(_: unknown, index: number) {
    // Toggle 0 stands for volume 1, so the toggles have to keep the order of `BOOK_TYPE`. A tap on
    // the open volume is ignored, which also keeps its scroll position.
    const volume = index + 1
    if (volume !== this.curBookType) this.turnTo(volume)
  }

  onRaceToggleChecked({ node }: Toggle) {
    // The name of the toggle's node decides the race, so renaming that node changes the filter.
    // Null means all races.
    const race = raceOf(node.name)
    if (race === this.raceFliter) return
    this.raceFliter = race
    this.turnTo(BOOK_TYPE.BT_PRARTNER)
  }

  /**
   * Leaves `raceFliter` alone: a chosen race still holds when the player comes back from another
   * volume.
   */
  private turnTo(volume: BOOK_TYPE) {
    this.curBookType = volume
    const hasRaces = volume === BOOK_TYPE.BT_PRARTNER
    this.jobToggles.node.active = hasRaces
    this.bookRoom.getComponent(Stretch)!.top = hasRaces ? TOPS.keys : TOPS.plain
    this.bookList.scrollTo(0)
    this.UpdateBookList()
  }

  private UpdateBookList() {
    const { curBookType, raceFliter, pages } = this
    const volume = volumes[curBookType]
    // Sorting ranks what is ready, so a fresh sort after sticking something in could move it
    // elsewhere in the list. Hence the order is made once and looked up afterwards.
    const entries = pages.get(curBookType) ?? volume.entries()
    pages.set(curBookType, entries)
    const isFiltered = curBookType === BOOK_TYPE.BT_PRARTNER && raceFliter !== null
    this.shown = isFiltered ? entries.filter(id => tables.pet.get(id)!.job === raceFliter) : entries
    // Both numbers cover the whole volume, whatever race is chosen: 10 of 40 stays 10 of 40 under
    // a filter.
    this.collectedLabel.SetLangId('HandBook.Collected', volume.collected(entries), entries.length)
    this.bookList.fill(Sticker, this.shown, (sticker, entry, i) =>
      sticker.showSticker(volume.sticker(entry), i),
    )
    this.doodle.active = this.shown.length <= 6
    this.SetHandBookScore()
  }

  // ---- stickers

  onBookListItemSelected(_: Node | null, index: number) {
    const volume = volumes[this.curBookType]
    const entry = this.shown[index]
    // Taken before the request, since after the reply the same entry may already describe its next
    // step, with other points.
    const { isReady, score } = volume.sticker(entry)
    if (!isReady) return volume.open(entry)
    app.net.ask(volume.request(entry), () => {
      if (!this.isRunning) return
      this.UpdateBookList()
      // The cell is looked up after the refresh, as the player may have chosen another race while
      // waiting. Without a cell nothing is pressed and no apples fly.
      const node = this.bookList.getItemByListId(this.shown.indexOf(entry))
      const sticker = node?.getComponent(Sticker)
      sticker?.press()
      if (sticker) this.feed(sticker.activeBtn, score)
    })
  }

  /** Apples fly from a sticker into the worm's mouth. */
  private feed(from: Node, apples: number) {
    // One apple per point: a score of 3 starts them at 0, 0.1 and 0.2 seconds, and a score of 0
    // starts none.
    const gulp = () => jolt(this.head, 1.12)
    for (let k = 0; k < apples; k++) {
      this.scheduleOnce(() => this.flyer.Play(APPLES.flight, 100, 1, from, this.head, gulp), k * APPLES.every)
    }
  }

  // ---- the worm and its chest

  private SetHandBookScore() {
    const { points, book } = this
    const { threshold } = book
    const isFull = points >= threshold
    this.rewardBtn.gray = !isFull
    this.shine.active = isFull
    this.score.SetProgressNumber(points, threshold)
    // Capped at 1, so that surplus points don't stretch the worm: 30 of 40 points give 321, 50 of
    // 40 give 428.
    const length = LENGTH * Math.min(1, points / threshold)
    tween(this.body).to(0.2, { width: length }, { easing: 'quadOut' }).start()
    // Same time and easing as the body, or the head would part from its end on the way.
    tween(this.head)
      .to(0.2, { x: this.body.x + length }, { easing: 'quadOut' })
      .start()
  }

  onClickScoreButton() {
    app.ui.Open('Box', UIID.HandBookScoreView, true, this.book.getScoreConfigCid(), this.points)
  }

  onClickScoreRewardBtn() {
    // The one button has two uses: a preview while points are short, a claim once they suffice.
    // The drop is shown even if the window was closed meanwhile; only the refresh needs it open.
    if (this.points < this.book.threshold) return this.OpenRewardPreview()
    app.net.ask(new CS_GetScoreReward(), ({ drop }) => {
      showRewards(drop)
      if (this.isRunning) this.UpdateBookList()
    })
  }

  private OpenRewardPreview() {
    const { score, dropId } = nextReward(this.book.getScoreConfigCid())
    this.rewardPreview.active = true
    this.Desp.SetParams(score)
    showDrop(this.rewards, dropId)
  }

  onCloseRewardPreview() {
    this.rewardPreview.active = false
  }

  onCloseClick() {
    this.Close()
  }
}
