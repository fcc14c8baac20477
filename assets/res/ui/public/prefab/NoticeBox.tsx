/*
 * Layout of the notice board. `NoticeBox` gets a `Notice` as the pattern for one entry, and the
 * scrolling column `itemRoot`, which starts out empty, is the place for the entries.
 */
import { RichText } from '@/engine/pictures/richText'
import { Arrange } from '@/engine/widgets/arrange'
import { NoticeBox } from '@/ui/boxes/noticeBox'
import { ScrollPanel } from '@/ui/kit/lists'
import { Piece } from '@/ui/kit/pictures'
import { TEXT, TEXT_FONT } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { ColumnWindow } from '@/ui/kit/windows'

/**
 * The description has a greatest width but no height, so it grows with its text.
 */
const Notice = () => (
  <Arrange name="notice" w={560} direction="column" spacingY={12} paddingBottom={14}>
    <Piece piece="tag" name="g_diban_daojuzi" w={540} h={50}>
      <Title name="tipstitle" w={480} h={40} size={27} />
    </Piece>
    <RichText name="tipsdesc" align="left" family={TEXT_FONT} fill={TEXT} size={23} maxWidth={516} />
  </Arrange>
)

export default (
  <NoticeBox item={<Notice />}>
    <ColumnWindow title="NoticeBox.title" w={660}>
      <ScrollPanel w={608} h={820} padding={10}>
        <Arrange bindNode="itemRoot" w={570} direction="column" spacingY={16} />
      </ScrollPanel>
    </ColumnWindow>
  </NoticeBox>
)
