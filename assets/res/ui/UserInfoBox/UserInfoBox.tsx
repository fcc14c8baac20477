/*
 * Shows a player's profile in one column: identity card, a tabbed area with squad and car, and a
 * row of friend actions. The two tabbed pages occupy the same spot, and the choice of tab goes to
 * `OnPageTypeToggleChecked`. The car page has a second pair of tabs of its own, reported to
 * `OnCarToggleChecked`, for chips and assist skills. Nearly all texts and pictures are bound, so
 * the views fill them in.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Mask } from '@/engine/pictures/mask'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { AssistPlace, CarPage } from '@/player/profile/carPage'
import { UserInfoBoxView } from '@/player/profile/userInfoBoxView'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, PieceButton, RedButton, YellowButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Card, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Scene } from '@/ui/kit/scene'
import { Tabs } from '@/ui/kit/tabs'
import { Title } from '@/ui/kit/text'
import { ColumnWindow } from '@/ui/kit/windows'
import { SquadPlaces } from '@/ui/squad/placeLayout'

/**
 * Height shared by the tabbed area and the squad's frame. The car page is laid out to fill the
 * same 560 with fixed numbers, so a change here means adjusting `Car` by hand.
 */
const STAGE = 560

/**
 * One line of the identity card. `name` serves as both node name and bind name, so it must match a
 * field of the view.
 */
const Fact = ({ name, langId }: { name: string; langId: string }) => (
  <LangText name={name} bind={name} langId={langId} align="left" x={-220} w={440} h={28} size={21} />
)

/**
 * The facts hang from the top of their column (`ay` 1) and flow down, so a new one needs no
 * position. The column is centred on x 98 and a fact starts at -220 inside it, which gives -122,
 * the same left edge as the player's name.
 */
const Who = () => (
  <Card w={636} h={232}>
    <PieceButton piece="cell-blue" name="head" x={-226} w={156} h={156} onClick="onChangeIconClicked">
      <Icon bind="headIcon" w={132} h={132} />
      <Piece piece="edit" name="changeIcon" bindNode="changeIcon" x={62} y={-62} w={50} h={50} />
      <Badge name="headReddot" bindNode="headReddot" x={70} y={70} />
    </PieceButton>
    <Title bind="playerName" align="left" x={-122} y={82} w={300} h={40} size={32} />
    <PieceButton
      piece="edit"
      name="rename"
      bindNode="renameBtn"
      x={276}
      y={76}
      w={54}
      h={54}
      onClick="onClick_ReName"
    />
    <Piece piece="power" x={-106} y={42} w={34} h={34} />
    <Amount bind="ff" align="left" x={-82} y={42} w={300} h={32} size={25} fill="#ffcf33" />
    <Arrange x={98} y={23} w={440} ay={1} direction="column" spacingY={2}>
      <Fact name="maxDup" langId="UserInfoBox.MaxDup" />
      <Fact name="GuildName" langId="UserInfoBox.GuildName" />
      <Fact name="serverName" langId="UserInfoBox.ServerName" />
      <Fact name="playerId" langId="UserInfoBox.PlayerId" />
    </Arrange>
  </Card>
)

/**
 * The backdrop is a 720 by 1280 picture, so a mask cuts it to 630 by 554, leaving it 3 inside the
 * frame on every side. The frame comes after it and covers the cut edges.
 */
const Squad = () => (
  <node bind="partnerRoot">
    <node w={630} h={STAGE - 6} use={<Mask />}>
      <Sprite image="res/ui/Public/texture/growth" sizeMode="fill" w={720} h={1280} />
    </node>
    <Piece piece="picture-frame" w={636} h={STAGE} />
    <node name="formationRoot" scale={0.86}>
      <SquadPlaces bind="slots" empty={<Title name="?" text="?" size={56} />} />
    </node>
  </node>
)

/**
 * `slot` runs from 1 to 4, and subtracting 2.5 centres the row: x is -222, -74, 74 and 222. The
 * plus and the lock lie over the same centre as the skill icon and are bound apart, so the view
 * can set each state.
 */
const Assist = ({ slot }: { slot: number }) => (
  <AssistPlace name={`skill${slot}`} bind="assists" x={148 * (slot - 2.5)} y={14}>
    <Icon bind="quality" w={100} h={100} />
    <Icon bind="icon" w={74} h={74} />
    <LangTitle bind="lv" langId="Public.Lv" align="right" x={44} y={-36} w={80} h={26} size={20} />
    <LangText name="name" bind="skillName" y={-76} w={142} h={46} size={19} lineHeight={21} />
    <Icon name="empty" bindNode="empty" icon="atlas-Partner:g_xioatubiao_jiahao" w={46} h={46} />
    <Piece piece="lock" name="locked" bindNode="locked" w={50} h={58} />
  </AssistPlace>
)

/**
 * Scene and panel fill the stage exactly: the scene spans y 280 to -28 and the panel -96 to -280,
 * with the 56 high tabs in the gap between. Chips and assist skills share the panel, one over the
 * other, each under its own bound node so they can be switched.
 */
const Car = () => (
  <CarPage bind="carRoot">
    <Scene y={126} w={636} h={308}>
      <Piece piece="shadow" y={-104} w={400} h={50} />
      <node y={-102} scale={1.15}>
        <LoadNode bind="carSpine" />
      </node>
    </Scene>
    <Panel y={-188} w={636} h={184}>
      <node bind="firmwareNode">
        <Arrange name="chips" direction="row" spacingX={30} h={110}>
          {[1, 2, 3, 4].map(() => (
            <ItemCell bind="chips" size={110} />
          ))}
        </Arrange>
      </node>
      <node bind="carSkillNode">
        {[1, 2, 3, 4].map(slot => (
          <Assist slot={slot} />
        ))}
      </node>
    </Panel>
    <Tabs
      bind="carTog"
      y={-66}
      w={400}
      h={56}
      tabs={[{ langId: 'UserInfoBox.固件' }, { langId: 'UserInfoBox.支援技' }]}
      onChoose="OnCarToggleChecked"
    />
  </CarPage>
)

/**
 * The row has width for two buttons: 2 * 250 + 24 = 524 of 636, while three would take 798. Delete
 * and apply are bound so the view can toggle them; `practice` has no bind. Being centred, the row
 * closes up around the buttons that remain.
 */
const Friends = () => (
  <Arrange
    name="practiceNode"
    bindNode="practiceNode"
    w={636}
    h={84}
    direction="row"
    fit={false}
    centered
    spacingX={24}
  >
    <RedButton
      name="deleteBtn"
      bindNode="deleteBtn"
      langId="UserInfoBox.DeleteFriend"
      w={250}
      h={84}
      onClick="onClick_DeleteFriend"
    />
    <GreenButton
      name="applyBtn"
      bindNode="applyBtn"
      langId="UserInfoBox.ApplyFriend"
      w={250}
      h={84}
      onClick="onClick_ApplyFriend"
    />
    <YellowButton name="practice" langId="UserInfoBox.Battle" w={250} h={84} onClick="OnPracticeClicked" />
  </Arrange>
)

export default (
  <UserInfoBoxView>
    <node bind="content">
      <ColumnWindow title="userinfo.title" w={684} spacing={14}>
        <Who />
        <Arrange name="pages" w={636} direction="column">
          <Tabs
            bind="pageTypeTog"
            w={560}
            tabs={[{ langId: 'UserInfoBox.Partner' }, { langId: 'UserInfoBox.BaseVehicle' }]}
            onChoose="OnPageTypeToggleChecked"
          />
          <node w={636} h={STAGE}>
            <Squad />
            <Car />
          </node>
        </Arrange>
        <Friends />
      </ColumnWindow>
    </node>
  </UserInfoBoxView>
)
