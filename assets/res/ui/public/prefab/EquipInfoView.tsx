/*
 * Lays out the details of one piece of equipment, from top to bottom: its picture with level and
 * part, a sheet of base attributes, a sheet for its suit, a row of costs and a button that calls
 * `onEnhance`. The names under `bind` and `bindNode` are what ties these elements to
 * `EquipInfoView`, so a name changed here has to change there too.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { EquipInfoView } from '@/gear/equipment/equipInfoView'
import { SuitLine } from '@/gear/equipment/suitLine'
import { Leaflet, Package } from '@/gear/layout'
import { Bonus, Price } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { Amount, AmountText, LangText, LangTitle } from '@/ui/kit/labels'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'

/**
 * Shared by the picture, its backing parts and the row of costs, so that they stay equally wide.
 */
const WIDTH = 540

/** How many pieces it takes and what they add. */
const Together = () => (
  <SuitLine bind="suitAttList" w={470} h={34}>
    <LangText bind="needed" langId="Equip.pieces" align="left" x={-235} w={120} h={30} size={22} />
    <LangText bind="attName" align="left" x={-105} w={190} h={30} size={22} />
    <AmountText bind="attValue" align="right" x={235} w={130} h={30} size={24} />
  </SuitLine>
)

export default (
  <EquipInfoView>
    <Package bindTitle="equipName">
      <node name="piece" w={WIDTH} h={176}>
        <Part part="Toys:hollow" w={WIDTH} h={176} />
        <Icon bind="quality" x={-170} w={140} h={140} />
        <Part part="Toys:shine" x={-170} w={116} h={116} />
        <Icon bind="icon" x={-170} w={112} h={112} />
        <LangTitle bind="equipLv" langId="Public.Lv" x={84} y={26} w={260} h={64} size={50} />
        <LangTitle bind="equipPart" x={84} y={-36} w={260} h={36} size={26} fill={INK} edge={0} />
        <Part part="Toys:plastic" w={WIDTH} h={176} />
      </node>
      <Leaflet title="Equip.BaseAtt">
        <Bonus bind="lvUpAttList" w={470} h={34} />
        <Bonus bind="lvUpAttList" w={470} h={34} />
      </Leaflet>
      <Leaflet bindNode="suitSheet" title="Equip.SuitAtt">
        <node name="suit" w={470} h={44}>
          <Part part="Toys:plate" w={470} h={42} />
          <LangTitle bind="suitName" align="left" x={-215} w={300} h={32} size={24} edge={0} />
          <Amount bind="activePercent" align="right" x={215} w={100} h={32} size={25} edge={0} />
        </node>
        <Together />
        <Together />
      </Leaflet>
      <Arrange bindNode="costItems" w={WIDTH} h={48} spacingX={12} fit={false} centered>
        <Price bind="costItemList" />
        <Price bind="costItemList" />
      </Arrange>
      <Button name="enHangceBtn" bindNode="enHangceBtn" w={380} h={96} onClick="onEnhance">
        <Icon bind="enhanceBack" sizeMode="fill" w={380} h={96} />
        <LangTitle bind="enHanceLabel" y={4} w={340} h={50} size={36} />
      </Button>
    </Package>
  </EquipInfoView>
)
