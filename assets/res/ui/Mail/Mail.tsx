/*
 * Lays out the mailbox: a list of letters on a long tongue, a counter with buttons for all mail at
 * once, and the opened letter on top. A tap on a row calls openMail, and OpenLetter then shows the
 * subject, the words and the presents, with its own handlers to claim, delete or close. Beneath
 * its paper lies a screen-wide button that closes it. The paper blocks input itself, as otherwise
 * a tap on the text would reach that button and shut the letter.
 */
import { LoadNode } from '@/core/res/loadNode'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { MailRow } from '@/social/mail/mailRow'
import { MailView } from '@/social/mail/mailView'
import { OpenLetter } from '@/social/mail/openLetter'
import { Dweller } from '@/ui/figures/dweller'
import { GreenButton, PieceButton, RedButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Part, Piece } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { Entrance } from '@/ui/widgets/entrance'
import { BreatheAnim, FloatAnim } from '@/ui/widgets/loops'

/**
 * Places for presents in a row of the list. Cells of 68 stand 74 apart from -240, so the fifth is
 * centred on 56 and ends at 90, just before the postmark at 94; a sixth would run over it. The
 * scribble lies in the same band, from -273 to 73, so a row has room for only one of the two. The
 * same goes for the unread seal and the word that replaces it.
 */
const PRESENTS = [0, 1, 2, 3, 4]
/**
 * Lower end of the list. The counter's picture reaches up to 110 - 4 + 114 = 220 and is drawn
 * later, so the last 30 of the list pass behind it and the letters seem to slide under the
 * counter. The tongue ends lower still, at 150, which keeps its edge hidden.
 */
const COUNTER = 190

/** Airmail while it is new, grey paper when it was read. */
const Letter = () => (
  <MailRow w={620} h={160} use={<Button onClick="openMail" pressScale={0.98} />}>
    <Part part="Post:letter-new" bind="paper" />
    <Part part="Post:postmark" x={150} y={-3} w={112} h={60} />
    <Part part="Post:stamp0" bind="stamp" x={238} y={18} w={76} h={89} />
    <LangText bind="subject" align="left" x={-274} y={40} w={410} h={34} size={26} fill={INK} />
    <LangText bind="days" langId="Mail.remainDay" align="right" x={196} y={-42} w={116} h={26} size={18} />
    <Part part="Post:scribble" bindNode="scribble" x={-100} y={-16} w={346} h={48} />
    {PRESENTS.map(i => (
      <ItemCell bind="goods" x={-240 + i * 74} y={-18} size={68} />
    ))}
    <Part part="Post:seal" bindNode="unread" x={242} y={-42} w={72} h={72}>
      <Title langId="Mail.notRead" y={2} w={62} h={28} size={21} />
    </Part>
    <Text langId="Mail.alreadyRead" bindNode="read" x={238} y={-46} w={80} h={28} size={20} />
  </MailRow>
)

/** What somebody wrote, and when. */
const Words = ({ bind }: { bind: string }) => (
  <node bind={bind}>
    <LangText
      bind="words"
      align="left"
      ay={1}
      x={-272}
      y={184}
      w={544}
      size={25}
      lineHeight={36}
      fill={INK}
    />
    <LangText
      bind="times"
      langId="Mail.ReceiveTime"
      align="right"
      x={272}
      y={-196}
      w={320}
      h={26}
      size={18}
    />
  </node>
)

/** The same paper, large, over the tongue. */
const Opened = () => (
  <OpenLetter bind="detailsNode" w={720} h={1280} active={false} use={[<Stretch />, <BlockInput />]}>
    <Button name="outside" pressScale={1} disabledAudio onClick="close" use={<Stretch />} />
    <node name="paper" y={-40} use={<Entrance way="up" />}>
      <Part part="Post:paper" w={640} h={660} use={<BlockInput />} />
      <LangTitle bind="subject" align="left" x={-272} y={262} w={470} h={44} size={33} fill={INK} edge={0} />
      <LangText bind="sender" langId="Mail.Sender" align="left" x={-272} y={222} w={300} h={28} size={20} />
      <LangText
        bind="remainDay"
        langId="Mail.remainDay"
        align="right"
        x={272}
        y={222}
        w={220}
        h={28}
        size={20}
      />
      <Words bind="onlyWords" />
      <Words bind="detailsAttachment" />
      <LangText bindNode="envelope" langId="Mail.Fujian" y={8} w={400} h={28} size={20} />
      <List bind="presents" y={-98} w={560} h={180} item={<ItemCell size={84} />} across={0} centered />
      <GreenButton
        bindNode="btnReward"
        name="btnReward"
        langId="Mail.GetReward"
        y={-264}
        w={300}
        h={92}
        onClick="claim"
      />
      <RedButton
        bindNode="btnDelete"
        name="btnDelete"
        langId="Mail.Delete"
        y={-264}
        w={300}
        h={92}
        onClick="delete"
      />
      <PieceButton name="closeLetter" piece="close" x={298} y={294} onClick="close" />
    </node>
  </OpenLetter>
)

/**
 * Depth follows the order here: throat, tongue, letters, then the face, whose strip spans 30 to
 * 340 and so overlaps the list's start at 308. Opened comes last to cover all of it, and starts
 * inactive. In it the claim and delete buttons have the same place, so no more than one may be
 * active. The two Words blocks share a layout too: their text starts at 184 with lines of 36, so
 * four lines end at 40, above the heading of the presents, and a fifth would run into it.
 */
export default (
  <MailView>
    <Page background="Mail/post" stands="top">
      <Top top={270} h={100}>
        <Part part="Post:throat" w={660} h={130} />
      </Top>
      <Part
        part="Post:tongue"
        w={660}
        h={600}
        use={<Stretch left={30} right={30} top={288} bottom={150} />}
      />
      <Fill top={308} bottom={COUNTER} side={50}>
        <List bind="mailList" fill spacing={6} padding={14} item={<Letter />} entrance={false} />
        <Text bindNode="noMail" langId="Mail.empty" w={480} size={26} fill="#8a2f48" />
      </Fill>
      <Top top={30} h={310}>
        <node bind="face">
          <Part part="Post:face" use={<BreatheAnim duration={1.8} swell={0.012} />} />
        </node>
      </Top>
      <Top top={304} h={56}>
        <Part part="Post:drop" x={322} use={<FloatAnim duration={1.3} height={-8} />} />
      </Top>
      <Top h={80}>
        <PieceButton name="back" piece="back" x={-316} w={60} h={60} onClick="Back" />
        <LangTitle langId="Mail.title" align="left" x={-276} w={150} h={46} size={33} />
      </Top>
      <Bottom h={220}>
        <Part part="Post:counter" y={-4} w={728} h={228} />
        <LoadNode x={-270} y={-84} scale={1.4} use={<Dweller who="pip" />} />
        <Part part="Post:parcel" x={-240} y={-34} w={92} h={92} />
        <Piece piece="tag" x={92} y={70} w={500} h={56}>
          <LangText bind="mailDesp" langId="Mail.Desp" y={12} w={484} h={24} size={18} fill="#ffffff" />
          <LangText langId="Mail.ExistWarning" y={-12} w={484} h={24} size={18} fill="#ffffff" />
        </Piece>
        <PieceButton
          name="deleteAll"
          piece="btn-steel"
          x={-90}
          y={-28}
          w={150}
          h={96}
          onClick="OnOneKeyDeleteAllReadMail"
        >
          <Part part="Post:bin" y={18} w={54} h={54} />
          <Title langId="Mail.DeleteAllRead" y={-22} w={132} h={28} size={21} />
        </PieceButton>
        <GreenButton
          bind="claimAll"
          langId="Mail.oneKeyRewardAll"
          x={168}
          y={-28}
          w={336}
          h={106}
          size={40}
          onClick="onOneKeyGetAllMailReward"
        />
      </Bottom>
      <Opened />
    </Page>
  </MailView>
)
