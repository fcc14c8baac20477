/*
 * Holds one painter per mode, looked up by jump id, that fills a sign with rank, score, tries or
 * time left. Tower and boss read the ranking data at hand. Arenas and raids first write blank
 * values, stop there if their feature is closed, and otherwise fill the sign at once or after
 * asking the server. Both arenas share one painter and differ only in the description passed to
 * it.
 */
import { Feature } from '@/config/feature'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import type { Id, SC_Base } from '@/net/messages'
import { CS_ARENA_INFO } from '@/pvp/arena/messages'
import { CS_ARENA_INFO as CS_LOCAL_ARENA_INFO } from '@/pvp/localArena/messages'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { CS_ResouceGrabInfo } from '../resourceGrab/messages'
import { triesOfDay } from '../resourceGrab/rules'
import { isOnTop } from '../tower/rules'
import type { ExploreItem } from './exploreItem'

const myRank = (type: RANKING_TYPE) => app.datamodel.Get('Ranking').GetMyRankData(type)

function showTower(item: ExploreItem) {
  const rank = myRank(RANKING_TYPE.RT_TOWER)
  // Shows one more than the ranked value: 41 gives 42, and without a rank it is 1.
  item.step.SetLangId(isOnTop() ? 'Tower.Top' : 'public.TowerStepEx', (rank?.val ?? 0) + 1)
  item.showRank(rank?.num)
  item.call(Jump.HasJump(item.jumpId) ? RedDotConfig.ExploreTower() : '')
}

function showBoss(item: ExploreItem) {
  const rank = myRank(RANKING_TYPE.RT_WORLD_BOSS)
  item.step.SetLangId('public.WorldBossStepEx', '')
  item.step.SetCurrencyNum(rank?.val ?? 0)
  item.showRank(rank?.num)
  item.call(RedDotConfig.WorldBoss())
}

/**
 * The data is behind functions because it has to be read when a sign is painted, and once more
 * after an answer, not when this module loads.
 */
interface Arena {
  feature: Feature
  isKnown: () => boolean
  info: () => { mi: Id<SC_Base> }
  end: () => number
  me: () => { idx: number; score: number } | null | undefined
  /** Said in place of a rank. */
  unranked?: string
  badge?: string
}

const crossServer: Arena = {
  feature: Feature.ARENA,
  isKnown: () => app.datamodel.Get('Arena').HasGroup,
  info: () => new CS_ARENA_INFO(),
  end: () => app.datamodel.Get('Arena').SeasonCD,
  me: () => app.datamodel.Get('Arena').GroupInfo?.me,
  unranked: 'Arena.noGroup',
}
const local: Arena = {
  feature: Feature.LOCAL_ARENA,
  isKnown: () => !!app.datamodel.Get('ArenaLocal').MySelf,
  info: () => new CS_LOCAL_ARENA_INFO(),
  end: () => app.datamodel.Get('ArenaLocal').FinishTime,
  me: () => app.datamodel.Get('ArenaLocal').MySelf,
  badge: RedDotConfig.ArenaLocal(),
}

const showArena = (arena: Arena) => (item: ExploreItem) => {
  // Clears what an earlier painting left, including a running countdown. These values stay if the
  // feature is closed, or until the answer comes.
  item.showSeason(0)
  item.showRank()
  item.score.SetCurrencyNum(0)
  if (!systemOpen.Check(arena.feature)) return
  const fill = () => {
    const me = arena.me()
    item.showSeason(arena.end())
    // Without an own entry the cross-server arena says its unranked text; the local one has none
    // and gets the usual text for no rank.
    if (me || !arena.unranked) item.showRank(me?.idx)
    else item.rankNum.SetLangId(arena.unranked)
    item.score.SetCurrencyNum(me?.score ?? 0)
    if (arena.badge) item.call(arena.badge)
  }
  if (arena.isKnown()) fill()
  else item.ask(arena.info(), fill)
}

function showRaids(item: ExploreItem) {
  const raids = app.datamodel.Get('ResourceGrab')
  const showTries = (left: number) => item.rankNum.SetLangId('public.ChallageNumber', left, triesOfDay())
  item.showEnd(0)
  showTries(0)
  if (!systemOpen.Check(Feature.RESOURCE_GRAB)) return
  const fill = () => {
    // The data may still be missing when this runs after a request; the sign then keeps its zero
    // tries and its stopped countdown.
    if (!raids.data) return
    showTries(raids.data.remain)
    // The first open group in table order gives the time. With none open, 0 leaves the countdown
    // stopped.
    const open = tables.resource_grab_group.getDataList().find(({ id }) => raids.has_open(id))
    // When it closes, another one may be open.
    item.showEnd(open ? raids.get_end_time(open.id) : 0, fill)
  }
  if (raids.data) fill()
  else item.ask(new CS_ResouceGrabInfo(), fill)
}

/** What the sign of a mode tells, by its jump. The map's has only its name. */
export const modes: Partial<Record<number, (item: ExploreItem) => void>> = {
  [Shortcut.TOWER]: showTower,
  [Shortcut.ARENA]: showArena(crossServer),
  [Shortcut.WORLD_BOSS]: showBoss,
  [Shortcut.LOCAL_ARENA]: showArena(local),
  [Shortcut.RESOURCE_GRAB]: showRaids,
}
