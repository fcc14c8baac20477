import { assets } from './assets'
import { AudioClip } from './audio'
import { director } from './director'
import { FilePicture } from './pictures/filePicture'

/** Frames in a row without anything missing after which all is there: what arrives may ask for more in the next one. */
export const QUIET = 3

/** Is all there that can be seen? Sounds may still come. */
export const isComplete = () => !director.isBehind && !FilePicture.coming && !assets.pendingBut(AudioClip)
