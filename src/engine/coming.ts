import { assets } from './assets'
import { AudioClip } from './audio'
import { director } from './director'
import type { Node } from './node'
import { FilePicture } from './pictures/filePicture'

/** Does the player still wait for it, or for what it belongs to? */
export const isComing = (node: Node): boolean => node.isUnseen || (!!node.parent && isComing(node.parent))

/** Frames in a row without anything missing after which all is there: what arrives may ask for more in the next one. */
export const QUIET = 3

/** Is all there that can be seen? Sounds may still come. */
export const isComplete = () => !director.isBehind && !FilePicture.coming && !assets.pendingBut(AudioClip)
