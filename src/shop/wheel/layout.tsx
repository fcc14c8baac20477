/*
 * Builds the node trees for the wheel and for the row of milestones under it. The bind names fill
 * the fields of Tyre and Milestones, and repeated ones land in arrays in the order of the nodes.
 * Both classes reach their prizes by index, so the order here has to match the rows of the config.
 * Prizes, counts and marks are set later by those classes.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Sprite } from '@/engine/pictures/sprite'
import { ProgressBar } from '@/engine/widgets/progressBar'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { ItemCell } from '@/ui/kit/cells'
import { Amount, LangTitle } from '@/ui/kit/labels'
import { Part, Piece } from '@/ui/kit/pictures'
import { RotateAnim } from '@/ui/widgets/loops'
import { Milestones } from './milestones'
import { Tyre } from './tyre'

/**
 * Fifteen outer prizes and, as the last place, the hub that leads inward. Tyre divides the circle
 * by this number: 360 / 16 = 22.5 degrees a place, which puts place 15 at 22.5 * 12 = 270 degrees,
 * right at the pointer below.
 */
const PLACES = Array.from({ length: 16 })
const NUTS = Array.from({ length: 6 })

/** Where a wheel nut sits. */
const around = (i: number, radius: number) => {
  // Clockwise from the top: nut 0 stands at 90 degrees, nut 1 at 30, nut 3 at -90. The running
  // light takes the nuts in the same order.
  const angle = ((90 - i * 60) * Math.PI) / 180
  return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) }
}

/** A monster truck's wheel on a jack, and its master behind it. Counts from where the jack stands. */
export const Machine = () => (
  <node name="machine">
    <LoadNode y={582} scale={1.8} use={<Dweller bind="host" who="duke" />} />
    <Tyre bind="tyre" name="wheel" y={360} scale={0.86}>
      <Part part="Wheel:jack" y={-334} w={300} h={170} />
      <node bind="ring">
        <Sprite image="res/ui/Activity/texture/tyre" w={700} h={700} sizeMode="fill" />
        {PLACES.map((_, i) => (
          <node bind="outerPlaces">
            {i < PLACES.length - 1 ? (
              <ItemCell bind="outerItems" size={84} />
            ) : (
              <Part part="Wheel:hub" y={4} w={80} h={80} />
            )}
          </node>
        ))}
      </node>
      <Part part="Wheel:rim" w={420} h={420} />
      <Part part="Wheel:hub" w={78} h={78} />
      {NUTS.map((_, i) => (
        <node {...around(i, 122)}>
          <Piece bindNode="innerEffects" piece="glow-gold" w={150} h={150} active={false} />
          <ItemCell bind="innerItems" y={8} size={84} />
          <Piece piece="tag" y={-42} w={78} h={30}>
            <LangTitle bind="remaining" langId="Wheel.remainTime" w={70} h={26} size={19} edge={0} />
          </Piece>
        </node>
      ))}
      <Part part="Wheel:pointer" y={-346} w={80} h={132} />
    </Tyre>
  </node>
)

const BAR = 470

/**
 * The marks stand at fixed shares of the bar, whatever the config says. They agree with the fill
 * only if the goals add up alike, such as 10, 30 and 50 of 50. There are three cells, so a fourth
 * goal would find none.
 */
export const MilestoneRow = () => (
  <Milestones bind="milestones" y={-126}>
    <LangTitle bind="drawTimeLoc" langId="Wheel.drawTime" x={-254} w={158} h={34} size={24} />
    <ProgressBar bind="drawProgress" x={62} w={BAR} h={30} totalLength={BAR - 8} minLength={20} bar="@bar">
      <Piece piece="bar-back" w={BAR} h={30} />
      <Piece piece="bar-yellow" name="bar" ax={0} x={4 - BAR / 2} w={BAR - 8} h={22} />
    </ProgressBar>
    {[0.2, 0.6, 1].map((part, i) => (
      <node x={62 + BAR * (part - 0.5) - (i === 2 ? 2 : 0)}>
        <node bind="canReward" active={false}>
          <Piece piece="rays" w={150} h={150} use={<RotateAnim duration={12} />} />
          <Badge x={34} y={40} active />
        </node>
        <ItemCell bind="drawRewardGoods" y={7} size={76} />
        <Piece bindNode="alreadyRewarded" piece="check" y={10} w={58} h={50} active={false} />
        <Piece piece="tag" y={-37} w={54} h={28}>
          <Amount bind="scoreTxt" w={44} h={24} size={21} edge={0} />
        </Piece>
      </node>
    ))}
  </Milestones>
)
