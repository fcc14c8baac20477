/*
 * Gives partners, relics and looks one common shape, so that the view can list, draw, enter and
 * open them without telling them apart. Each volume reads the tables for what exists and the data
 * models for what the player has, and keeps no state itself. `entries` sets the order, `sticker`
 * turns an id into `StickerData`, and its `isReady` decides whether a tap leads to `request` or
 * `open`. An id has a meaning only within the volume that gave it.
 */
import type { L10n, TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { Id, SC_Base } from '@/net/messages'
import { UIID } from '@/ui/uiid'
import { GetSkinConfig } from '@/ui/utils/heads'
import { EquipQualityColor, PartnerQualityColor } from '@/ui/utils/quality'
import { BOOK_TYPE } from './handBookDataModel'
import { CS_HolyBookActive, CS_PartnerActive, CS_SkinBookActive } from './messages'

/** What a sticker shows, or the place that waits for it. */
export interface StickerData {
  name: L10n | null
  color: string
  /** Grade of the paper, 1 to 4. */
  paper: number
  /** Nothing of it is in the book. */
  isMissing: boolean
  /** A tap sticks it in. */
  isReady: boolean
  /** Points that this brings, or that come next; 0 for neither. */
  score: number
  /** In place of the points. */
  caption?: string
  /** None on looks. `waiting` of the stars are not in the book yet. */
  stars?: { count: number; waiting: number }
  /**
   * A volume fills one of these three: partners `look`, looks `model`, relics `icon`. `Sticker`
   * tests `icon` first, then `look`, and otherwise relies on `model`.
   */
  look?: TableRecord<'pet_skin'>
  model?: number
  icon?: string
}

interface Volume {
  /** All that it collects, in the order of its pages. */
  entries(): number[]
  /** How many of them the player has. */
  collected(entries: number[]): number
  sticker(entry: number): StickerData
  /** Sticks it in. */
  request(entry: number): { mi: Id<SC_Base> }
  /** Tells about it. */
  open(entry: number): void
}

const book = () => app.datamodel.Get('HandBook')
const partnerOf = (pet: number) => app.datamodel.Get('Partner').GetPartnerByCID(pet)
/**
 * Tells what a partner would bring that the player doesn't have yet. A quality without a row for
 * star 0 would fail where its `score` is read.
 */
const firstStar = (quality: number) =>
  tables.pet_upstar.getDataList().find(row => row.quality === quality && row.star === 0)!

/** The larger of the first values that differ comes first. */
const sortBy = (entries: number[], ranks: (entry: number) => (number | boolean)[]) =>
  entries
    .map(entry => ({ entry, ranks: ranks(entry).map(Number) }))
    .sort((a, b) => {
      // Yes and no have become 1 and 0. [1, 0, 4] comes before [1, 0, 3] by the third value; with
      // equal ranks the lower id comes first, so the order doesn't depend on the table.
      const k = a.ranks.findIndex((rank, i) => rank !== b.ranks[i])
      return k < 0 ? a.entry - b.entry : b.ranks[k] - a.ranks[k]
    })
    .map(({ entry }) => entry)

const partners: Volume = {
  entries() {
    const stage = app.datamodel.Get('MainLine').dup_cid
    const days = app.serverData.GetServerOpenDays()
    // Both limits have to be reached: with [7, 20], day 7 at stage 19 still hides the partner.
    // Owning it makes no difference here.
    const known = tables.pet
      .getDataList()
      .filter(({ showlimit: [fromDay, fromStage] }) => days >= fromDay && stage >= fromStage)
    return sortBy(
      known.map(({ id }) => id),
      id => [!!partnerOf(id), book().canPartnerActive(id), tables.pet.get(id)!.quality],
    )
  },

  collected: pets => pets.filter(partnerOf).length,

  // A partner that the player has but never entered is missing and ready at once, which gives an
  // empty place that glows. Without the partner, `score` is that of star 0.
  sticker(id) {
    const { name, quality } = tables.pet.get(id)!
    const partner = partnerOf(id)
    const isReady = !!partner && book().canPartnerActive(id)
    return {
      name,
      color: PartnerQualityColor[quality],
      paper: quality,
      look: GetSkinConfig(id),
      isMissing: !partner || book().IsFirstActive(id, BOOK_TYPE.BT_PRARTNER),
      isReady,
      score: partner ? book().getRewardTotalScore(partner) : firstStar(quality).score,
      caption: partner && book().isPartnerScoreRewardCompleted(partner) ? 'HandBook.MaxStar' : undefined,
      stars: {
        count: partner?.star ?? 0,
        waiting: partner ? book().getPartnerCanActiveTime(partner) : 0,
      },
    }
  },

  request: id => new CS_PartnerActive(id),
  open: id => app.ui.Open('UserInfo', UIID.HandBookPartnerView, false, tables.pet.get(id)!),
}

const relics: Volume = {
  entries() {
    // Several rows share a `rootId`, one for each star, so the set leaves one entry per relic.
    const roots = new Set(tables.holy.getDataList().map(({ rootId }) => rootId))
    return sortBy([...roots], root => {
      // No data means that the player lacks the relic; data without a score means that nothing
      // waits.
      const shown = book().GetHolyShowData(root)
      return [!!shown, !!shown?.score, tables.holy.get(root)!.quality]
    })
  },

  collected: roots => roots.filter(root => book().GetHolyShowData(root)).length,

  // A waiting step gives its own points; otherwise `score` comes from the row of the next star, or
  // is 0 if there is none. On a first entry `count` equals `waiting`, so 2 waiting stars leave 0
  // entered ones.
  sticker(root) {
    const shown = book().GetHolyShowData(root)
    const { name, quality, icon, star, nextCid } = tables.holy.get(shown?.showCid ?? root)!
    const isReady = !!shown?.score
    const isFirst = isReady && book().IsFirstActive(root, BOOK_TYPE.BT_HOLY)
    return {
      name,
      color: EquipQualityColor[quality],
      // Relics begin with the grade that partners begin with.
      paper: quality - 3,
      icon,
      isMissing: !shown || isFirst,
      isReady,
      score: shown?.score || (tables.holy.find(nextCid)?.score ?? 0),
      caption: shown && !isReady && !nextCid ? 'HandBook.MaxStar' : undefined,
      stars: { count: isFirst ? shown!.times : shown ? star : 0, waiting: shown?.times ?? 0 },
    }
  },

  request: root => new CS_HolyBookActive(root),
  open(root) {
    app.ui.Open('FloatBox', UIID.HolyInfoBox, false, book().GetHolyShowData(root)?.showCid ?? root)
  },
}

const looks: Volume = {
  // Looks that bring no points are left out; the others keep the order of the table.
  entries: () => tables.pet_skin_bag.getDataList().flatMap(({ id, score }) => (score > 0 ? [id] : [])),
  collected: () => book().GetSkinHandBookActiveCount(),

  sticker(id) {
    // `score` serves as the grade too: 3 gives three points, `sticker3` and the third grade's
    // colour.
    const { name, score, model } = tables.pet_skin_bag.get(id)!
    const isIn = book().IsSkinHandActived(id)
    return {
      name,
      color: PartnerQualityColor[score],
      paper: score,
      model,
      isMissing: !isIn,
      isReady: book().IsSkinHandCanActive(id),
      score,
      caption: isIn ? 'Public.Owned' : undefined,
    }
  },

  request: id => new CS_SkinBookActive(id),
  open: id => app.ui.Open('FloatBox', UIID.HandBookSkinView, false, tables.pet_skin_bag.get(id)!),
}

/**
 * The `Record` type asks for a volume per `BOOK_TYPE`, so a new type doesn't compile until it has
 * one here.
 */
export const volumes: Record<BOOK_TYPE, Volume> = {
  [BOOK_TYPE.BT_PRARTNER]: partners,
  [BOOK_TYPE.BT_HOLY]: relics,
  [BOOK_TYPE.BT_SKIN]: looks,
}
