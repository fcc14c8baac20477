import { app } from '@/core/app'
import type { SC_Base } from '@/net/messages'
import { MsgId_ProfitInfo } from '@/player/idle/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { Feature } from './features'

// Requests for what a feature has to show from the start. They carry nothing but their id; the models hear the replies.

const FRIENDS = 114001
const ACTIVITIES = 122001
const LOTTERY = 113001
const OPTIONAL_GIFTS = 116021
const PUSH_GIFTS = 122023
const EXPLORE_MAP = 148001
const CLIPS = 155001
const CAMP = 153001
const CAMP_LOG = 153015
const FREE_RECRUIT = 104001
const WORLD_BOSS = 128001

const ask = (mi: number) => app.net.send(mi, { mi })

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
  app.net.send(
    WORLD_BOSS,
    { mi: WORLD_BOSS },
    {
      callback: (_: 0, { code, times }: BossReply) => {
        if (code === 0) app.reddot.setValue(RedDotConfig.WorldBoss(), times === 0 ? 1 : 0)
      },
    },
  )
}
