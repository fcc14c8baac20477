/*
 * Shows a message in a scrolling window, with one button to copy it and one to close.
 */
import { DebugView } from '@/ui/gm/debugView'
import { BlueButton, SteelButton } from '@/ui/kit/buttons'
import { Scroll } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Text } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'

/**
 * The text has a width but no height, so a long message can grow and be scrolled. The panel leaves
 * a rim of 10 around it.
 */
export default (
  <DebugView>
    <Window onClose="" w={680} h={620}>
      <Panel y={48} w={632} h={476} />
      <Scroll y={48} w={612} h={456} padding={10}>
        <Text bind="message" align="left" x={-290} w={580} size={17} />
      </Scroll>
      <BlueButton name="copy" langId="复制日志" x={-140} y={-246} w={240} onClick="copyText" />
      <SteelButton name="close" langId="关闭" x={140} y={-246} w={240} onClick="close_Click" />
    </Window>
  </DebugView>
)
