/*
 * Lists the gems to choose from in a package, one Gem row for each item, with a text for when
 * there are none.
 */
import { GemRow } from '@/gear/gems/gemRow'
import { GemSelectView } from '@/gear/gems/gemSelectView'
import { Package } from '@/gear/layout'
import { Badge } from '@/ui/kit/badges'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Bonus } from '@/ui/kit/growth'
import { LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Part } from '@/ui/kit/pictures'
import { Row } from '@/ui/kit/rows'
import { Text } from '@/ui/kit/text'

/**
 * The row is 16 narrower than this and the tray behind the list 16 wider.
 */
const WIDTH = 580

/**
 * The replace and remove buttons have the same place and size, so just one should be active at a
 * time; both nodes are bound for that. The badge sits inside the replace button and disappears
 * with it. The bonus rows are 22 high and 22 apart, so they touch without overlapping.
 */
const Gem = () => (
  <Row of={GemRow} w={WIDTH - 16} h={142}>
    <ItemCell bind="gemItem" x={-216} size={104} />
    <LangTitle bind="gemName" align="left" x={-150} y={48} w={260} h={28} size={23} />
    {[22, 0, -22, -44].map(y => (
      <Bonus bind="partAttList" x={-32} y={y} w={236} h={22} />
    ))}
    <GreenButton
      bindNode="btnReplace"
      name="btnReplace"
      x={192}
      y={2}
      w={154}
      h={72}
      onClick="onReplace"
      bindText="replaceLabel"
      langId="GemsBag.Equip"
    >
      <Badge bindNode="reddot" active={false} />
    </GreenButton>
    <BlueButton
      bindNode="btnRemove"
      name="btnRemove"
      x={192}
      y={2}
      w={154}
      h={72}
      onClick="onRemove"
      langId="GemsBag.Remove"
    />
  </Row>
)

/**
 * Five rows of 142 with four gaps of 6 take 734 of the list's 744. The noGems text shares the tray
 * with the list, so it must be hidden while there are rows.
 */
export default (
  <GemSelectView>
    <Package title="GemsBag.Title" w={650}>
      <node w={WIDTH} h={760}>
        <Part part="Toys:hollow" w={WIDTH + 16} h={770} />
        <List bind="gemList" w={WIDTH} h={744} spacing={6} item={<Gem />} entrance />
        <Text bindNode="noGems" langId="GemsBag.noItem" w={460} size={26} />
      </node>
    </Package>
  </GemSelectView>
)
