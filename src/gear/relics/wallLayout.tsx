/*
 * Lays out the page with all relics: a scrolling list of niches, and in front of it a strip of
 * wainscot with a row of figures. The list makes its rows from Niche, whose bound names are filled
 * by RelicNiche, and takes Bare for the case that there is nothing to show. Its lower edge is at
 * 228 + 86 = 314, while the wainscot reaches from 228 to 320, so the niches vanish behind it
 * without a gap. The figures play the same idle action, each 0.37 further ahead than the one
 * before, so that they don't move in step.
 */
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { Guest } from '@/ui/figures/guestLayout'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Stars } from '@/ui/kit/stars'
import { WHITE } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { DARK } from './layout'
import { RelicNiche } from './relicNiche'

/**
 * Three of these with two gaps and the padding take 3 * 222 + 2 * 8 + 2 * 12 = 706, so a wider
 * niche soon needs fewer columns. The count tag and the owner's plate overlap: the tag spans x 37
 * to 107, the plate -97 to 109. The plate comes later in the tree and would cover the tag.
 */
const Niche = () => (
  <RelicNiche name="relic" w={222} h={238} use={<Button pressScale={0.97} />}>
    <Part bind="niche" part="Museum:niche-4" y={18} w={196} h={205} />
    <Piece piece="shadow" y={-58} w={110} h={22} />
    <Icon bind="picture" w={128} h={128} />
    <Stars bindNode="relicStars" y={-62} scale={0.62} />
    <Shape y={-97} w={218} h={36} radius={9} color={DARK}>
      <LangText bind="relicName" w={206} h={30} size={20} />
    </Shape>
    <Piece bindNode="count" piece="tag" x={72} y={94} w={70} h={34}>
      <Amount bind="num" w={60} h={26} size={21} />
    </Piece>
    <node bindNode="backImg" y={92}>
      <Shape x={6} w={206} h={48} radius={12} color={DARK}>
        <Title langId="Public.Equiped" align="left" x={-54} y={11} w={150} h={28} size={17} fill="#a8f07a" />
        <LangText bind="owner" align="left" x={-54} y={-10} w={152} h={24} size={18} fill={WHITE} />
      </Shape>
      <Icon bind="head" x={-82} y={2} w={62} h={62} />
    </node>
  </RelicNiche>
)

/**
 * Starts inactive, so that it does not flash up before the list knows whether it has relics.
 */
const Bare = () => (
  <node name="nothing" active={false}>
    <Part part="Museum:niche-4" y={60} w={294} h={308} />
    <Title text="?" y={60} h={120} size={96} opacity={150} />
    <Shape y={-124} w={480} h={54} radius={12} color={DARK}>
      <LangText langId="Holy.none" w={450} h={36} size={24} fill={WHITE} />
    </Shape>
  </node>
)

/** A class of monsters on a trip, and their teacher. */
const CLASS = [
  ['toadie', -304, 26, 1.14],
  ['gobbo', -198, 42, 1.12],
  ['jelly', -92, 24, 1.14],
  ['walker', 14, 42, 1.12],
  ['teddy', 120, 24, 1.16],
] as const

/** Wainscot that the list sinks behind. */
const DADO = 228

/** All relics, in niches of the museum's wall. */
export const Wall = () => (
  <Page
    bindNode="bagNode"
    title="Holy.Bag"
    background="Equipment/museum"
    stands="bottom"
    onBack="OnCloseClick"
  >
    <Fill top={84} bottom={DADO + 86}>
      <List
        bind="holyList"
        fill
        item={<Niche />}
        across={3}
        spacing={8}
        padding={12}
        onSelect="onHolyItemSelected"
        repeat
        empty={<Bare />}
      />
    </Fill>
    <Bottom h={0}>
      <Part part="Museum:dado" y={DADO + 46} w={720} h={92} />
      {CLASS.map(([who, x, y, size], i) => (
        <Guest who={who} action="idel03" ahead={i * 0.37} x={x} y={y} size={size} />
      ))}
      <Guest who="otto" action="idel06" holds="wand" x={268} y={30} size={1.5} left />
    </Bottom>
  </Page>
)
