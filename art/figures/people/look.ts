import type { BackName, OffHandName, TopName } from './clothes'
import type { BeardName, WearName } from './extras'
import type { EyeForm, MouthForm } from './eyes'
import type { FaceForm, NoseForm } from './face'
import type { HairStyle } from './hair'
import type { HatName } from './hats'

/** What a person looks like. Only what differs from `PLAIN_LOOK` is written down. */
export interface Look {
  skin: string
  face: FaceForm
  eye: EyeForm
  eyes: string
  nose: NoseForm
  mouth: MouthForm
  hair: HairStyle
  hairColor: string
  beard?: BeardName
  hat?: HatName
  hatColor: string
  /** Worn in front of the face. */
  wear?: WearName
  wearColor: string
  top: TopName
  /** The strong and the light colour of the top. */
  c1: string
  c2: string
  pants: string
  shoes: string
  glove?: string
  bareArms?: boolean
  scarf?: string
  back?: BackName
  backColor: string
  offHand?: OffHandName
  freckles?: boolean
  plaster?: boolean
  wrinkles?: boolean
  /** Thick brows. */
  bushy?: boolean
  /** Colour of the stripes painted on the cheeks. */
  paint?: string
  /** Colour of a patch on the trousers. */
  patch?: string
}

export const PLAIN_LOOK: Look = {
  skin: '#ffd2a6',
  face: 'round',
  eye: 'round',
  eyes: '#5a9be0',
  nose: 'small',
  mouth: 'smile',
  hair: 'short',
  hairColor: '#7a4a2c',
  hatColor: '#ffb52e',
  wearColor: '#3b3450',
  top: 'jacket',
  c1: '#3f8fd8',
  c2: '#fff3d9',
  pants: '#4d5b86',
  shoes: '#8a5a3a',
  backColor: '#f0503c',
}
