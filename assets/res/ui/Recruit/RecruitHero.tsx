/*
 * Presents a newly won partner on a podium with rays, confetti, name plate and attributes. The
 * parts come in one after another through the delays of their Entrance: ribbon at 0.1, name at
 * 0.55, the attribute cards from 0.75 and the confirm button at 0.9. White artwork is bound as
 * "tinted" in several places, background included, so a single colour can be given to all of it.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Shape } from '@/engine/pictures/shape'
import { Button } from '@/engine/widgets/button'
import { NewPartnerView } from '@/partner/newPartner/newPartnerView'
import { GreenButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { Lesson } from '@/ui/kit/lesson'
import { Page, Top } from '@/ui/kit/pages'
import { Card } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { PLATE, QUIET } from '@/ui/kit/style'
import { Confetti } from '@/ui/widgets/confetti'
import { Entrance } from '@/ui/widgets/entrance'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * The height at which the figure stands. The podium is centred 20 below it and the landing effect
 * 20 above, so moving this keeps the three together.
 */
const FLOOR = -30

/** The four attributes as the view fills them: node, name, picture. */
const VALUES = [
  ['attackNode', 'pView.Attack', 'g_xioatubiao_gongji'],
  ['defendNode', 'pView.Defence', 'g_xioatubiao_fangyu'],
  ['hpNode', 'pView.Hp', 'g_xioatubiao_shenming'],
  ['speedNode', 'pView.Speed', 'g_xioatubiao_sudu'],
]

/**
 * Cards are 154 wide and 162 apart, which centres four of them at -243, -81, 81 and 243 with gaps
 * of 8. Each starts 0.07 after the one before, the last at 0.96. The four numbers share the bind
 * name "values", so the order of VALUES decides which attribute gets which number.
 */
const Values = () => (
  <node name="values" y={-326}>
    {VALUES.map(([name, langId, icon], i) => (
      <Card
        name={name}
        x={-243 + 162 * i}
        w={154}
        h={110}
        use={<Entrance way="up" delay={0.75 + i * 0.07} />}
      >
        <Icon icon={`atlas-Icons:${icon}`} y={46} w={54} h={54} />
        <LangText name="type" langId={langId} y={6} w={136} h={26} size={20} fill={QUIET} />
        <Amount name="num" bind="values" y={-24} w={136} h={36} size={30} />
      </Card>
    ))}
  </node>
)

/**
 * The first button is 4000 high, enough to catch taps above and below the layout on tall screens,
 * and runs the same Close as the confirm button. It lies behind everything else, and pressScale 1
 * keeps it from shrinking when pressed. Scaling by 2.8 happens on the node around roleLoad, not on
 * the loader itself. The empty node with the Lesson marks a spot by the confirm button and waits
 * 3, longer than the entrances' delays.
 */
export default (
  <NewPartnerView>
    <Page background="rays-white" bindBackground="tinted">
      <Button name="anywhere" w={720} h={4000} pressScale={1} disabledAudio onClick="Close" />
      <Piece piece="rays-white" y={170} w={1300} h={1300} opacity={90} use={<RotateAnim duration={30} />} />
      <Piece name="qualityLight" bind="tinted" piece="glow" y={150} w={760} h={760} />
      <Top h={120}>
        <Piece name="chuanlian" bind="tinted" piece="garland" w={720} h={120} />
      </Top>
      <Confetti />
      <node name="piaodai" y={490} use={<Entrance delay={0.1} />}>
        <Piece bind="tinted" piece="ribbon-white" w={250} h={52} scale={2} />
        <LangTitle langId="NewPartner.title" y={8} w={330} h={56} size={42} />
      </node>
      <Piece piece="podium" y={FLOOR - 20} w={400} h={128} />
      <LoadNode bind="landing" y={FLOOR + 20} scale={3} />
      <node name="figure" y={FLOOR} scale={2.8}>
        <LoadNode bind="roleLoad" />
      </node>
      <node name="who" y={-176} use={<Entrance delay={0.55} />}>
        <Shape w={520} h={124} radius={18} color={PLATE} strength={0.9} />
        <LangTitle bind="grade" y={33} w={300} h={34} size={24} />
        <LangTitle bind="partnerName" y={-14} w={360} h={60} size={46} />
        <Icon name="jobIcon" bindNode="jobIcon" x={-218} w={72} h={72} />
      </node>
      <Values />
      <node name="go" y={-502} use={<Entrance delay={0.9} />}>
        <GreenButton name="confirm" langId="public.Confirm" w={360} h={92} size={34} onClick="Close" />
        <node x={131} y={-58} use={<Lesson tag="recruithero_close_01" show="all" delay={3} />} />
      </node>
    </Page>
  </NewPartnerView>
)
