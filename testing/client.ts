// What a test needs of a running client. Each player imports it anew, with everything below it.

// Pages load this script while the player looks at the title. Here the frames don't wait for it.
import '@/start/mainProcedure'

export { app } from '@/core/app'
export { assets } from '@/engine/assets'
export { isComing } from '@/engine/complete'
export { director, RESTART } from '@/engine/director'
export { host, memoryStore } from '@/engine/host'
export { diskFiles } from '@/engine/nodeFiles'
export { Label } from '@/engine/pictures/label'
export { RichText } from '@/engine/pictures/richText'
export { Sprite } from '@/engine/pictures/sprite'
export { screen } from '@/engine/screen'
export { touchCancel, touchEnd, touchMove, touchStart } from '@/engine/touch'
export { EditBox } from '@/engine/widgets/editBox'
export { ToggleGroup } from '@/engine/widgets/toggle'
export { addBundles } from '@/start/bundles'
export { launch } from '@/start/launch'
export { HeadIcon } from '@/ui/items/headIcon'
export { pushBox } from '@/ui/items/pushBox'
export { UIID } from '@/ui/uiid'
export { List } from '@/ui/widgets/list'
