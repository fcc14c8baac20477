import { Arrange } from '@/engine/widgets/arrange'
import { GreenButton, RedButton } from '@/ui/kit/buttons'
import { LangText } from '@/ui/kit/labels'
import { ScrollPanel } from '@/ui/kit/lists'
import { ColumnWindow } from '@/ui/kit/windows'
import { ProtocolBox } from './protocolBox'

/** The small print. Fills the field `NoticeBox` of the view. */
export const Protocol = () => (
  <ProtocolBox
    bind="NoticeBox"
    active={false}
    textItem={<LangText align="left" x={-270} w={540} size={23} lineHeight={32} />}
  >
    <ColumnWindow bindTitle="title" w={640} onClose="onClick_HideProtocol">
      <ScrollPanel w={588} h={800} padding={12}>
        <Arrange name="Layout" bindNode="column" w={564} direction="column" spacingY={12} />
      </ScrollPanel>
      <node bind="answers" w={588} h={84}>
        <RedButton name="buttonRed" langId="拒绝" x={-140} w={240} h={84} onClick={['answer', 'no']} />
        <GreenButton name="buttonGreen" langId="同意" x={140} w={240} h={84} onClick={['answer', 'yes']} />
      </node>
    </ColumnWindow>
  </ProtocolBox>
)
