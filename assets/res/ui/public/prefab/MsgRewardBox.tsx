/*
 * Layout of a message box with a text, a row of named items and a single button. The button
 * carries several labels, for a price, for a free turn and for a plain confirmation, and whichever
 * of them applies, a click calls `onOKBtnClicked`.
 */
import { GreenButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Icon } from '@/ui/kit/icons'
import { Amount, LangText, LangTitle } from '@/ui/kit/labels'
import { ListPanel } from '@/ui/kit/lists'
import { ColumnWindow } from '@/ui/kit/windows'
import { MsgBoxRewardView } from '@/ui/reward/msgBoxRewardView'

/**
 * Within `consume`, the nodes `cost` and `free` both stand at y -15, and `common` covers the
 * middle of the same button. They are alternatives that would overlap if shown together.
 */
export default (
  <MsgBoxRewardView>
    <ColumnWindow title="Public.MsgTitle" bindTitle="msgTitle" spacing={22}>
      <LangText bind="msgContent" w={520} size={24} />
      <ListPanel
        w={552}
        h={184}
        bind="rewardList"
        item={<ItemCell named />}
        horizontal
        spacing={26}
        centered
      />
      <GreenButton bindNode="OkBtn" w={300} h={96} onClick="onOKBtnClicked">
        <node name="consume">
          <LangTitle name="Label" y={20} w={260} h={34} size={27} />
          <node name="cost" y={-15}>
            <Icon name="itemSprite" x={-42} w={38} h={38} />
            <Amount name="money" align="left" x={-14} w={120} h={30} size={24} />
          </node>
          <LangTitle
            name="free"
            langId="Public.CanFreeRecruit"
            y={-15}
            w={200}
            h={30}
            size={24}
            fill="#ffe45a"
          />
        </node>
        <LangTitle name="common" langId="public.Confirm" y={4} w={260} h={50} size={30} />
      </GreenButton>
    </ColumnWindow>
  </MsgBoxRewardView>
)
