/*
 * Lays out a full screen where three crates can be opened and one partner taken from them.
 * FreeRecruitView holds the page, and each crate is a BlindBox with two faces on the same spot:
 * sealed, which shows at first, and opened, which starts inactive. A tap on a crate or its button
 * sends open with the index of the box, and the claim button of an opened box sends claim with the
 * same index. Scenery and crates are in separate nodes because they grow differently.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { BlindBox } from '@/shop/freePick/blindBox'
import { FreeRecruitView } from '@/shop/freePick/freeRecruitView'
import { Guest } from '@/ui/figures/guestLayout'
import { Ribbon } from '@/ui/kit/badges'
import { BlueButton, GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { LangTitle } from '@/ui/kit/labels'
import { Bottom, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { Title } from '@/ui/kit/text'
import { Cover } from '@/ui/sight/cover'
import { FullScreen } from '@/ui/widgets/fullScreen'
import { Grow } from '@/ui/widgets/grow'
import { SwayAnim } from '@/ui/widgets/loops'

/**
 * Common start of two image paths: the background uses it as it is, the ground adds "-ground". As
 * laid out, the background ends at 354 - 486 = -132 and the ground begins at -471 + 369 = -102, so
 * they overlap by 30 and no gap shows between them.
 */
const PLACE = 'res/ui/Recruit/texture/premiere'

/**
 * Index runs from 0 to 2 and is what open and claim receive, while the node names count from 1. It
 * also sets the place: x is -234, 0 or 234, and the middle box stands 40 lower. The crate hangs
 * 122 above a node that is itself 122 down, so it sways about its foot and not its middle; the
 * durations 0.9, 1.1 and 1.3 keep the crates out of step. The double mark lies outside both faces,
 * so it doesn't depend on which one is active.
 */
const Box = ({ index }: { index: number }) => (
  <BlindBox bind="boxes" name={`box${index + 1}`} x={(index - 1) * 234} y={index === 1 ? -40 : 0}>
    <Piece piece="shadow" w={230} h={40} />
    <node bind="sealed" name="sealed">
      <Button name="crate" y={122} w={210} h={250} onClick={['open', index]}>
        <node y={-122} use={<SwayAnim swing={1.6} duration={0.9 + 0.2 * index} />}>
          <Part part="Premiere:crate" y={122} />
          <LangTitle langId="Activity.???" y={110} w={90} h={60} size={44} fill="#ffe27a" />
        </node>
      </Button>
      <BlueButton langId="Activity.openBox" y={-70} w={200} h={80} onClick={['open', index]} />
    </node>
    <node bind="opened" name="opened" active={false}>
      <Button name="partner" y={170} w={210} h={300} onClick="tellMore">
        <node y={-110} scale={1.8}>
          <LoadNode bind="figure" />
        </node>
        <Part part="Premiere:crate-front" y={-48} />
        <Ribbon bindNode="isNew" langId="Activity.newFriend" y={150} w={150} h={44} />
      </Button>
      <Piece piece="capsule" y={16} w={222} h={66}>
        <LangTitle bind="partnerName" y={12} w={206} h={30} size={21} />
        <Icon bind="jobIcon" x={-54} y={-15} w={28} h={28} />
        <LangTitle bind="job" align="left" x={-34} y={-15} w={120} h={26} size={18} />
      </Piece>
      <GreenButton
        bind="claimBtn"
        langId="Public.canClaimed"
        y={-70}
        w={200}
        h={80}
        onClick={['claim', index]}
      />
      <PieceButton name="offer" piece="info" x={92} y={330} w={52} h={52} onClick="showOffer" />
    </node>
    <Piece bindNode="double" piece="btn-red" x={-84} y={230} w={66} h={50}>
      <Title text="×2" y={3} w={56} h={34} size={28} />
    </Piece>
  </BlindBox>
)

/** The car park of the recruiting truck, after the show: three crates were left behind. */
export default (
  <FreeRecruitView>
    <node name="Page" use={[<FullScreen />, <BlockInput />]}>
      <node use={<Grow above={0.5} zoom={0.11} />}>
        <Sprite name="background" image={PLACE} sizeMode="fill" y={354} w={720} h={972} use={<Cover />} />
        <Sprite image={`${PLACE}-ground`} sizeMode="fill" y={-471} w={720} h={738} />
        <Part part="Premiere:street-lamp" x={-280} y={-22} w={160} h={300} />
        <Part part="Premiere:street-lamp" x={280} y={-22} w={160} h={300} scaleX={-1} />
        <Part part="Premiere:lamps" y={452} w={720} h={120} />
        <Guest who="barker" action="idel06" holds="horn" x={0} y={-80} size={2.1} />
      </node>
      {/* They take the whole width, so they grow no further. */}
      <node y={-330} use={<Grow above={0.5} />}>
        {[0, 1, 2].map(index => (
          <Box index={index} />
        ))}
      </node>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <LangTitle langId="Activity.freePick" align="left" x={-276} w={400} h={46} size={33} />
      </Top>
      <Top top={200} h={64}>
        <Piece piece="capsule" w={660} h={60}>
          <LangTitle bind="stage" langId="Activity.freePickGoal" y={1} w={620} h={40} size={25} />
        </Piece>
      </Top>
      <Bottom bottom={70} h={56}>
        <Piece bindNode="cardMark" piece="tag" w={440} h={52}>
          <LangTitle langId="Activity.freePickCard" w={410} h={34} size={22} edge={0} />
        </Piece>
      </Bottom>
    </node>
  </FreeRecruitView>
)
