/*
 * Layout of the help window: one text of fixed width and open height in a scrolling panel, so a
 * long text scrolls inside its 760 units.
 */
import { HelpBox } from '@/ui/boxes/help'
import { LangText } from '@/ui/kit/labels'
import { ScrollPanel } from '@/ui/kit/lists'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <HelpBox>
    <ColumnWindow title="Public.Help" onClose="Back" w={620}>
      <ScrollPanel w={568} h={760} padding={12}>
        <LangText bind="text" align="left" x={-252} w={504} size={25} lineHeight={35} />
      </ScrollPanel>
    </ColumnWindow>
  </HelpBox>
)
