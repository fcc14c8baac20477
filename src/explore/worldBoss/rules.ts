/** Against each boss. With so many a day the month's pass is full before its end. */
export const FIGHTS_A_DAY = 3
