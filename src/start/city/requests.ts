/*
 * Sends the requests that fill the models when the city begins, and some of them again later. The
 * first batch goes out unconditionally, while camp, free recruit and world boss are asked for only
 * once their feature is open. Most replies need no callback here; the world boss is the exception,
 * since its reply sets a red dot directly.
 */
import {
  MsgId_ActivityInfo,
  MsgId_FreeRecruit_info,
  MsgId_LotteryInfo,
  MsgId_OptionalGiftInfo,
  MsgId_PushGiftInfo,
} from '@/activity/messages'
import { Feature } from '@/config/feature'
import { app } from '@/core/app'
import { MsgId_ExploreMapInfo } from '@/explore/map/messages'
import { MsgId_WorldBossInfo } from '@/explore/worldBoss/messages'
import type { Id, SC_Base } from '@/net/messages'
import { MsgId_ProfitInfo } from '@/player/idle/messages'
import { MsgId_CampInfo, MsgId_CampLogInfo } from '@/pvp/camp/messages'
import { MsgId_ADInfo } from '@/shop/ad/messages'
import { MsgId_FriendInfo } from '@/social/friend/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'

// Requests for what a feature has to show from the start. They carry nothing but their id; the models hear the replies.

const ask = (mi: Id<SC_Base>) => app.net.ask({ mi })

export function askForFeatures() {
  const first = [
    MsgId_ProfitInfo,
    MsgId_FriendInfo,
    MsgId_ActivityInfo,
    MsgId_LotteryInfo,
    MsgId_OptionalGiftInfo,
    MsgId_PushGiftInfo,
    MsgId_ExploreMapInfo,
    MsgId_ADInfo,
  ]
  for (const id of first) ask(id)
}

/**
 * Called on entering the city and again at a new stage, because the feature may have been closed
 * the first time.
 */
export function askForCamp() {
  if (!systemOpen.Check(Feature.CAMP)) return
  ask(MsgId_CampInfo)
  ask(MsgId_CampLogInfo)
}

export function askForFreeRecruit() {
  if (systemOpen.Check(Feature.FREE_RECRUIT)) ask(MsgId_FreeRecruit_info)
}

/** The boss calls until it was fought. */
export function askForWorldBoss() {
  // A closed feature sends nothing and leaves the dot as it is. Otherwise `times` of 0 lights it
  // with 1, and any other count clears it with 0.
  if (!systemOpen.Check(Feature.WORLD_BOSS)) return
  app.net.ask({ mi: MsgId_WorldBossInfo }, ({ times }) =>
    app.reddot.setValue(RedDotConfig.WorldBoss(), times === 0 ? 1 : 0),
  )
}
