/*
 * Offers a list of commands with two inputs and a button to run the chosen one. Choosing a row
 * calls `onGmItemSelect`, and the button calls `onBtnExcuteGmClicked`; the inputs in between are
 * bound for the view to read.
 */
import { GmRow, GmView } from '@/ui/gm/gmView'
import { GreenButton } from '@/ui/kit/buttons'
import { Input } from '@/ui/kit/inputs'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Panel } from '@/ui/kit/panels'
import { Row } from '@/ui/kit/rows'
import { Window } from '@/ui/kit/windows'

/**
 * `GmRow` fills the one label of the row.
 */
const Command = () => (
  <Row of={GmRow} w={580} h={66}>
    <LangText name="title" bind="commandName" w={540} h={34} size={23} />
  </Row>
)

/**
 * `n` goes into the names, giving `desp1` with `edit1` and `desp2` with `edit2`; its type keeps it
 * to these two.
 */
const Parameter = ({ n, x, placeholder }: { n: 1 | 2; x: number; placeholder: string }) => (
  <node x={x} y={-292}>
    <LangText name={`desp${n}`} bind={`desp${n}`} y={50} w={280} h={28} size={20} />
    <Input name={`edit${n}`} bind={`edit${n}`} w={288} placeholder={placeholder} />
  </node>
)

export default (
  <GmView>
    <Window title="GM工具" w={660} h={940}>
      <Panel y={96} w={612} h={640} />
      <List bind="commandList" y={96} w={592} h={620} item={<Command />} onSelect="onGmItemSelect" repeat />
      <Parameter n={1} x={-154} placeholder="物品ID" />
      <Parameter n={2} x={154} placeholder="物品数量" />
      <GreenButton name="excuteBtn" langId="执 行" y={-392} w={260} h={84} onClick="onBtnExcuteGmClicked" />
    </Window>
  </GmView>
)
