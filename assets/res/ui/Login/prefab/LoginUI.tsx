/*
 * Lays out the login screen: a title picture with three panels that share one place at the bottom,
 * for logging in, entering an account and starting the game. Each panel starts inactive, so
 * LoginView has to switch on the one that is due. The agreement stays below them throughout, and
 * the server list and the protocol open above the page.
 */
import { LocalizationLable } from '@/core/localizationLable'
import type { Children } from '@/engine/jsx-runtime'
import type { NodeProps } from '@/engine/layout'
import { RichText } from '@/engine/pictures/richText'
import { Sprite } from '@/engine/pictures/sprite'
import { Toggle } from '@/engine/widgets/toggle'
import { Protocol } from '@/player/settings/protocolLayout'
import { LoginView } from '@/start/login/loginView'
import { TitlePicture } from '@/start/titleLayout'
import { GreenButton, PieceButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { Input } from '@/ui/kit/inputs'
import { Bottom, Top } from '@/ui/kit/pages'
import { Glass } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { INK, TEXT_FONT } from '@/ui/kit/style'
import { Text, Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { ServerLists } from '@/ui/login/serverLayout'
import { FullScreen } from '@/ui/widgets/fullScreen'

/** One of the panels that take turns on the grass. */
const Turn = (props: NodeProps & { children: Children }) => (
  <Bottom h={280} bottom={84} active={false} {...props} />
)

/**
 * The button reports only the tap; the typed account has to be read from login_user_input.
 */
const Account = () => (
  <Turn bindNode="inputLoginWindow">
    <Piece piece="window" w={560} h={254}>
      <Title langId="Login.account" y={88} w={480} h={44} size={29} fill={INK} edge={0} />
      <Input name="account" bind="login_user_input" y={28} w={500} />
      <GreenButton
        name="tourist"
        langId="Login.login"
        y={-64}
        w={280}
        h={84}
        onClick="TouristButton_onClick"
      />
    </Piece>
  </Turn>
)

/**
 * The whole row is the button that opens the server list, and the word for changing is merely its
 * label. The view fills in the state icon and the name of the current server.
 */
const Start = () => (
  <Turn bindNode="startGameWindow">
    <PieceButton name="servers" piece="row" y={92} w={400} h={78} onClick="onClick_OpenServers">
      <Icon bind="currentServerStateIcon" x={-162} w={36} h={36} />
      <Title bind="currentServerName" align="left" x={-132} w={210} h={40} size={26} fill={INK} edge={0} />
      <Text langId="Login.change" align="right" x={178} w={92} h={32} size={20} />
    </PieceButton>
    <GreenButton
      name="enter"
      langId="Login.btnEnterGame.Title"
      y={-30}
      w={360}
      h={108}
      size={40}
      onClick="enterGame_onClick"
    />
  </Turn>
)

/**
 * It ends at 16 + 60 = 76, just under the panels, which begin at 84. The empty box isn't named as
 * the toggle's background, so it stays visible behind the check mark. A tap on a link within the
 * text calls showProtocol and is separate from the toggle.
 */
const Agreement = () => (
  <Bottom h={60} bottom={16}>
    <Glass name="Layout" w={520} h={60}>
      <Toggle name="Toggle" bind="agreement" x={-226} w={52} h={52} checkMark="@on" onToggle="onAgree">
        <Piece piece="check-off" w={46} h={46} />
        <Piece piece="check-on" name="on" w={46} h={46} />
      </Toggle>
      <RichText
        x={22}
        family={TEXT_FONT}
        size={24}
        maxWidth={430}
        onLink="showProtocol"
        use={<LocalizationLable langId="Login.agreement" />}
      />
    </Glass>
  </Bottom>
)

/**
 * The server window and the protocol come after the page node, so they are drawn over everything
 * on it.
 */
export default (
  <LoginView>
    <node name="Page" use={<FullScreen />}>
      <TitlePicture />
      <Top top={40} h={400}>
        <Sprite name="title" image="resources/ui/Loading/texture/title" />
      </Top>
      <Turn bindNode="LoginWindow">
        <GreenButton name="login" langId="Login.login" w={360} h={108} size={40} onClick="onClick_Login" />
      </Turn>
      <Account />
      <Start />
      <Agreement />
    </node>
    <node bind="selectServerWindow" active={false}>
      <Window title="SelectServer.title" onClose="onClick_CloseServers" w={680} h={480}>
        <ServerLists />
      </Window>
    </node>
    <Protocol />
  </LoginView>
)
