/*
 * Shows the lottery's floats in the common event parade.
 */
import { lottery } from '@/activity/centre/floats'
import { EventParade } from '@/activity/centre/paradeLayout'

export default <EventParade floats={lottery} title="Activity.超级大奖" />
