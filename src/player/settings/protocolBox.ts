import { app } from '@/core/app'
import { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { ScrollView } from '@/engine/widgets/scrollView'
import { addCopy } from '@/ui/widgets/template'

/** Titles and text ids of the agreements, by the name under which the answer is kept. */
const PROTOCOLS = {
  1: { title: '用户协议', line: (n: number) => `Help.用户协议${n}` },
  2: { title: '隐私协议', line: (n: number) => `Help.用户隐私政策${n}` },
}
const CREDITS = { title: 'Setting.Credits', line: (n: number) => `Setting.Credits${n}` }

/** Long texts: what the player agrees to, and whose work the game stands on. */
export class ProtocolBox extends View {
  /** What a line looks like. */
  textItem: Layout | null = null
  title!: LocalizationLable
  column!: Node
  /** Yes and no, for agreements. */
  answers!: Node
  private kind?: keyof typeof PROTOCOLS

  showProtocol(kind: keyof typeof PROTOCOLS) {
    this.kind = kind
    this.show(PROTOCOLS[kind])
  }

  showCredits() {
    this.kind = undefined
    this.show(CREDITS)
  }

  /** "yes" or "no". */
  answer(_touch: unknown, answer: string) {
    app.storage.set(`user_protocol_${this.kind}`, answer === 'yes')
    this.onClick_HideProtocol()
  }

  onClick_HideProtocol() {
    this.node.active = false
  }

  private show({ title, line }: typeof CREDITS) {
    this.node.active = true
    this.answers.active = !!this.kind
    this.title.SetLangId(title)
    this.column.destroyAllChildren()
    for (let n = 1; app.localization.has_text(line(n)); n++) {
      addCopy(this.textItem!, this.column).getComponent(LocalizationLable)!.SetLangId(line(n))
    }
    this.node.getComponentInChildren(ScrollView)!.scrollToTop()
  }
}
