import { HelpBox } from '@/ui/boxes/help'
import { LangText } from '@/ui/kit/labels'
import { Scroll } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Window } from '@/ui/kit/windows'

export default (
  <HelpBox>
    <Window title="Public.Help" onClose="Back" w={620} h={480}>
      <Panel y={-12} w={568} h={382} />
      <Scroll y={-12} w={540} h={356} padding={12}>
        <LangText name="text" bind="text" align="left" x={-252} w={504} size={25} lineHeight={35} />
      </Scroll>
    </Window>
  </HelpBox>
)
