import { Feature } from '@/config/feature'
import { app } from '@/core/app'
import type { Id, SC_Base } from '@/net/messages'
import { MsgId_ProfitInfo } from '@/player/idle/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'

// Requests for what a feature has to show from the start. They carry nothing but their id; the models hear the replies.

const FRIENDS = 114001 as Id<SC_Base>
const ACTIVITIES = 122001 as Id<SC_Base>
const LOTTERY = 113001 as Id<SC_Base>
const OPTIONAL_GIFTS = 116021 as Id<SC_Base>
const PUSH_GIFTS = 122023 as Id<SC_Base>
const EXPLORE_MAP = 148001 as Id<SC_Base>
const CLIPS = 155001 as Id<SC_Base>
const CAMP = 153001 as Id<SC_Base>
const CAMP_LOG = 153015 as Id<SC_Base>
const FREE_RECRUIT = 104001 as Id<SC_Base>
const WORLD_BOSS = 128001 as Id<BossReply>

const ask = (mi: Id<SC_Base>) => app.net.ask({ mi })

export function askForFeatures() {
  const first = [
    MsgId_ProfitInfo,
    FRIENDS,
    ACTIVITIES,
    LOTTERY,
    OPTIONAL_GIFTS,
    PUSH_GIFTS,
    EXPLORE_MAP,
    CLIPS,
  ]
  for (const id of first) ask(id)
}

export function askForCamp() {
  if (!systemOpen.Check(Feature.CAMP)) return
  ask(CAMP)
  ask(CAMP_LOG)
}

export function askForFreeRecruit() {
  if (systemOpen.Check(Feature.FREE_RECRUIT)) ask(FREE_RECRUIT)
}

interface BossReply extends SC_Base {
  /** Fights of today. */
  times: number
}

/** The boss calls until it was fought. */
export function askForWorldBoss() {
  if (!systemOpen.Check(Feature.WORLD_BOSS)) return
  app.net.ask({ mi: WORLD_BOSS }, ({ times }) =>
    app.reddot.setValue(RedDotConfig.WorldBoss(), times === 0 ? 1 : 0),
  )
}
