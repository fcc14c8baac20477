/*
 * Gives the general `Tabs` a fixed set of five choices.
 */
import type { HandlerName, NodeProps } from '@/engine/layout'
import { Tabs } from './tabs'

/**
 * The order counts: `onChoose` gets the index, and index 0 is on at first.
 */
const TABS = [
  { name: 'All', langId: 'pView.All' },
  { name: 'Defend', langId: 'pView.Defend' },
  { name: 'Fight', langId: 'pView.Fight' },
  { name: 'Shoot', langId: 'pView.Shoot' },
  { name: 'Survival', langId: 'PView.Survive' },
]

/** Everybody, or those of one trade: see `raceOf`. */
export const RaceTabs = (props: NodeProps & { onChoose: HandlerName }) => <Tabs tabs={TABS} {...props} />
