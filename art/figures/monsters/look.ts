/*
 * Names the kinds of monster and the colours they start from; monster lays PLAIN_MONSTER over the
 * human defaults, then the monster's own look.
 */
import type { Look } from '../people/look'

export type Kind =
  | 'zombie'
  | 'cyclops'
  | 'robot'
  | 'tv'
  | 'washer'
  | 'bin'
  | 'teddy'
  | 'rat'
  | 'frog'
  | 'pigeon'
  | 'mushroom'
  | 'cactus'
  | 'pumpkin'
  | 'mummy'
  | 'slime'

export interface MonsterLook extends Look {
  kind: Kind
}

export const PLAIN_MONSTER: Partial<Look> = {
  hair: 'none',
  hairColor: '#5a4a6a',
  eyes: '#e0507a',
  c1: '#8a7a9a',
  c2: '#e8dcc0',
  pants: '#5d5478',
  shoes: '#5a4638',
}
