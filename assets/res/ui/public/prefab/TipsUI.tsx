/*
 * Hands `TipsView` the pattern for one short tip, a text on a glass plate.
 */
import { RichText } from '@/engine/pictures/richText'
import { Glass } from '@/ui/kit/panels'
import { INK, TITLE_FONT, WHITE } from '@/ui/kit/style'
import { TipsView } from '@/ui/overlays/tipsView'
import { Surround } from '@/ui/widgets/surround'

/**
 * The size of 1 by 1 is just a start: `Surround` fits the plate to `TipsLabel`, with its margins
 * added.
 */
const Tip = () => (
  <Glass name="tip" w={1} h={1} use={<Surround content="@TipsLabel" marginX={26} marginY={3} />}>
    <RichText
      name="TipsLabel"
      family={TITLE_FONT}
      fill={WHITE}
      size={25}
      edge={{ color: INK, width: 5, shadow: 2 }}
    />
  </Glass>
)

export default <TipsView tipLabel={<Tip />} />
