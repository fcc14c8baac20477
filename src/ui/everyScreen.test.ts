/*
 * Opens the game's screens one after another as an advanced player and gathers what goes wrong:
 * exceptions, taps that reach something behind the screen, and texts with unfilled placeholders.
 * Sample arguments come from the player's own data and the tables, and some events first need a
 * certain day. The screens all open in the group FloatBox, where the helpers look for them.
 * Failures are collected and compared at the end, so one broken screen doesn't hide the next.
 */
import { readdirSync } from 'node:fs'
import { expect, test } from 'vitest'
import type { Node } from '@/engine/node'
import { CAPTURE, TOUCH_START, type Touch } from '@/engine/touch'
import { advance } from '../../server/player/mainLine'
import { newPlayer, type Player } from '../../testing/player'

/**
 * Keys of UIID, so that a misspelt screen in the tables below fails the type check.
 */
type Name = keyof Player['client']['UIID']

/** What the screens that show something get to show. */
async function argumentsFor({ app }: Player): Promise<Partial<Record<Name, unknown[]>>> {
  // Only now the tables are there.
  const { sampleRecord } = await import('../../testing/battle/sampleRecord')
  // Many entries below read fields of this partner at once, so the formation must not be empty.
  const partner = app.datamodel.Get('Partner').GetPartnersInFormation()[0]
  const drop = app.tables.drop_c.getDataList()[0].id
  const relic = app.tables.holy.getDataList()[0]
  const gem = app.tables.gem_stone.getDataList()[0].id
  const name = { key: '0', text: 'Toast' }
  const vehicle = app.datamodel.Get('BaseVehicle')
  const car = vehicle.GetEquipCar()!
  // Index 1 is the second chip of the list; the car has to carry at least two, or reading its cid
  // below throws.
  const chip = vehicle.GetCarEquipedFirmwares(car.id)[1]
  return {
    BATTLE: [sampleRecord()],
    ITEM_INFO_BOX: [drop],
    ATT_UPGRADE_BOX: [{ upType: 1, partnerID: partner.id, prevAtts: partner.att }],
    PARTNER_GROW: ['{"index":0,"viewType":0}'],
    PARTNER_INHERITE: [partner.id],
    PartnerReborn: [partner.id, [{ key: 2000001, val: 9, typ: 10 }], () => {}],
    RecommendInfoView: [app.tables.recommend_pet.get(1)],
    ExchangeChip: [{ cid: 2100300, needNum: 5 }],
    SKILL_INFO_BOX: [
      { Cid: 1, Name: name, Desc: name, sType: 1, isActived: false, unLockCondition: 'Later' },
    ],
    AttributeView: [partner, 0],
    EQUIP_INFO_BOX: [{ Partner: partner, Equip: partner.equi[0], onlyView: false }],
    MEDICINE_BOX: [partner],
    MEDICINE_INFO_BOX: [partner.medicine],
    HandBookScoreView: [2, 25],
    Holy: [0],
    HolyInfoBox: [relic.id],
    HolyUpStar: [{ cid: relic.id, num: 9, owner: null, cfg: relic }],
    HandBookPartnerView: [app.tables.pet.get(partner.cid)],
    HandBookSkinView: [app.tables.pet_skin_bag.getDataList()[0]],
    GemInfo: [gem],
    GemBag: [partner, 1],
    GemLvUp: [partner.id, { cid: gem, typ: 1 }],
    VehicleAttributeView: [null, 1],
    FirmwareInfoView: [chip.cid, chip.id, 1],
    FirmwareBagView: [2, car],
    FirmwareComposeView: [chip.cid, chip.id],
    FirmwareMsgBox: [chip.cid, chip.id],
    FirmwareSkillBox: [1, chip.info, 2],
    FirmwareSkillDebug: [chip],
    GemAttView: [partner, 2],
    GeneAttView: [partner, 3],
    NewParterView: [partner],
    DupRewardBox: [[drop], 'Stage 1'],
    USE_ITEM: [1, { data: { cid: 2001027, num: 3, typ: 1 }, config: app.tables.prop_stencil.get(2001027) }],
    offLineDup: [
      { code: 0, dup_from: 6100001, dup_to: 6100004, num: 3, drop: [{ key: 2000001, val: 9, typ: 10 }] },
    ],
    RewardMsgBox: [{ reward: drop }],
    Ranking: [{ id: 2, num: 0, val: 0 }],
    PurchaseBox: [1300400, 2],
    HelpBox: ['Help.Gem'],
    previewSystem: [[app.tables.system_open_limit.get(36)]],
    PushGift: [app.datamodel.Get('Activity').getTypePushGifts(1)[0]],
    UserInfoBox: [app.datamodel.Get('Player').playerData.pid],
    PayView: ['qbrm.product.1001', '1,0,1'],
    ChoiceGiftBox: [9320330],
    PurchaseWarOrderLvView: [2],
    PushBattlePass: [1],
    GoodsComeFromView: [app.tables.prop_stencil.get(2001000)],
  }
}

/** Events close their screens when they are over: a day on which they run. */
const dayOf: Partial<Record<Name, number>> = {
  SevenDayActivity: 1,
  ActivityRankView: 1,
  ActivityHeroChallengeView: 1,
  LotteryActivity: 8,
  HalloweenView: 15,
  LuckWheel: 22,
}

/** Chooses every tab of the screen in front, as far as a tab leaves it open. */
async function chooseAll(player: Player) {
  const { app, client } = player
  const { node } = app.ui.getGroup('FloatBox')!
  for (const tabs of node.getComponentsInChildren(client.ToggleGroup)) {
    // The filter runs before the first choice, so tabs that a choice reveals in the same group are
    // not visited, while those it hides still are.
    for (const tab of tabs.toggles.filter(toggle => toggle.node.activeInHierarchy)) {
      tabs.choose(tab, true)
      // Gives the chosen page two frames to build itself before the next choice replaces it.
      await player.frames(2)
    }
  }
}

/** Texts in sight that still wait for what belongs into them. */
const unfilled = ({ app, client }: Player) =>
  app.ui
    .getGroup('FloatBox')!
    .node.getComponentsInChildren(client.LocalizationLable)
    .filter(({ node, langId, params }) => node.activeInHierarchy && langId && /\{\d\}/.test(params.text))
    .map(({ node, params }) => `${node.name}: ${params.text}`)

/** Bars, and what floats over the game: beside them the player taps what lies below. */
const light: Name[] = [
  'Waiting',
  'TIPS_UI',
  'MESSAGE_BOX',
  'NavigationBar',
  'AssetsBar',
  'SIDE_BAR',
  'CITY_BATTLE',
  'BAG',
  'ExploreList',
  'UPGRADE_BOX',
  'FF_BOX',
  'ClickView',
  'Guideline',
  'PushActivityTips',
]

/** Is there a place where the screen in front lets a tap through? */
function leaks({ app, client }: Player) {
  // Touches a grid of points and notes who would take each touch. A taker inside the front group
  // is fine; any other is named in the result.
  const { touchStart, touchCancel, screen } = client
  const { node: front } = app.ui.getGroup('FloatBox')!
  const takers = new Set<string>()
  const see = (touch: Touch) => {
    let node: Node | null = touch.takers[0].node
    // Climbs from the taker towards the root. It stops at the front group, or runs out of parents
    // and ends as null, which means that the touch went elsewhere.
    while (node && node !== front) node = node.parent
    if (!node) takers.add(touch.takers[0].node.name)
  }
  // Listens on the scene in the capture phase, so it hears of a touch before the node that takes
  // it can react.
  screen.scene.on(TOUCH_START + CAPTURE, see)
  // Three columns by five rows make 15 points, spread up to 10 units from the edges of the 720 by
  // 1760 screen.
  for (const x of [10, 360, 710]) {
    for (const y of [10, 450, 890, 1330, 1750]) {
      touchStart(0, { x, y })
      // Cancelled at once, so that no button counts it as a tap and changes the screen under test.
      touchCancel(0)
    }
  }
  // Without this, the listeners of earlier screens would pile up on the scene.
  screen.scene.off(TOUCH_START + CAPTURE, see)
  return [...takers]
}

test('every screen opens for the veteran without an exception, and keeps his taps', async () => {
  const veteran = await newPlayer({ as: 'veteran' })
  // The tallest phone: a page that ends too soon lets taps through.
  veteran.client.screen.resize(720, 1760)
  const { server } = veteran.world
  // Brings the packs that are sold for a stage.
  server.turn(() => advance(veteran.role, 1))
  // Time for the client to take in what the server has just changed.
  await veteran.seconds(1)
  const { UIID } = veteran.client
  // Paths below assets/res without their ending, such as "ui/public/prefab/NoticeBox", to be
  // compared with the values of UIID. Screens that have no layout are left out.
  const layouts = new Set(
    readdirSync('assets/res', { recursive: true, encoding: 'utf8' }).map(file => file.replace(/\.tsx$/, '')),
  )
  // The login stands before the game.
  const built = (Object.keys(UIID) as Name[]).filter(name => name !== 'LOGIN' && layouts.has(UIID[name]))
  // Stands outside the try below: if a sample can't be made, the whole test ends here instead of
  // listing one failed screen.
  const given = await argumentsFor(veteran)
  const failed: string[] = []
  for (const name of built) {
    try {
      if (dayOf[name]) {
        // The day stays set for the screens that follow, as nothing in the loop turns it back.
        await veteran.command('setAge', dayOf[name])
        await veteran.seconds(2)
      }
      await veteran.open(name, 'FloatBox', ...(given[name] ?? []))
      // Comes before the tabs are chosen, so it judges the screen as it opens.
      const reached = light.includes(name) ? [] : leaks(veteran)
      if (reached.length) failed.push(`${name} lets taps through to ${reached}`)
      await chooseAll(veteran)
      // Some choices ask back.
      while (veteran.shown('msgWindow')) await veteran.tap('btnNo')
      // Looks only at labels in sight after the last choice. A text that still contains something
      // like {0} counts as a gap.
      const gaps = unfilled(veteran)
      if (gaps.length) failed.push(`${name} shows ${gaps}`)
      veteran.app.ui.Close('FloatBox')
      // A few frames for the closing to finish before the next screen opens in the same group.
      await veteran.frames(5)
    } catch (error) {
      // Cut to 300 characters, to keep the final list readable when many screens fail.
      failed.push(`${name}: ${String(error).slice(0, 300)}`)
      veteran.forgetErrors()
    }
  }
  // Comparing with an empty list prints each collected message when the test fails.
  expect(failed).toEqual([])
})
