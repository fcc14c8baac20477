/*
 * Lays out the loading screen with its title, loading bar, version and the button for entering the
 * game, and above them a notice for trouble with the login. The notice and the enter button start
 * inactive and wait for `LoadingView` to show them. Both kinds of button come from `BigButton`,
 * which builds on the plain engine `Button` and the pictures that `piece` finds.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { HandlerName } from '@/engine/layout'
import { Shape } from '@/engine/pictures/shape'
import { Sprite } from '@/engine/pictures/sprite'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { LoadingView } from '@/net/login/loadingView'
import { LoadingBar, piece } from '@/start/loadingBarLayout'
import { TitlePicture } from '@/start/titleLayout'
import { INK } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'

interface BigButtonProps {
  name?: string
  bindNode?: string
  langId?: string
  text?: string
  x?: number
  y: number
  /**
   * Required like `h`, since the label's box and letter size are worked out from both.
   */
  w: number
  h: number
  active?: boolean
  color?: 'green' | 'blue'
  onClick: HandlerName
  children?: Children
}

/**
 * What is not taken out by name, such as `bindNode`, `active` and `onClick`, passes on to the
 * `Button`. The label keeps 20 units free on either side and 10 above and below: a button of 360
 * by 108 gets a label box of 320 by 88 and letters of size 43.2.
 */
const BigButton = ({ langId, text, children, color = 'green', ...props }: BigButtonProps) => (
  <Button {...props} use={<Sprite image={piece(`btn-${color}`)} sizeMode="fill" />}>
    <Title langId={langId} text={text} y={4} w={props.w - 40} h={props.h - 20} size={props.h * 0.4} />
    {children}
  </Button>
)

/**
 * `err_tips`, `maintenance`, `Tips1` and `message` have their texts at the same y of 50, so they
 * would cover each other if two were shown at once. The shade is far larger than the window and
 * carries `BlockInput`, which keeps touches from the screen behind it.
 */
const Notice = () => (
  <node name="Notice" bind="notice" active={false}>
    <Shape w={2000} h={4000} color={0x3b2447} strength={0.6} use={<BlockInput />} />
    <Sprite image={piece('window')} sizeMode="fill" w={620} h={460} />
    <Sprite image={piece('title')} sizeMode="fill" w={260} h={72} y={226}>
      <Title text="TIPS" size={30} y={2} fill={INK} edge={0} />
    </Sprite>
    <Text
      bindNode="err_tips"
      y={50}
      w={520}
      size={25}
      text="Respected survivor: There is an abnormal network connection or an unknown error has occurred. Please contact customer service or restart."
    />
    <node name="Maintenance" bind="maintenance">
      <Text
        name="Tips"
        bind="maintenanceText"
        y={50}
        w={520}
        size={25}
        text="The workshop is closed for repairs. We are hammering as fast as we can!"
      />
      <Text name="Time" y={-60} size={22} text="Please come back in a little while." />
    </node>
    <Text
      bindNode="Tips1"
      y={50}
      w={520}
      size={25}
      text="Respected survivor: Login has been restricted in this area."
    />
    <Text name="Message" bind="message" y={50} w={520} size={25} />
    <BigButton name="kefu" color="blue" text="Help" x={-140} y={-150} w={220} h={76} onClick="onClick_kefu" />
    <BigButton name="Sure" text="Restart" x={140} y={-150} w={220} h={76} onClick="onClick_OK" />
  </node>
)

/**
 * `Notice` stands last so that it lies over everything else, the enter button included.
 */
export default (
  <LoadingView name="Loading" use={<Stretch />}>
    <TitlePicture />
    <Sprite bind="title" image="resources/ui/Loading/texture/title" y={400} />
    <LoadingBar />
    <BigButton
      bindNode="btnEnterGame"
      langId="Login.btnEnterGame.Title"
      y={-430}
      w={360}
      h={108}
      active={false}
      onClick="onClickEnter"
    />
    <Title bind="version" y={-600} size={18} edge={3} />
    <LoadNode bind="curtain" />
    <Notice />
  </LoadingView>
)
