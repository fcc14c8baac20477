import type { NodeProps } from '@/engine/layout'
import { Help } from '@/ui/boxes/help'
import { PieceButton } from './buttons'

/** The "i" that explains a feature. */
export const HelpButton = ({ langId, ...props }: NodeProps & { langId: string }) => (
  <PieceButton name="help" piece="info" w={52} h={52} {...props} use={<Help desc_lang_id={langId} />} />
)
