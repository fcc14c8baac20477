/*
 * Draws the score rewards as a long ruler, one ScoreRung for each entry of the list, with the
 * mark, its state and up to three rewards on a card beside it.
 */
import { Mask } from '@/engine/pictures/mask'
import { Shape } from '@/engine/pictures/shape'
import { Stretch } from '@/engine/widgets/stretch'
import { HandBookScoreView, ScoreRung } from '@/gear/handBook/handBookScoreView'
import { ItemCell } from '@/ui/kit/cells'
import { Amount, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Fill, Page } from '@/ui/kit/pages'
import { Card } from '@/ui/kit/panels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'

/**
 * Height of a rung, and also of its piece of ruler and trunk. With the list's spacing of 0 the
 * pieces join into one unbroken ruler, while the cards, 14 lower, keep a gap.
 */
const H = 140
/**
 * Common axis of ruler, trunk and cursor. The trunk's mask and picture are both anchored at the
 * rung's lower edge, so a change of the mask's height moves only the upper end: at 70 the lower
 * half of the trunk shows, unshifted.
 */
const RULER = -274

/** From below the worm climbs to the mark at the upper edge. */
const Rung = () => (
  <ScoreRung name="rung" w={680} h={H}>
    <Part part="Album:rule" x={RULER} w={84} h={H} />
    <node bindNode="trunk" ay={0} x={RULER} y={-H / 2} w={84} h={H} use={<Mask />}>
      <Part part="Album:trunk" ay={0} w={84} h={H} />
    </node>
    <Card x={62} w={534} h={H - 14}>
      <Picture icon="atlas-Album:apple" x={-226} y={22} w={48} h={48} />
      <Amount bind="mark" align="left" x={-196} y={22} w={110} h={36} size={30} />
      <LangText bind="state" x={-176} y={-26} w={170} h={30} size={21} />
      {[0, 1, 2].map(place => (
        <ItemCell bind="rewards" x={-20 + place * 108} y={2} size={96} />
      ))}
      <Shape bindNode="bkimgDark" w={532} h={H - 24} radius={14} color={0x2a1636} strength={0.16} />
    </Card>
    <node bindNode="cursor" x={RULER}>
      <Part part="Album:head" y={4} w={82} h={91} />
      <Piece piece="tag" y={-38} w={80} h={30}>
        <Amount bind="total" w={70} h={24} size={20} />
      </Piece>
    </node>
  </ScoreRung>
)

/**
 * The album's size of 1 by 1 is nominal, as Stretch fits it to the space around it.
 */
export default (
  <HandBookScoreView>
    <Page title="HandBook.Ruler" background="HandBook/desk" stands="top">
      <Fill top={96} bottom={10} side={8}>
        <Part part="Album:album" w={1} h={1} use={<Stretch />} />
      </Fill>
      <Fill top={116} bottom={32} side={20}>
        <List bind="scoreList" fill item={<Rung />} spacing={0} padding={30} entrance={false} />
      </Fill>
    </Page>
  </HandBookScoreView>
)
