import { Component } from '@/engine/component'
import type { Layout } from '@/engine/layout'
import { addCopy } from './template'

/** Makes a page when it is first shown: those behind other tabs cost nothing until somebody looks. */
export class Later extends Component {
  page: Layout | null = null

  override onEnable() {
    if (this.page) addCopy(this.page, this.node)
    this.page = null
  }
}
