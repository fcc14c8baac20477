import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'

const NEW_FACES = 9000510

/** How many friends somebody of this VIP level may have. */
export const friendLimit = (vip: number) => tables.vip_stencil.get(vip)!.friendsNum

/** Gold for new faces among the recommended, as long as they aren't free again. */
export const newFacesPrice = () => ConfigUtil.get_discrete_data_to_numbers(NEW_FACES)[1]
