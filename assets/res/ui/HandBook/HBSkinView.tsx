/*
 * Shows a partner's skin as a large poster with its bonuses, above a row of stickers from which
 * another is picked through onSkinListItemSelected.
 */
import { HandBookSkinView } from '@/gear/handBook/handBookSkinView'
import { LargeSticker, StickerCell } from '@/gear/handBook/stickerLayout'
import { Bonus } from '@/ui/kit/growth'
import { List } from '@/ui/kit/lists'
import { Card, Panel } from '@/ui/kit/panels'
import { Window } from '@/ui/kit/windows'

/**
 * The list is 360 high on a panel of 296 with the same centre, so it reaches 32 past it above and
 * below.
 */
export default (
  <HandBookSkinView>
    <Window bindTitle="skinName" w={660} h={880}>
      <LargeSticker bind="poster" y={172} />
      <Card y={-74} w={600} h={66} />
      {[-1, 1].map(side => (
        <Bonus bind="skinAttNode" x={side * 146} y={-72} w={260} h={32} />
      ))}
      <Panel y={-268} w={612} h={296} />
      <List
        bind="skinList"
        y={-268}
        w={600}
        h={360}
        item={<StickerCell />}
        horizontal
        centered
        spacing={10}
        padding={10}
        onSelect="onSkinListItemSelected"
      />
    </Window>
  </HandBookSkinView>
)
