/*
 * Lets the player pick a new head picture: the card above shows the name, a head and its status
 * line, and the list below offers the choices. A tap in the list goes to `onHeadSelected`, while
 * the change is asked for only by the confirm button. Cancel and the window's close button both
 * call `Back`.
 */
import { ChangeHeadIconView, HeadChoice } from '@/player/profile/changeHeadIconView'
import { Badge } from '@/ui/kit/badges'
import { GreenButton, SteelButton } from '@/ui/kit/buttons'
import { Icon } from '@/ui/kit/icons'
import { LangText } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { Card, Panel } from '@/ui/kit/panels'
import { Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { ItemSelectedMode } from '@/ui/widgets/listItem'

/**
 * One cell of the list, with the 88 wide head inside its 106 wide frame. The child named
 * `selected` is the highlight that `selectedFlag` refers to, so the two names must change
 * together; it starts inactive so that a fresh cell looks unpicked.
 */
const Choice = () => (
  <HeadChoice w={106} h={106} selectedMode={ItemSelectedMode.TOGGLE} selectedFlag="@selected">
    <Icon bind="bottomFrame" w={106} h={106} />
    <Icon name="head_chushi" bind="head" w={88} h={88} />
    <Piece piece="cell-on" name="selected" w={120} h={120} active={false} />
    <Badge bindNode="reddot" x={44} y={44} />
  </HeadChoice>
)

/**
 * `Choice` is passed as the list's item template, so its binds belong to each `HeadChoice` cell
 * and not to this view.
 */
export default (
  <ChangeHeadIconView>
    <Window title="Public.ChangeHead" onClose="Back" w={660} h={900}>
      <Card y={306} w={612} h={176}>
        <Piece piece="cell-blue" x={-216} w={144} h={144} />
        <Icon bind="myHead" x={-216} w={122} h={122} />
        <Title bind="nameLabel" align="left" x={-122} y={28} w={400} h={42} size={33} />
        <LangText
          bind="unlockLabel"
          langId="Public.Equiped"
          align="left"
          x={-122}
          y={-22}
          w={400}
          h={32}
          size={23}
          fill={QUIET}
        />
      </Card>
      <Panel y={-36} w={612} h={480}>
        <List
          bind="headList"
          w={596}
          h={464}
          item={<Choice />}
          across={5}
          spacing={12}
          padding={12}
          onSelect="onHeadSelected"
        />
      </Panel>
      <SteelButton name="cancel" langId="public.Cancel" x={-146} y={-350} w={260} h={88} onClick="Back" />
      <GreenButton
        name="confirm"
        langId="public.Confirm"
        x={146}
        y={-350}
        w={260}
        h={88}
        onClick="onChangeBtnConfirm"
      />
    </Window>
  </ChangeHeadIconView>
)
