/*
 * Shows an elite point over the map: how far it is explored, the button that goes on, and the boss
 * once one stands in the way. `show` takes the point that the model holds as entered and listens
 * to the model until `hide`. A step asks the map view to finish the point's current event; the
 * answer changes the point in the model, whose event leads back to `showExplored`. The view
 * therefore changes no data itself and draws from `eliteNode`, the model's own object.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { afterFight, askFight } from '@/ui/fights'
import { showMonster } from '@/ui/figures/showFigure'
import { EventType } from '../eventType'
import { ExploreMapDataModel } from './exploreMapDataModel'
import type { ExploreMapView } from './exploreMapView'
import { CS_EliteChallageBoss, ELITE, type ExploreEliteNode } from './messages'

/** The squad looks round the corner before it goes on. */
const STEP = 500
/** Width of a door that stands open. */
const AJAR = 0.14

/** A place that is explored step by step, until its boss stands in the way. */
export class EliteExploreView extends View {
  exploreLable!: LocalizationLable
  progress!: ProgressBar
  bossPoint!: LoadNode
  hpbar!: ProgressBar
  hpTitle!: LocalizationLable
  boss_eff!: Node
  gotoBtn!: Button
  challageBtn!: Node
  /** They swing at each step, and stand open for the boss. */
  doors: Node[] = []
  private owner!: ExploreMapView
  private eliteNode!: ExploreEliteNode

  private get model() {
    return app.datamodel.Get('ExploreMap')
  }

  show(owner: ExploreMapView) {
    const point = this.model.enterMapPoint
    if (point?.typ !== ELITE) return
    const { REFRESH_ELITE_POINT, DELETE_EVENT_POINT } = ExploreMapDataModel.event
    this.owner = owner
    this.eliteNode = point as ExploreEliteNode
    // `show` may run again without a `hide` between; without this each answer would then be
    // handled twice.
    this.model.targetOff(this)
    this.model.on(REFRESH_ELITE_POINT, this.on_refresh_elite_point, this)
    this.model.on(DELETE_EVENT_POINT, this.on_delete_event_point, this)
    this.node.active = true
    this.gotoBtn.enableClick()
    this.showExplored()
    this.check_event_point()
  }

  hide() {
    this.model.targetOff(this)
    this.node.active = false
  }

  override onDestroy() {
    this.model?.targetOff(this)
  }

  /** Goes on by itself where the point says so. */
  check_event_point() {
    if (this.eliteNode.flag) this.run()
  }

  private run() {
    const { owner, eliteNode } = this
    const { eventType, eventData } = owner.eventOf(eliteNode)
    // A talk sends the chosen answer along, a PARTNER event sends nothing, and the rest are
    // finished at once with the default answer 0.
    if (eventType === EventType.TALK) owner.talk(eventData, answer => owner.finish(eliteNode, answer))
    else if (eventType !== EventType.PARTNER) owner.finish(eliteNode)
  }

  private showExplored() {
    const { explore, stat } = this.eliteNode
    this.exploreLable.SetLangId('empty', `${explore}%`)
    this.progress.progress = explore / 100
    const hasBoss = stat === 1
    for (const node of [this.boss_eff, this.hpbar.node, this.bossPoint.node, this.challageBtn]) {
      node.active = hasBoss
    }
    this.gotoBtn.node.active = !hasBoss
    for (const door of this.doors) {
      // A swing that still runs would write its own scale over the one set here.
      Tween.stopAll(door)
      door.scaleX = hasBoss ? AJAR : 1
    }
    if (hasBoss) this.showBoss()
  }

  showBoss() {
    const { boss, hp } = this.eliteNode
    Tween.stopAll(this.boss_eff)
    this.boss_eff.opacity = 255
    tween(this.boss_eff).delay(3).to(0.5, { opacity: 0 }).start()
    this.hpbar.progress = 1
    this.hpTitle.SetLangId('empty', `HP    ${hp}/${hp}`)
    showMonster(this.bossPoint, tables.monster_stencil.get(boss)!)
  }

  onClick_Challage() {
    if (this.eliteNode.stat === 1) askFight(new CS_EliteChallageBoss(this.eliteNode.pos))
  }

  onClick_GO() {
    const point = this.eliteNode
    this.gotoBtn.disableClick()
    for (const door of this.doors) {
      tween(door)
        .to(0.2, { scaleX: AJAR }, { easing: 'quadOut' })
        .to(0.3, { scaleX: 1 }, { easing: 'backOut' })
        .start()
    }
    // The swing takes 0.2 + 0.3 = 0.5 s and this timer 2 * 500 = 1000 ms, so the doors are back at
    // full width before the request goes out. By then the player may have left or entered another
    // point, hence both checks.
    this.addTimer(2 * STEP, 0, () => {
      this.gotoBtn.enableClick()
      if (this.node.active && this.eliteNode === point) this.run()
    })
  }

  private on_refresh_elite_point({ pos }: ExploreEliteNode) {
    // Waits until the fight was watched, else the new percentage would give away how it ends.
    if (pos === this.eliteNode.pos) afterFight(this.showExplored, this)
  }

  private on_delete_event_point(pos: number) {
    if (pos === this.eliteNode.pos) afterFight(this.hide, this)
  }
}
