/*
 * Plays a talk line by line from the rows of talk_stencil. A line comes in through setTalkId,
 * which compares its row with the one before, so that an unchanged background or model stays, and
 * then has the text typed. Taps and keys lead on or report through one callback. The current row
 * is shared: late steps, such as a loaded figure or the last letter, read it when they happen.
 */
import type { TableRecord } from '@/config/schema'
import type { Figure } from '@/config/schema/types'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { LoadTexture } from '@/core/res/loadTexture'
import { format } from '@/core/text'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import { holdWeapon } from '@/ui/figures/showFigure'
import { skin } from '@/ui/figures/skin'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import { RichTextEffect } from './richTextEffect'

const PLAYER = '#playerName'
/** Only the drone hovers; everybody else stands on the road. */
const hoverHeight = (model: string) => (model === 'drone' ? 76 : 0)
/** What the choice callback gets at the end of a talk without answers. */
const END = -1

/**
 * A fade still running on the node is stopped first, or both would set its opacity.
 */
const fade = (node: Node, seconds: number, from: number, to: number) => {
  Tween.stopAll(node)
  node.opacity = from
  tween(node).to(seconds, { opacity: to }).unTimeScale().start()
}

/**
 * Somebody has something to say, and may want an answer. Whoever uses the panel shows and hides it. Opened as a
 * screen it takes the talk and the choice callback.
 */
export class TalkView extends UIView {
  /** What is said and who says it. */
  dialogueNode!: Node
  namePlate!: Node
  speaker!: LocalizationLable
  /** Ways to write a line, by their names. */
  boxes: Node[] = []
  /**
   * Two loaders take turns: a new model goes into the one that didn't show the last.
   */
  loadNode!: LoadNode
  loadNode2!: LoadNode
  background!: LoadTexture
  background2!: LoadTexture
  /** The answers, on the keys of the radio. */
  Layout!: Node
  answers: Node[] = []
  answerTexts: LocalizationLable[] = []
  radio!: Node
  wheel!: Node
  heart!: Node
  /** Shines when a tap goes on. */
  more!: Node
  /** Those of the squad whom the mirror shows. */
  listeners: LoadSpriteAtlas[] = []
  selecedCallback: ((choice: number) => void) | null = null
  private config: TableRecord<'talk_stencil'> | null = null
  private figure: LoadNode | null = null
  private ground: LoadTexture | null = null
  private typewriter: RichTextEffect | null = null

  override onOpen(talkId?: number, onChoice?: (choice: number) => void) {
    if (onChoice) this.selecedCallback = onChoice
    if (talkId) this.setTalkId(talkId)
  }

  /**
   * Read anew whenever the panel is shown. With two partners in formation, the first two faces get
   * their heads and the others are hidden.
   */
  override onEnable() {
    const squad = app.datamodel.Get('Partner').GetPartnersInFormation()
    this.listeners.forEach((face, i) => {
      face.node.active = i < squad.length
      if (squad[i]) face.Url = GetHeadIcon(String(squad[i].cid))
    })
  }

  /**
   * The line that is already shown isn't typed again. An unknown id is logged and leaves the
   * current line as it is.
   */
  setTalkId(talkId: number) {
    const before = this.config
    if (talkId === before?.id) return
    const row = tables.talk_stencil.find(talkId)
    if (!row) return logger.error(format('没找到对话ID: {0}', talkId))
    this.config = row
    if (row.background !== before?.background) this.showBackground(row.background)
    this.showName()
    this.showFigure(row.spine, before?.spine)
    this.say(row)
  }

  /** Finishes the line or goes on to the next. */
  onClick_Talk() {
    const { config, typewriter } = this
    if (!config) return
    // The order counts: a row with a next line goes on there even if it has answers. A row with
    // answers alone waits for a key, so a tap does nothing more.
    if (typewriter?.playing()) typewriter.stop()
    else if (config.nextTalk) this.setTalkId(config.nextTalk)
    else if (!config.nextTalkOpt.length) this.selecedCallback?.(END)
  }

  /**
   * Counts from 0, so the second key gives 1. What follows is up to the caller.
   */
  choose(_: Touch, answer: number) {
    this.selecedCallback?.(answer)
  }

  private showBackground(path: string) {
    const { background, background2, ground } = this
    // Starts from the opacity it has now, so a fade that is cut short doesn't jump.
    if (ground) fade(ground.node, 0.5, ground.node.opacity, 0)
    this.ground = ground === background ? background2 : background
    this.ground.Url = path
    fade(this.ground.node, 0.25, 0, 255)
  }

  private showName() {
    const { name } = this.config!
    const text = new LocalizationParams(name).text
    this.namePlate.active = text !== ''
    if (text === PLAYER) this.speaker.SetLangId('empty', app.datamodel.Get('Player').playerData.name)
    else this.speaker.Setl10Text(name)
  }

  private showFigure(spine: Figure, before?: Figure) {
    const { loadNode, loadNode2 } = this
    if (spine.model && spine.model === before?.model) {
      // A model still loading needs no pose here: pose runs when it arrives and reads the current
      // row, with the new weapon.
      if (this.figure?.has() && spine.weaponId !== before.weaponId) this.pose(this.figure)
      return
    }
    for (const { node } of [loadNode, loadNode2]) node.active = false
    if (!spine.model) return
    this.figure = this.figure === loadNode ? loadNode2 : loadNode
    this.figure.node.active = true
    this.figure.onDone = figure => this.pose(figure)
    const { model } = spine.model_Ref!
    this.figure.node.y = hoverHeight(model)
    this.figure.Url = `model/${model}`
  }

  private pose({ attachNode }: LoadNode) {
    const figure = attachNode?.getComponent(skin)
    const { weaponId, anim } = this.config!.spine
    if (!figure) return
    if (weaponId) holdWeapon(figure, weaponId)
    figure.play(anim, true)
  }

  private say({ text, textBackground, nextTalkOpt }: TableRecord<'talk_stencil'>) {
    for (const box of this.boxes) box.active = box.name === textBackground
    // A row has to name one of the boxes, since the answers are shown by the callback of its
    // typewriter.
    this.typewriter = this.boxes.find(({ active }) => active)?.getComponentInChildren(RichTextEffect) ?? null
    // Has to come before play: a text of one letter or none calls back at once, and its answers
    // would be hidden again.
    this.Layout.active = this.more.active = false
    this.radio.active = this.heart.active = nextTalkOpt.length > 0
    this.wheel.active = !nextTalkOpt.length
    fade(this.dialogueNode, 0.25, 0, 255)
    this.typewriter?.play(new LocalizationParams(text).text, () => {
      this.more.active = !nextTalkOpt.length
      this.showAnswers()
    })
  }

  /**
   * Also runs for a line without answers; then every key is hidden. The layout moves half a step
   * for each missing key: with three keys 100 apart downwards and two answers, by -100 * (3 - 2) /
   * 2 = -50.
   */
  private showAnswers() {
    const { nextTalkOpt } = this.config!
    this.answers.forEach((answer, i) => {
      answer.active = i < nextTalkOpt.length
      if (answer.active) this.answerTexts[i].Setl10Text(nextTalkOpt[i].text)
    })
    // Fewer keys stand in the middle.
    this.Layout.y = (this.answers[1].y - this.answers[0].y) * ((this.answers.length - nextTalkOpt.length) / 2)
    this.Layout.active = true
  }
}
