import type { Row } from '@/config/schema'
import { range, type Tables } from '../../rows'

interface Step {
  /** A dialogue, or the element to tap. */
  talk?: number
  tag?: string
  /** What happens when the element is there but of no use now. */
  otherwise?: 'cancel' | 'abort' | 'skip'
  condition?: string
  /** With this tap the tutorial counts as done. */
  done?: true
}

const talk = (id: number, step: Step = {}): Step => ({ ...step, talk: id })
const tap = (tag: string, step: Step = {}): Step => ({ ...step, tag })

const toBattle = 'navigation_bar_battle_001'
const skip = { otherwise: 'skip' } as const
const abort = { otherwise: 'abort' } as const
const done = { done: true } as const

/** The story of an explored place, told from the main screen. */
const place = (dialogue: number) => [
  tap(toBattle, { ...skip, condition: 'check_explore_guide_open' }),
  tap('battleui-001_plot_001'),
  talk(dialogue, done),
]

/** Whoever has got the drone further by himself knows how. */
const levelDrone = (dialogue: number, level: number) => [
  talk(dialogue, { condition: `check_drone_lvup,${level}` }),
  tap('navigation_bar_pet_001', skip),
  tap('pet_level_up_01'),
  tap(toBattle, done),
]

/** Up to ten times whoever lags behind most, as long as somebody can jump ten levels. */
const levels = [tap('navigation_bar_pet_001', skip), ...range(1, 10, () => tap('level_up_next_01', skip))]

const exchange = [tap('cash_free_01', done), tap('rewardbox_close_01')]

/** Tutorials by the id of their first step. Whoever did what one teaches, or can't do it, is spared it. */
const chains: Record<number, Step[]> = {
  9700000: [talk(1001, done)],
  9700010: levelDrone(1011, 1),
  9700015: levelDrone(1015, 11),
  9700020: [talk(1021, done)],
  9700030: [talk(1031, done)],
  9700040: [
    talk(1031, { condition: 'check_chest01_num' }),
    tap('navigation_bar_box_001', skip),
    tap('chest_open_chest_01', { ...abort, ...done }),
    tap('recruithero_close_01'),
    tap('rewardbox_close_01'),
    tap(toBattle),
    talk(1051),
  ],
  9700050: [
    talk(1060, { condition: 'check_chest02_num' }),
    tap('navigation_bar_box_001'),
    tap('chest_checked_02', abort),
    tap('chest_open_chest_01', done),
    tap('recruithero_close_01'),
    tap('rewardbox_close_01'),
    tap(toBattle),
    talk(1065),
  ],
  9700060: [
    talk(1071, { condition: 'check_card_num' }),
    tap(toBattle, skip),
    tap('sidebar_open_01', skip),
    tap('sidebar_recruit_open_01', abort),
    tap('recruit_once_01', done),
    tap('recruithero_close_01'),
    tap('rewardbox_close_02'),
    talk(1075),
  ],
  9700070: [
    talk(1081, { condition: 'check_battery_num' }),
    tap(toBattle, skip),
    tap('battleui001_clickattack_open_01'),
    tap('battery_use1_01', { ...abort, ...done }),
    tap('battery_close_01'),
    talk(1083),
  ],
  9700090: [
    talk(1101, { condition: 'check_cash_machine' }),
    tap('assetsbar_cash_01'),
    ...exchange,
    ...exchange,
    ...exchange,
    tap('cash_close_01'),
    ...levels,
  ],
  9700110: [
    talk(1111, { condition: 'check_idle_loot' }),
    tap('battleui001_profit_01'),
    tap('profit_claim_01', done),
    tap('rewardbox_close_01'),
  ],
  9700120: [talk(1091, { condition: 'check_idle_cash' }), ...levels],
  9700140: [
    talk(1121, { condition: 'check_better_partner', ...done }),
    tap('navigation_bar_pet_001', skip),
    tap('partner_formation_01'),
    tap('formation_weakest_01'),
  ],
  9710020: place(2060),
  9710030: place(2090),
  9710040: place(2150),
  9710050: place(2200),
  9710060: place(2240),
}

const rows = (first: number, steps: Step[]): Row<'guide_stencil'>[] =>
  steps.map((step, i) => ({
    id: first + i,
    next: i + 1 < steps.length ? first + i + 1 : 0,
    finish: step.done ? first : 0,
    talk_id: step.talk ?? 0,
    verify_error: step.otherwise ?? 'cancel',
    condition: step.condition ?? '',
    ui_tag: step.tag ?? '',
  }))

export const tables: Tables = {
  guide_stencil: Object.entries(chains).flatMap(([first, steps]) => rows(+first, steps)),
}
