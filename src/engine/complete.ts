import { assets } from './assets'
import { AudioClip } from './audio'
import { FilePicture } from './pictures/filePicture'

/** Has all come that can be seen? Sounds may still be on their way. */
export const isComplete = () => !FilePicture.coming && !assets.pendingBut(AudioClip)
