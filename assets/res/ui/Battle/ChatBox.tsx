/*
 * Lays out the chat as a scene on a roof: two message lists behind a tab bar, and an input row
 * with a box of faces. The tabs report to ChatView through onToggleIconChecked, and both lists
 * occupy the same area. Every message row contains a speaker for one's own words and one for those
 * of others, and ChatRow fills them through shared binding names. The strip at the lower edge and
 * the end of the lists depend on the same height, ROOF.
 */
import { LoadNode } from '@/core/res/loadNode'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ChatRow } from '@/social/chat/chatRow'
import { ChatView } from '@/social/chat/chatView'
import { FaceKey } from '@/social/chat/faceKey'
import { Dweller } from '@/ui/figures/dweller'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Input } from '@/ui/kit/inputs'
import { List } from '@/ui/kit/lists'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Part, Picture } from '@/ui/kit/pictures'
import { INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'

/**
 * Numbers of the pictures Cans:can0 to Cans:can3, so each number added needs a picture of that
 * name.
 */
const CANS = [0, 1, 2, 3]
/** Display width of the box; the words in it may be 50 wide without their blanks. */
const LONGEST = 80
/**
 * Height of the lower strip and at the same time the lower bound of the lists. Sharing it makes
 * the messages end where the roof begins.
 */
const ROOF = 220

/**
 * The first entry starts chosen: !i is true for index 0 alone and sets both the check and the "on"
 * picture. The positions (i - 0.5) * 268 give -134 and 134, which centres exactly two tabs. The
 * page holds two Channels to match, so a third tab needs changes there as well.
 */
const TABS = [
  { name: 'world', langId: 'Chat.crosssever', icon: 'atlas-Cans:globe' },
  { name: 'guild', langId: 'Chat.guild', icon: 'atlas-Icons:feature_guild' },
]

/** Tabs that are cans on their side. */
const Tins = () => (
  <ToggleGroup bind="channels" x={46} w={520} h={78} onChoose="onToggleIconChecked">
    {TABS.map(({ name, langId, icon }, i) => (
      <Toggle name={name} x={(i - 0.5) * 268} w={258} h={78} checkMark="@on" background="@off" isChecked={!i}>
        <Part part="Cans:tin-on" name="on" w={258} h={78} active={!i} />
        <Part part="Cans:tin-off" name="off" w={258} h={78} active={!!i} />
        <Picture icon={icon} x={-66} w={42} h={42} />
        <Title name="title" langId={langId} x={22} y={1} w={128} h={38} size={27} />
      </Toggle>
    ))}
  </ToggleGroup>
)

/** Somebody in a can, and what comes out of it. Yours is gold and stands on the right. */
const Speaker = ({ isOwn }: { isOwn: boolean }) => (
  <node bind={isOwn ? 'Self' : 'Others'}>
    <Button name="head" x={isOwn ? 292 : -292} y={-4} w={116} h={124} onClick="openProfile">
      <Part part="Cans:back" y={-10} w={104} h={36} />
      <Icon bind="heads" y={29} w={94} h={94} scaleX={isOwn ? -1 : 1} />
      {isOwn ? (
        <Part part="Cans:can-own" y={-32} w={104} h={75} />
      ) : (
        CANS.map(can => <Part bindNode="cans" part={`Cans:can${can}`} y={-32} w={104} h={75} />)
      )}
    </Button>
    <Part bindNode="bubbles" part={isOwn ? 'Cans:talk-own' : 'Cans:talk'} w={400} h={90}>
      <Text bind="names" align="left" w={190} h={26} size={19} fill={isOwn ? '#8a4a10' : '#1f63ac'} />
      <Text bind="times" align="right" w={100} h={24} size={17} fill="#7d5b6c" />
      <Text bind="words" align="left" ay={1} size={23} lineHeight={29} fill={INK} />
    </Part>
  </node>
)

/**
 * Both speakers use the binding names heads, bubbles, names, times and words, the own one first.
 * Swapping the two lines would swap the order in which those nodes are met. The four cans of the
 * others lie on the same spot, while the own speaker has a single gold one.
 */
const Message = () => (
  <ChatRow w={720} h={136}>
    <Speaker isOwn />
    <Speaker isOwn={false} />
  </ChatRow>
)

/**
 * keepsEnd suits a chat, where the newest words are at the end, and entrance is off, so rows
 * appear without an animation.
 */
const Channel = () => (
  <Fill top={104} bottom={ROOF}>
    <List bind="lists" fill spacing={0} padding={8} item={<Message />} entrance={false} keepsEnd />
  </Fill>
)

/**
 * The large button catches touches outside the panel and closes the box; pressScale 1 and
 * disabledAudio keep it from being noticed as a button. It has to come before the panel, or it
 * would take the touches meant for the faces. The box starts inactive.
 */
const Faces = () => (
  <node bind="faceBox" active={false}>
    <Button name="outside" y={700} w={720} h={1800} pressScale={1} disabledAudio onClick="CloseFaceBox" />
    <Panel y={216} w={640} h={230}>
      <List
        bind="faces"
        w={610}
        h={206}
        across={0}
        spacing={6}
        item={
          <FaceKey w={70} h={62} use={<Button onClick="addFace" />}>
            <Text bind="face" size={40} />
          </FaceKey>
        }
      />
    </Panel>
  </node>
)

/**
 * The string's margins of 60 and 644 leave 16 on a width of 720, which matches its w. The gutter
 * comes after the channels and reaches from 84 to 124, while the lists start at 104, so rows slide
 * under it for the last 20. In the lower strip Faces stands before the input, the face button and
 * the send button. These therefore stay on top and can be touched while the box is open.
 */
export default (
  <ChatView>
    <Page background="Chat/roof" stands="top">
      <Part
        part="Cans:string"
        w={16}
        h={600}
        use={<Stretch left={60} right={644} top={100} bottom={180} />}
      />
      <Bottom h={ROOF}>
        <Part part="Cans:ridge" y={-4} w={728} h={228} />
        <Part part="Cans:lead" x={-318} y={78} w={90} h={190} />
      </Bottom>
      <Channel />
      <Channel />
      <Top top={44} h={60}>
        <Part part="Cans:bird" x={326} y={7} w={54} h={54} />
      </Top>
      <Top top={84} h={40}>
        <Part part="Cans:gutter" w={760} h={40} />
      </Top>
      <Top top={2} h={86}>
        <PieceButton name="back" piece="back" x={-316} y={5} w={60} h={60} onClick="OnHideCicked" />
        <Tins />
      </Top>
      <Bottom h={ROOF}>
        <LoadNode x={-262} y={-92} scale={1.5} use={<Dweller who="hugo" />} />
        <Part part="Cans:receiver" x={-296} y={18} w={82} h={74} />
        <Faces />
        <Input
          bind="words"
          placeholder="Chat.Tips"
          maxLength={LONGEST}
          x={-31}
          y={-18}
          w={262}
          h={80}
          onChange="onChatTextChange"
        />
        <PieceButton name="faces" piece="pad" x={143} y={-18} w={66} h={66} onClick="ShowFaceBox">
          <Part part="Cans:face" w={50} h={50} />
        </PieceButton>
        <GreenButton
          bind="send"
          langId="Chat.send"
          x={270}
          y={-18}
          w={156}
          h={96}
          size={37}
          onClick="onSendClicked"
        />
      </Bottom>
    </Page>
  </ChatView>
)
