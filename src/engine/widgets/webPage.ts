import { Component } from '../component'
import { Handlers } from '../handlers'

/** Shows pages of the web: the browser's own frame, or a test's. */
export interface PageFrame {
  open(page: WebPage): void
  /** The box may have moved. */
  place(page: WebPage): void
  close(page: WebPage): void
}

/** A page of the web. It covers whatever the game draws at its place. */
export class WebPage extends Component {
  static frame: PageFrame | null = null

  readonly onLoading = new Handlers()
  /** The page is there, or its place says why it isn't. */
  readonly onLoaded = new Handlers()
  private address = ''

  get url() {
    return this.address
  }

  /** Another address than one of the web would run in the game's own page. */
  set url(url: string) {
    if (!/^https?:/.test(url)) return
    this.address = url
    this.onLoading.emit()
    WebPage.frame?.open(this)
  }

  override update() {
    WebPage.frame?.place(this)
  }

  override onDisable() {
    WebPage.frame?.close(this)
  }
}
