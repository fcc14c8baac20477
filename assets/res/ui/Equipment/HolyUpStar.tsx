/*
 * Holds both halves of raising a relic's stars: a preview window with the upgrade button and a
 * result scene with the relic on a plinth. Each half sits under its own bound node, so
 * `HolyUpStarView` can switch between them. Attribute rows are repeated under one bind name in
 * each half, and their count comes from one constant.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Sprite } from '@/engine/pictures/sprite'
import { Arrange } from '@/engine/widgets/arrange'
import { Button } from '@/engine/widgets/button'
import { HolyUpStarView } from '@/gear/relics/holyUpStarView'
import { PlaceOfHonour } from '@/gear/relics/layout'
import { StarButton } from '@/gear/relics/stageLayout'
import { Guest } from '@/ui/figures/guestLayout'
import { Changes } from '@/ui/kit/growth'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { Panel } from '@/ui/kit/panels'
import { Part, Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { INK } from '@/ui/kit/style'
import { CloseTips } from '@/ui/kit/tips'
import { Window } from '@/ui/kit/windows'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * Row count for the result; the preview makes one more. Raising it needs more room in both halves.
 */
const MOST_ATTRIBUTES = 3

/**
 * Four rows of 58 with three gaps of 8 make 256, exactly the height of the column. A fifth would
 * not fit.
 */
const Preview = () => (
  <Window title="Holy.StarLvUpTitle" w={640} h={840} onClose="Back">
    <Panel y={204} w={584} h={320} />
    <PlaceOfHonour bind="relic" ropes={false} y={58} scale={0.56} />
    <Guest who="otto" action="idel01" holds="wand" x={-206} y={66} size={1.12} />
    <Guest who="sven" action="idel03" x={206} y={66} size={1.06} left />
    <Arrange y={-95} w={560} h={256} direction="column" fit={false} centered spacingY={8}>
      {Array.from({ length: 1 + MOST_ATTRIBUTES }, () => (
        <Changes bind="previewAtts" w={560} h={58} />
      ))}
    </Arrange>
    <StarButton name="upStarBtn" y={-310} onClick="starUp" />
  </Window>
)

/**
 * The oversized close button comes first, so it lies behind the scene. Current and new stars
 * occupy the same spot and would overlap if both were shown. Result rows step down by 66, at y
 * -196, -262 and -328, ending above the closing hint at -420.
 */
const Result = () => (
  <node>
    <Button name="close" w={2000} h={4000} pressScale={1} onClick="Back" />
    <Sprite image="res/ui/Public/texture/rays-red" sizeMode="fill" use={<FullScreen ratio={720 / 1280} />} />
    <node y={-60}>
      <Piece bind="backgroud" piece="glow" y={190} w={900} h={900} opacity={190} />
      <Piece piece="rays-white" y={190} w={860} h={860} opacity={170} use={<RotateAnim duration={24} />} />
      <Piece piece="shadow" y={-106} w={400} h={54} />
      <Part part="Museum:plinth" y={-28} w={310} h={170} />
      <Icon bind="holyIcon" y={230} w={400} h={400} />
      <Part part="Museum:brass" y={-34} w={340} h={60}>
        <LangText bind="holyName" w={300} h={34} size={26} fill={INK} />
      </Part>
      <Stars bindNode="curStar" y={570} scale={1.9} />
      <Stars bindNode="newStar" y={570} scale={1.9} />
      <node x={-246} y={-106}>
        <Piece piece="shadow" w={150} h={31} />
        <node scale={1.56}>
          <LoadNode bind="wearer" />
        </node>
      </node>
      <Guest who="walker" action="win" ahead={0.2} x={212} y={-84} size={1.24} left />
      <Guest who="otto" action="win" ahead={0.4} x={294} y={-114} size={1.3} left />
      {Array.from({ length: MOST_ATTRIBUTES }, (_, i) => (
        <Changes bind="afterAtts" y={-196 - 66 * i} w={560} h={58} />
      ))}
      <CloseTips y={-420} />
    </node>
  </node>
)

/**
 * Neither half is hidden here; which one shows is left to the view.
 */
export default (
  <HolyUpStarView>
    <node bindNode="upStarPreview">
      <Preview />
    </node>
    <node bindNode="upStarResult">
      <Result />
    </node>
  </HolyUpStarView>
)
