/*
 * Shows one gem in a package: its cell and level in a tray above, its attribute bonuses on a
 * leaflet below.
 */
import { GemInfoView } from '@/gear/gems/gemInfoView'
import { Leaflet, Package } from '@/gear/layout'
import { ItemCell } from '@/ui/kit/cells'
import { Bonus } from '@/ui/kit/growth'
import { Amount } from '@/ui/kit/labels'
import { Part } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'

const WIDTH = 480

/**
 * The hollow comes first and the plastic last at the same size, so the gem lies between them. The
 * numbers 1 to 4 are ignored; the four Bonus rows share one bind name and differ only by order.
 */
export default (
  <GemInfoView>
    <Package bindTitle="gemName" w={560}>
      <node name="gem" w={WIDTH} h={164}>
        <Part part="Toys:hollow" w={WIDTH} h={164} />
        <ItemCell bind="gemItem" x={-150} size={124} />
        <Title langId="GemsInfo.gemLevel" x={80} y={34} w={260} h={32} size={24} fill={INK} edge={0} />
        <Amount bind="gemLevel" langId="Public.attVal" x={80} y={-18} w={200} h={64} size={52} />
        <Part part="Toys:plastic" w={WIDTH} h={164} />
      </node>
      <Leaflet title="GemsInfo.attTitle" w={WIDTH}>
        {[1, 2, 3, 4].map(() => (
          <Bonus bind="gemAttList" w={WIDTH - 70} h={34} />
        ))}
      </Leaflet>
    </Package>
  </GemInfoView>
)
