/*
 * Lets the player choose partners for a safe and sends them there, with a fight if one is needed.
 * The choice lives in tempLineUpIds, whose index is the place, and LineUp gets at it through the
 * Squad methods of this class. Each change goes through the array first and is then drawn together
 * with the strength of the squad. Partners who guard a safe already are listed but can't be
 * chosen, which depends on the camp model's campInfo.
 */
import { app, tables } from '@/core/app'
import { formatTime } from '@/core/dates'
import { getSortValue } from '@/core/lists'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { PartnerData, PartnerRace } from '@/partner/partnerData'
import { Attribute } from '@/player/attributes'
import { askFight, watchFight } from '@/ui/fights'
import type { HeadIcon } from '@/ui/items/headIcon'
import type { LineUp, Squad } from '@/ui/squad/lineUp'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import { CampDataModel } from './campDataModel'
import { CAMP_FIGHT } from './campFight'
import { CampPanel } from './campPanel'
import type { Guards } from './guards'
import { CS_OccupAndArraying, type SC_OccupiedInfo } from './messages'

/** Chooses who is sent to a safe, and where they stand. */
export class CampLineComponent extends CampPanel implements Squad {
  lineUp!: LineUp
  enemy!: Guards
  enemy_hp!: LocalizationCurrency
  enemyHealth!: Node
  unguarded!: Node
  safe!: LoadSpriteAtlas
  player_ff!: LocalizationCurrency
  player_hp!: LocalizationCurrency
  go!: LocalizationLable
  /** Partner ids by place, 0 for nobody. */
  private tempLineUpIds: number[] = []
  private occupiedInfo!: SC_OccupiedInfo

  private get partners() {
    return app.datamodel.Get('Partner')
  }

  private get count() {
    // Places with 0 are empty and don't count.
    return this.tempLineUpIds.filter(id => id).length
  }

  Show(occupiedInfo: SC_OccupiedInfo) {
    const { pvo, hp, cid } = occupiedInfo
    this.occupiedInfo = occupiedInfo
    this.node.active = true
    // Has to precede lineUp.open and showStrength, which work from these ids.
    this.tempLineUpIds = this.camp.get_default_lineup()
    this.enemy.node.active = this.enemyHealth.active = !!pvo
    this.unguarded.active = !pvo
    this.safe.Url = tables.camp_box.get(cid)!.icon
    this.go.SetLangId(pvo ? 'CampView.attack' : 'CampView.Arraying')
    if (pvo) this.enemy.show(pvo)
    this.enemy_hp.SetCurrencyNum(hp)
    this.lineUp.open(this)
    this.showStrength()
    // Without campInfo the default line-up is empty, so it is tried once more when the info comes.
    if (!this.camp.campInfo) this.camp.once(CampDataModel.event.REFRESH_CAMP_INFO, this.fieldDefault, this)
  }

  /** The camp may tell late who guards a safe already. */
  private fieldDefault() {
    // Ids chosen by hand in the meantime are kept, and a closed panel is left alone.
    if (!this.node.active || this.count) return
    this.tempLineUpIds = this.camp.get_default_lineup()
    this.lineUp.open(this)
    this.showStrength()
  }

  /** Leaves the safe too. */
  onClick_Back() {
    this.Hide()
    this.screen.campBoxChallageComponent.Hide()
  }

  // ---- who is there

  places() {
    // Keeps one entry per place, with null for an empty one, so that positions still match the
    // ids.
    return this.tempLineUpIds.map(id => this.partners.GetPartnerByID(id) ?? null)
  }

  /** Of all, those who guard a safe already come first. */
  roster(race: PartnerRace | null) {
    const partners = this.partners.GetPartnerListFliterByRace(race)
    // A list of one race keeps the order in which it was given.
    if (race) return partners
    // Guards on duty outweigh quality, quality outweighs ff. onClick_autoLineUp relies on this
    // order to pick good partners first.
    return partners.sort((a, b) =>
      getSortValue([
        { a: this.camp.isFielded(a.id), b: this.camp.isFielded(b.id), p: 5000 },
        { a: a.quality, b: b.quality, p: 2000 },
        { a: a.ff, b: b.ff, p: 1000 },
        { a: a.id, b: b.id, p: 0 },
      ]),
    )
  }

  showHead(cell: HeadIcon, partner: PartnerData) {
    const isChosen = this.tempLineUpIds.includes(partner.id)
    cell.SetHeadIcon(tables.pet.get(partner.cid)!, partner, this.camp.isFielded(partner.id), isChosen)
  }

  private showStrength() {
    // Empty places would break the sums. Partners with ff 300 and 500 and an empty place between
    // them make 800.
    const squad = this.places().filter(partner => partner !== null)
    const sum = (value: (partner: PartnerData) => number) =>
      squad.reduce((all, partner) => all + value(partner), 0)
    this.player_ff.SetCurrencyNum(sum(({ ff }) => ff))
    this.player_hp.SetCurrencyNum(sum(partner => this.partners.GetAttValue(partner, Attribute.HP)))
  }

  // ---- choosing

  private draw() {
    this.lineUp.draw()
    this.showStrength()
  }

  onChosen({ id }: PartnerData) {
    // A partner on guard elsewhere can't be sent a second time.
    if (this.camp.isFielded(id)) return
    const place = this.tempLineUpIds.indexOf(id)
    // Tapping somebody who is already chosen takes him out. With [7, 0, 9], choosing 9 gives [7,
    // 0, 0], while choosing 5 gives [7, 5, 9].
    if (place >= 0) return this.OnInFormationSlotClicked(place)
    const empty = this.tempLineUpIds.indexOf(0)
    if (empty < 0) return tip('Formation.FullEquiped')
    this.tempLineUpIds[empty] = id
    this.draw()
  }

  OnInFormationSlotClicked(place: number) {
    // The last partner can't be taken out, so a line-up once begun doesn't become empty again.
    if (this.count <= 1) return tip('CampView.occupied.Tips')
    this.tempLineUpIds[place] = 0
    this.draw()
  }

  onItemDropped(from: number, to: number) {
    // Swaps the places in the array itself. A move to an empty place needs no case of its own,
    // because the 0 goes the other way: [7, 0] becomes [0, 7].
    const ids = this.tempLineUpIds
    ;[ids[from], ids[to]] = [ids[to], ids[from]]
    this.draw()
  }

  /**
   * Fills the gaps and keeps whoever is already chosen. From [0, 7, 0] and a roster of 7, 8, 9,
   * partner 7 is skipped, 8 takes the first place and 9 the third.
   */
  onClick_autoLineUp() {
    for (const { id } of this.roster(null)) {
      const empty = this.tempLineUpIds.indexOf(0)
      if (empty < 0) break
      if (!this.tempLineUpIds.includes(id) && !this.camp.isFielded(id)) this.tempLineUpIds[empty] = id
    }
    this.lineUp.open(this)
    this.showStrength()
  }

  onClick_Arraying() {
    // Nobody at all can still happen when the default line-up was empty.
    if (!this.count) return tip('CampView.occupied.Tips2')
    // The zeros are sent too, because the position in the array tells the place.
    const request = new CS_OccupAndArraying(this.occupiedInfo.camp_pid, this.tempLineUpIds)
    askFight(request, async ({ bd, data }) => {
      // An answer without bd means that there was nothing to fight, and then no tip follows
      // either.
      if (bd) await watchFight(bd, CAMP_FIGHT)
      if (bd?.rc === 0) {
        // Watching the fight takes time, so the remainder is worked out afterwards and kept from
        // falling below 0.
        tip('CampView.occupied.Tips3', formatTime(Math.max(0, data.camp_box_open - GetServerTime())))
      }
      // Closes the safe's panel underneath as well, since what it shows is out of date now.
      this.onClick_Back()
    })
  }
}
