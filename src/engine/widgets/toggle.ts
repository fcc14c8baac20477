import { Component } from '../component'
import { Handlers } from '../handlers'
import type { Node } from '../node'
import { Button } from './button'

/** A button that is on or off. In a group only one toggle is on. */
export class Toggle extends Component {
  static requires = [Button]

  /** Gets this toggle, for off and for on. */
  readonly onToggle = new Handlers()
  /** Shown while it is on. */
  checkMark: Node | null = null
  /** Shown while it is off. */
  background: Node | null = null
  private on = false

  get isChecked() {
    return this.on
  }

  /** With handlers, and only on a real change. */
  set isChecked(value: boolean) {
    if (value === this.on) return
    if (this.group) this.group.choose(this, value)
    else this.change(value)
  }

  get interactable() {
    return this.getComponent(Button)!.interactable
  }

  set interactable(value: boolean) {
    this.getComponent(Button)!.interactable = value
  }

  /** None for a toggle that is part of another one, like that of an item cell. */
  get group(): ToggleGroup | null {
    const above = this.node.parent
    const group = above?.getComponentInParent(ToggleGroup) ?? null
    return above?.getComponentInParent(Toggle)?.group === group ? null : group
  }

  override onLoad() {
    this.getComponent(Button)!.onClick.add(this.tapped, this)
    this.show()
  }

  /** Without any handler; the others of its group go off just as silently. */
  setIsCheckedWithoutNotify(value: boolean) {
    if (value) for (const other of this.group?.toggles ?? []) other.set(false)
    this.set(value)
  }

  private change(value: boolean) {
    this.set(value)
    this.onToggle.emit(this)
  }

  private set(value: boolean) {
    this.on = value
    this.show()
  }

  private tapped() {
    const { group } = this
    if (!group) this.change(!this.on)
    else if (this.on && !group.allowSwitchOff) group.notify(this)
    else group.choose(this, !this.on)
  }

  private show() {
    if (this.checkMark) this.checkMark.active = this.on
    if (this.background) this.background.active = !this.on
  }
}

/** Keeps one of the toggles below its node on. */
export class ToggleGroup extends Component {
  /** Gets the toggle that was chosen and its index. */
  readonly onChoose = new Handlers()
  /** All may be off. */
  allowSwitchOff = false

  get toggles() {
    return this.node.getComponentsInChildren(Toggle).filter(toggle => toggle.group === this)
  }

  get activeToggle() {
    return this.toggles.find(t => t.isChecked) ?? null
  }

  /** First the toggle that goes off is told, then the group, then the toggle that goes on. */
  choose(toggle: Toggle, value: boolean) {
    if (!value && !this.allowSwitchOff) return
    const last = value ? this.activeToggle : toggle
    toggle.setIsCheckedWithoutNotify(value)
    last?.onToggle.emit(last)
    this.notify(toggle)
  }

  /** Runs the handlers of a toggle that is on already. The group's may choose another one. */
  notify(toggle: Toggle) {
    this.onChoose.emit(toggle, this.toggles.indexOf(toggle))
    if (toggle.isChecked) toggle.onToggle.emit(toggle)
  }
}
