/*
 * Lets the player turn packs into chips: the pack stands left of the arrow, the chips right, and
 * the counter sets how many.
 */
import { ExchangeChips } from '@/partner/growth/exchangeChips'
import { BlueButton, GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Counter } from '@/ui/kit/inputs'
import { LangText } from '@/ui/kit/labels'
import { Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { Window } from '@/ui/kit/windows'

/**
 * Each pick on the counter calls `showChips`, so the result can follow the amount; the swap itself
 * waits for the `exchange` button.
 */
export default (
  <ExchangeChips>
    <Window title="Chip.Title" w={600} h={620}>
      <LangText bind="desp" y={196} w={500} size={23} />
      <Panel y={62} w={552} h={180}>
        <ItemCell bind="pack" x={-130} size={118} named />
        <Piece piece="arrow" w={44} h={50} />
        <ItemCell bind="chips" x={130} size={118} named />
      </Panel>
      <Counter bind="count" y={-84} onPick="showChips" />
      <BlueButton name="max" text="MAX" x={-150} y={-200} w={160} h={84} onClick="onMaxClick" />
      <GreenButton
        bind="swap"
        name="exchange"
        langId="Chip.Use"
        x={90}
        y={-200}
        w={280}
        h={84}
        onClick="exchange"
      />
    </Window>
  </ExchangeChips>
)
