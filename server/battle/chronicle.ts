import type { ActionData, UnitActionData } from '@/battle/battleResult'
import type { Witness } from '@/battle/rules/fight'
import type { Fighter } from '@/battle/rules/fighter'
import type { Skill } from '@/battle/rules/skill'

/** The number that the record knows a unit by. */
type Named = Fighter & { pid: number }

/** Writes a fight down so that its replay comes to the same end. */
export class Chronicle implements Witness {
  /** Each round as the replay reads it. */
  readonly rounds: string[] = []
  private actions: UnitActionData[] = []
  private running: UnitActionData | null = null
  /** What happened between two actions. It goes into the next one, or ends the round. */
  private waiting: ActionData[] = []
  private lastId = 0

  /** A number for a buff or shield, the same each time the same fight is fought. */
  newId() {
    return ++this.lastId
  }

  /** Is this unit in the middle of its action? */
  isActing(pid: number) {
    return this.running?.pid === pid
  }

  /** `later` is for what must not be seen before the running action is over. */
  note(action: ActionData, later = false) {
    const list = later || !this.running ? this.waiting : this.running.actions
    list.push(action)
  }

  onCast({ pid, anger }: Named, { config, weapon }: Skill, targets: Named[]) {
    this.running = {
      pid,
      sid: config.id,
      selectTargets: targets.map(target => target.pid),
      a: anger,
      aa: anger,
      actions: this.waiting.splice(0),
      weapon,
    }
    this.actions.push(this.running)
  }

  onCastEnd({ anger }: Named) {
    this.running!.aa = anger
    this.running = null
  }

  onRoundEnd(r: number) {
    this.rounds.push(JSON.stringify({ r, ads: this.actions, eds: this.waiting }))
    this.actions = []
    this.waiting = []
  }
}
