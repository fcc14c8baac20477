import { ActivityDataModel } from '@/activity/activityDataModel'
import { surroundings } from '@/battle/surroundings'
import { app } from '@/core/app'
import { BaseProcedure } from '@/core/procedure'
import { MsgID_ZeroUpdate, MsgId_Recheck } from '@/net/messages'
import { NetNode } from '@/net/netNode'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { CS_MainLineInfo, CS_OfflineDup, type SC_OfflineDup } from '@/player/mainLine/messages'
import { MsgId_GetServerTime } from '@/player/messages'
import { get_guide_state } from '@/ui/guide/guideState'
import { surprise, whenFree } from '@/ui/sight/free'
import { systemOpen } from '@/ui/systemOpen'
import { UIID } from '@/ui/uiid'
import { gateBadges } from './city/badgeGates'
import { BatterySaver } from './city/batterySaver'
import { createDataModels } from './city/dataModels'
import { openDeveloperTools } from './city/developerTools'
import { addGuideConditions } from './city/guideConditions'
import { onNewStage } from './city/newStage'
import { onPushGift } from './city/pushGift'
import { askForCamp, askForFeatures, askForFreeRecruit, askForWorldBoss } from './city/requests'

/** The game itself: all models, the frame around the battle and what no single feature looks after. */
export class CityProcedure extends BaseProcedure {
  private batterySaver = new BatterySaver()

  /** It begins when the current stage is known. */
  override onInit(done: () => void) {
    app.net.node.once(NetNode.event.CLOSED, () => app.restart())
    createDataModels()
    surroundings.isOpen = systemOpen.Check
    surroundings.get_guide_state = get_guide_state
    askForFeatures()
    app.net.ask(new CS_MainLineInfo(), done, done)
  }

  override onEnter() {
    const { ui, net, datamodel } = app
    askForCamp()
    ui.Open('AssetsBar', UIID.AssetsBar, false)
    ui.Open('FFBox', UIID.FF_BOX, false)
    ui.Open('SideBar', UIID.SIDE_BAR, false)
    ui.Open('PushActivity', UIID.PushActivityTips, false)
    openDeveloperTools()
    const callForGifts = () => datamodel.Get('Player').update_enhanced_first_recharge_reddot()
    callForGifts()
    // The next one comes at the player's own midnight, of which nobody tells.
    net.hear(MsgId_GetServerTime, callForGifts, this)
    addGuideConditions()
    datamodel.Get('MainLine').on(MainLineDataModel.event.NEXT_MAIN_LINE, onNewStage, this)
    net.ask(new CS_OfflineDup(), this.welcomeBack, openNavigation)
    net.hear(MsgId_Recheck, () => whenFree(goOn), this)
    gateBadges()
    this.batterySaver.start()
    datamodel.Get('Activity').on(ActivityDataModel.event.REFRESH_PUSH_GIFT_INFO, onPushGift, this)
    askForFreeRecruit()
    askForWorldBoss()
    net.hear(MsgID_ZeroUpdate, askForWorldBoss, this)
  }

  override onQuit() {
    app.ui.CloseAll()
    app.datamodel.Get('MainLine').targetOff(this)
    this.batterySaver.stop()
    app.datamodel.Get('Activity').targetOff(this)
    app.net.node.targetOff(this)
  }

  /** The navigation bar shows the battle, so it waits for the stage that the squad reached by itself. */
  private welcomeBack(reply: SC_OfflineDup) {
    openNavigation()
    if (hasMoved(reply)) app.ui.Open('Box', UIID.offLineDup, true, reply)
  }
}

/** The player is back at a page that stood still. The server adds up how long, until he looks at the battle. */
const goOn = () =>
  app.net.ask(new CS_OfflineDup(), reply => {
    if (hasMoved(reply)) surprise('Box', UIID.offLineDup, true, reply)
  })

const hasMoved = ({ dup_from, dup_to }: SC_OfflineDup) => dup_from !== dup_to

const openNavigation = () => app.ui.Open('NavigationBar', UIID.NavigationBar, false)
