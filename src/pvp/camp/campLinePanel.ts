import { app, tables } from '@/core/app'
import { formatTime } from '@/core/dates'
import { getSortValue } from '@/core/lists'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import type { PartnerData } from '@/partner/partnerData'
import { Attribute } from '@/player/attributes'
import { HeadIcon } from '@/ui/items/headIcon'
import type { FormationSlot } from '@/ui/squad/formationSlot'
import { UIID } from '@/ui/uiid'
import { raceOf } from '@/ui/utils/raceFilter'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { dragItem } from '@/ui/widgets/dragItem'
import type { List } from '@/ui/widgets/list'
import { CampPanel } from './campPanel'
import type { Guards } from './guards'
import { CS_OccupAndArraying, type SC_OccupiedInfo } from './messages'

const FIELDED = 120

/** Chooses who is sent to a safe, and where they stand. */
export class CampLineComponent extends CampPanel {
  heroList!: List
  toggleContainer!: ToggleGroup
  /** By place. */
  slots: FormationSlot[] = []
  dragSlots: dragItem[] = []
  dragLayer!: Node
  enemy!: Guards
  enemy_hp!: LocalizationCurrency
  unguarded!: Node
  safe!: LoadSpriteAtlas
  player_ff!: LocalizationCurrency
  player_hp!: LocalizationCurrency
  go!: LocalizationLable
  /** Partner ids by place, 0 for nobody. */
  private tempLineUpIds: number[] = []
  private partnerDataList: PartnerData[] = []
  private occupiedInfo!: SC_OccupiedInfo

  private get partners() {
    return app.datamodel.Get('Partner')
  }

  private get count() {
    return this.tempLineUpIds.filter(id => id).length
  }

  override onLoad() {
    const targetNodes = this.slots.map(({ node }) => node)
    this.dragSlots.forEach((drag, index) => {
      const showInfo = () => this.slots[index].showInfo()
      Object.assign(drag, {
        targetNodes,
        rootView: this.dragLayer,
        onClickItem: () => this.OnInFormationSlotClicked(index),
        onDragStart: () => this.slots[index].hideInfo(),
        onDropItem: (_: Node, target: Node) => this.onItemDropped(index, targetNodes.indexOf(target)),
        onDragEnd: showInfo,
        onDragCancel: showInfo,
      } satisfies Partial<dragItem>)
    })
  }

  Show(occupiedInfo: SC_OccupiedInfo) {
    const { pvo, hp, cid } = occupiedInfo
    this.occupiedInfo = occupiedInfo
    this.node.active = true
    this.tempLineUpIds = this.camp.get_default_lineup()
    this.partnerDataList = this.getPetList()
    this.toggleContainer.toggles[0].setIsCheckedWithoutNotify(true)
    this.enemy.node.active = !!pvo
    this.unguarded.active = !pvo
    this.safe.Url = tables.camp_box.get(cid)!.icon
    this.go.SetLangId(pvo ? 'CampView.attack' : 'CampView.Arraying')
    if (pvo) this.enemy.show(pvo)
    this.enemy_hp.SetCurrencyNum(hp)
    this.UpdateSlotHero()
  }

  /** Leaves the safe too. */
  onClick_Back() {
    this.Hide()
    this.screen.campBoxChallageComponent.Hide()
  }

  /** Those who guard a safe already, then the best. */
  private getPetList() {
    return this.partners.GetPartnerListFliterByRace(null).sort((a, b) =>
      getSortValue([
        { a: this.camp.isFielded(a.id), b: this.camp.isFielded(b.id), p: 5000 },
        { a: a.quality, b: b.quality, p: 2000 },
        { a: a.ff, b: b.ff, p: 1000 },
        { a: a.id, b: b.id, p: 0 },
      ]),
    )
  }

  private UpdateSlotHero() {
    const squad = this.tempLineUpIds.map(id => (id ? this.partners.GetPartnerByID(id) : null))
    const sum = (value: (partner: PartnerData) => number) =>
      squad.reduce((all, partner) => all + (partner ? value(partner) : 0), 0)
    this.slots.forEach((slot, i) => {
      slot.show(squad[i])
    })
    this.player_ff.SetCurrencyNum(sum(({ ff }) => ff))
    this.player_hp.SetCurrencyNum(sum(partner => this.partners.GetAttValue(partner, Attribute.HP)))
    this.heroList.numItems = this.partnerDataList.length
  }

  // ---- the roster

  onHeroListRender(cell: Node, index: number) {
    const partner = this.partnerDataList[index]
    const isFielded = this.camp.isFielded(partner.id)
    const isChosen = this.tempLineUpIds.includes(partner.id)
    cell.getComponent(HeadIcon)!.SetHeadIcon(tables.pet.get(partner.cid)!, partner, isFielded, isChosen)
    cell.opacity = isFielded ? FIELDED : 255
  }

  onHeroListItemClick(_: Node | null, index: number) {
    const { id } = this.partnerDataList[index]
    if (this.camp.isFielded(id)) return
    const place = this.tempLineUpIds.indexOf(id)
    if (place >= 0) return this.OnInFormationSlotClicked(place)
    const empty = this.tempLineUpIds.indexOf(0)
    if (empty < 0) return tip('Formation.FullEquiped')
    this.tempLineUpIds[empty] = id
    this.UpdateSlotHero()
  }

  onRaceToggleChecked({ node }: Toggle) {
    this.partnerDataList = this.partners.GetPartnerListFliterByRace(raceOf(node.name))
    this.heroList.numItems = this.partnerDataList.length
  }

  onClick_autoLineUp() {
    this.partnerDataList = this.getPetList()
    this.toggleContainer.toggles[0].setIsCheckedWithoutNotify(true)
    for (const { id } of this.partnerDataList) {
      const empty = this.tempLineUpIds.indexOf(0)
      if (empty < 0) break
      if (!this.tempLineUpIds.includes(id) && !this.camp.isFielded(id)) this.tempLineUpIds[empty] = id
    }
    this.UpdateSlotHero()
  }

  // ---- places

  private OnInFormationSlotClicked(place: number) {
    if (this.count <= 1) return tip('CampView.occupied.Tips')
    this.tempLineUpIds[place] = 0
    this.UpdateSlotHero()
  }

  private onItemDropped(from: number, to: number) {
    const ids = this.tempLineUpIds
    ;[ids[from], ids[to]] = [ids[to], ids[from]]
    this.UpdateSlotHero()
  }

  onClick_Arraying() {
    if (!this.count) return tip('CampView.occupied.Tips2')
    app.net.ask(new CS_OccupAndArraying(this.occupiedInfo.camp_pid, this.tempLineUpIds), ({ bd, data }) => {
      if (!bd) return this.onClick_Back()
      const ended = () => {
        if (bd.rc === 0)
          tip('CampView.occupied.Tips3', formatTime(Math.max(0, data.camp_box_open - GetServerTime())))
        this.onClick_Back()
      }
      app.ui.Open('Battle', UIID.BATTLE, true, bd, ended, {})
    })
  }
}
