import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { PieceButton } from '@/ui/kit/buttons'
import { LangTitle } from '@/ui/kit/labels'
import { Part, Picture } from '@/ui/kit/pictures'
import { RedDotConfig } from '@/ui/redDotConfig'
import { AlphaAnim } from '@/ui/widgets/loops'
import { ChestScore } from './chestScore'
import { Chest } from './layout'

/** Each point that flies has its own picture and sparkle. */
const TEN = Array.from({ length: 10 })

/** A plane pulls the points along; a full banner drops a chest. */
export const Score = () => (
  <ChestScore bind="score" w={720} h={116}>
    <Part part="Drop:post-plane" x={-258} y={18} />
    <node name="counter" x={-236} y={0}>
      <node bind="scoreBtn">
        {TEN.map(() => (
          <LoadNode scale={0.9} />
        ))}
      </node>
    </node>
    <Part part="Drop:post-banner" x={26} y={2} w={376} h={104} />
    <LangTitle
      bind="distance"
      langId="Chest.ScoreDistance"
      x={30}
      y={20}
      w={336}
      h={30}
      size={21}
      fill="#5b3a52"
      edge={0}
    />
    <Shape
      bindNode="animback"
      x={30}
      y={-14}
      w={344}
      h={48}
      radius={24}
      color={0xffe26a}
      active={false}
      use={<AlphaAnim duration3={0} alphaMin={90} />}
    />
    <Bar
      bind="progress"
      bindText="points"
      langId="Chest.ScoreProgress"
      color="yellow"
      x={30}
      y={-14}
      w={328}
      h={36}
    />
    <PieceButton piece="btn-yellow" name="claim" bind="claimBtn" x={278} w={140} h={112} onClick="claim">
      <Chest size={1.05} y={-10} />
      <LangTitle bind="claimLabel" y={-32} w={122} h={28} size={22} />
      <Badge path={RedDotConfig.ChestScoreBtn()} />
    </PieceButton>
    {TEN.map(() => (
      <Picture bindNode="flyers" icon="atlas-Icons:star" w={90} h={90} active={false} />
    ))}
  </ChestScore>
)
