/**
 * What the battle asks of features that stand beside it. Each feature puts its own answer here; until then the
 * battle goes on without it.
 */
export const surroundings = {
  /** Is the player being shown something? Then units and drone hold still. */
  get_guide_state: () => false,
  /** Is a feature open to the player? */
  isOpen: (_systemId: number) => true,
}
