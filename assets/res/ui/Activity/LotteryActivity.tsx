import { lottery } from '@/activity/centre/plays'
import { Theatre } from '@/activity/centre/theatreLayout'

export default <Theatre plays={lottery} title="Activity.超级大奖" />
