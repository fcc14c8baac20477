/** Camp energy that a fight takes: for a safe, or against a neighbour. */
export const energyFor = { occupy: 10, attack: 20 }
