import { BagView } from '@/player/bag/bagView'
import { ItemCell } from '@/ui/kit/cells'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Page, Sheet, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { RedDotConfig } from '@/ui/redDotConfig'

const TABS = 62
const lock = { bindLock: 'locks', onLock: 'onLockBtnClick' }

export default (
  <BagView>
    <Page tab>
      <Top top={16} h={TABS}>
        <Tabs
          bind="toggles"
          w={664}
          onChoose="onToggleCheck"
          tabs={[
            { name: 'libao', langId: 'Bag.libao.title', badge: RedDotConfig.BagLibao(), ...lock },
            { name: 'cailiao', langId: 'Bag.cailiao.title', ...lock },
            { name: 'suipian', langId: 'Bag.suipian.title', badge: RedDotConfig.BagChip(), ...lock },
            { name: 'shengwu', langId: 'Bag.shengwu.title', badge: RedDotConfig.BagHoly() },
            { name: 'baoshi', langId: 'Bag.Gem.title' },
          ]}
        />
      </Top>
      <Fill top={16 + TABS - 8} bottom={14}>
        <Sheet>
          <Fill top={18} bottom={18} side={16}>
            <List
              bind="bagContainer"
              fill
              item={<ItemCell size={122} named />}
              across={4}
              spacing={32}
              padding={16}
              entrance={false}
              onRender="onBagListRender"
              onCreate="onCreateItemPlayAnim"
              onSelect="onBagItemSelected"
            />
          </Fill>
          <node bind="noItem" active={false}>
            <Piece piece="shadow" y={-50} w={190} h={28} />
            <Picture icon="atlas-Icons:feature_bag" y={36} w={170} h={170} />
            <LangText langId="Bag.noItems" y={-110} w={560} h={60} size={27} fill={QUIET} />
          </node>
        </Sheet>
      </Fill>
    </Page>
  </BagView>
)
