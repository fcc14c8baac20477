/*
 * Layout of the window about one relic. A panel shows the relic between two guests, who stand at x
 * -216 and 216 on nearly the same ground as the relic, and below it follow the attributes and the
 * part bound as `exclusive`.
 */
import { HolyInfoView } from '@/gear/relics/holyInfoView'
import { Exclusive, PlaceOfHonour } from '@/gear/relics/layout'
import { Guest } from '@/ui/figures/guestLayout'
import { AttributeList } from '@/ui/kit/growth'
import { Heading, Panel } from '@/ui/kit/panels'
import { ColumnWindow } from '@/ui/kit/windows'

export default (
  <HolyInfoView>
    <ColumnWindow title="Holy.Info" w={612} spacing={14}>
      <Panel w={564} h={400}>
        <PlaceOfHonour bind="relic" ropes={false} y={-170} scale={0.7} />
        <Guest who="otto" action="idel06" holds="wand" x={-216} y={-172} size={1.2} />
        <Guest who="jelly" action="idel03" x={216} y={-172} size={1.1} left />
      </Panel>
      <Heading langId="Equip.BaseAtt" w={540} />
      <AttributeList bind="holyAttList" lines={1} w={564} />
      <Exclusive bind="exclusive" w={564} />
    </ColumnWindow>
  </HolyInfoView>
)
