/*
 * Layout of the message box with a refusing and an agreeing button. The view itself is active from
 * the start, while the inner `msgWindow` is not, so nothing is to be seen until that node is made
 * active.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { GreenButton, SteelButton } from '@/ui/kit/buttons'
import { LangText } from '@/ui/kit/labels'
import { ColumnWindow } from '@/ui/kit/windows'
import { MsgBoxView } from '@/ui/overlays/messageBox'

export default (
  <MsgBoxView>
    <node bind="msgWindow" active={false}>
      <ColumnWindow title="Public.MsgTitle" onClose="" w={580} spacing={30}>
        <LangText bind="txtMsg" w={490} size={26} />
        <Arrange h={84} spacingX={24}>
          <SteelButton bindNode="btnNo" langId="public.Cancel" w={220} h={84} onClick="NoButton_onClick" />
          <GreenButton bind="btnOK" langId="public.Confirm" w={220} h={84} onClick="YesButton_onClick" />
        </Arrange>
      </ColumnWindow>
    </node>
  </MsgBoxView>
)
