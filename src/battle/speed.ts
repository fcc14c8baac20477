import { tables } from '@/core/app'

const NORMAL_SPEED = 9000700

/** How fast the game runs while nothing speeds it up. */
export const normalSpeed = () => Number(tables.discrete_data.get(NORMAL_SPEED)?.data ?? 1)
