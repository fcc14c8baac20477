import { assets } from './assets'
import { AudioClip } from './audio'
import { director } from './director'
import { FilePicture } from './pictures/filePicture'

/** Is all there that can be seen? Sounds may still come. */
export const isComplete = () => !director.isBehind && !FilePicture.coming && !assets.pendingBut(AudioClip)
