import { ItemId } from '@/config/itemIds'
import type { NodeProps } from '@/engine/layout'
import { Arrange } from '@/engine/widgets/arrange'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { CARD_HEIGHT, DroneCard, EmptyCard, PartnerCard } from '@/partner/hub/cardLayout'
import { PartnerView } from '@/partner/hub/partnerView'
import { Badge } from '@/ui/kit/badges'
import { PieceButton } from '@/ui/kit/buttons'
import { ItemCount } from '@/ui/kit/cells'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Picture, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Entrance } from '@/ui/widgets/entrance'

const BAR = 80
const WAYS = 104
const COLUMN = 234

/** Takes the place of the assets bar: here cash and cans count. */
const Bar = () => (
  <Top top={-BAR} h={BAR}>
    <Piece piece="nav-bar" scaleY={-1} w={720} h={BAR} use={<BlockInput />} />
    <Title langId="NavigationBar.Companion.Title" align="left" x={-334} w={220} h={46} size={33} />
    <ItemCount name="can" goodID={ItemId.CAN} x={32} w={190} onAdd="onAddCanBtnClicked" />
    <ItemCount name="monney" goodID={ItemId.CASH} x={248} w={190} onAdd="onAddMoneyBtnClicked" />
  </Top>
)

interface WayProps extends NodeProps {
  icon: string
  langId: string
  onClick: string
  badge?: string
}

const Way = ({ icon, langId, badge, ...props }: WayProps) => (
  <PieceButton piece="btn-blue" w={226} h={84} {...props}>
    <Picture icon={`atlas-Icons:${icon}`} x={-78} y={5} w={54} h={54} />
    <Title langId={langId} x={24} y={4} w={136} h={44} size={28} />
    {badge ? <Badge path={badge} /> : null}
  </PieceButton>
)

/** The drone comes first; a partner's card covers the sign of a free place. */
const Place = ({ index }: { index: number }) =>
  index === 0 ? (
    <DroneCard name="droneCard" />
  ) : (
    <node>
      <EmptyCard onClick="onFormationClicked" />
      <PartnerCard name={`partnerCard${index}`} />
    </node>
  )

export default (
  <PartnerView>
    <Page tab>
      <Bar />
      <Fill bottom={WAYS}>
        <Arrange name="PartnerNode" direction="column" fit={false} spread use={<Stretch />}>
          {[0, 3].map(first => (
            <node w={720} h={CARD_HEIGHT}>
              {[0, 1, 2].map(column => (
                <node
                  x={COLUMN * (column - 1)}
                  use={<Entrance way="up" distance={40} delay={0.04 * (first + column)} />}
                >
                  <Place index={first + column} />
                </node>
              ))}
            </node>
          ))}
        </Arrange>
      </Fill>
      <Bottom h={WAYS}>
        <Way
          name="list"
          icon="feature_partners"
          langId="PView.Survival"
          x={-234}
          onClick="onSurvivalClicked"
          badge={RedDotConfig.SurviverPage()}
        />
        <Way name="formation" icon="flag_small" langId="PView.Formation" onClick="onFormationClicked" />
        <Way
          name="handbook"
          icon="book"
          langId="PView.PicList"
          x={234}
          onClick="onHandBookClicked"
          badge={RedDotConfig.HandBook()}
        />
      </Bottom>
    </Page>
  </PartnerView>
)
