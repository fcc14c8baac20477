/** Set while something holds the whole battle: no unit begins an action and the drone doesn't fire by itself. */
export let isBattlePaused = false

export const set_battle_pause = (isPaused: boolean) => {
  isBattlePaused = isPaused
}
