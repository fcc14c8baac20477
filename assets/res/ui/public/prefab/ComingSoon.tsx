/*
 * Plain notice with a cone and two fixed lines of text, closed through `Back`; nothing inside it
 * is bound.
 */
import { ComingSoon } from '@/ui/boxes/comingSoon'
import { Icon } from '@/ui/kit/icons'
import { Text, Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'

export default (
  <ComingSoon>
    <Window onClose="Back" w={480} h={290}>
      <Icon icon="atlas-Icons:cone" y={66} w={104} h={104} />
      <Title text="Coming soon" y={-26} size={33} />
      <Text text="The squad is still hammering at this one." y={-84} w={420} h={34} size={21} />
    </Window>
  </ComingSoon>
)
