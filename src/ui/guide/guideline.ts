import { UIView } from '@/ui/uiView'

type Condition = (...args: string[]) => boolean

/** Leads new players. */
export class Guideline extends UIView {
  private static readonly conditions = new Map<string, Condition>()

  /** What a guide step can ask for before it begins, by name. */
  static addCondition(name: string, condition: Condition) {
    Guideline.conditions.set(name, condition)
  }

  /** Takes "name,argument,argument". An unknown condition holds nobody up. */
  static checkCondition(text: string) {
    const [name, ...args] = text.split(',')
    return Guideline.conditions.get(name)?.(...args) ?? true
  }
}

/** Is a player being led right now? Then battles hold still. */
export const get_guide_state = () => false
