import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { LangTitle } from '@/ui/kit/labels'
import { Glass } from '@/ui/kit/panels'
import { Picture } from '@/ui/kit/pictures'
import { RedDotConfig } from '@/ui/redDotConfig'
import { alphaAnim as AlphaAnim } from '@/ui/widgets/loops'
import { ChestScore } from './chestScore'
import { Chest } from './layout'

/** Each point that flies has its own picture and sparkle. */
const TEN = Array.from({ length: 10 })

export const Score = () => (
  <ChestScore bind="score" w={692} h={116}>
    <Glass w={692} h={116} />
    <node name="counter" x={-290} y={-2}>
      <Picture icon="atlas-Icons:star" w={78} h={78} />
      <node bind="scoreBtn">
        {TEN.map(() => (
          <LoadNode scale={0.9} />
        ))}
      </node>
    </node>
    <LangTitle bind="distance" langId="Chest.ScoreDistance" x={-38} y={26} w={400} h={34} size={23} />
    <Shape
      bindNode="animback"
      x={-38}
      y={-20}
      w={420}
      h={52}
      radius={26}
      color={0xffe26a}
      active={false}
      use={<AlphaAnim duration3={0} alphaMin={90} />}
    />
    <Bar
      bind="progress"
      bindText="points"
      langId="Chest.ScoreProgress"
      color="yellow"
      x={-38}
      y={-20}
      w={404}
      h={38}
    />
    <PieceButton piece="btn-yellow" name="claim" bind="claimBtn" x={258} w={152} h={104} onClick="claim">
      <Chest size={1.1} y={-12} />
      <LangTitle bind="claimLabel" y={-30} w={132} h={28} size={23} />
      <Badge path={RedDotConfig.ChestScoreBtn()} />
    </PieceButton>
    {TEN.map(() => (
      <Picture bindNode="flyers" icon="atlas-Icons:star" w={90} h={90} active={false} />
    ))}
  </ChestScore>
)
