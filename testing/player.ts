import { readFile } from 'node:fs/promises'
import { vi } from 'vitest'
import { GameEvent } from '@/core/gameEvent'
import type { HostSocket, KeyValueStore } from '@/engine/host'
import type { Node } from '@/engine/node'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import type { Id, SC_Base } from '@/net/messages'
import type { GroupName } from '@/ui/groups'
import type { GameServer } from '../server/game/gameServer'
import { memorySocket } from '../server/memorySocket'
import type { TestClock } from './clock'
import { failOnFaults, watchLog } from './faults'
import { find, look, middle } from './look'
import { testServer } from './server'
import { skipGuide } from './skipGuide'

type Client = typeof import('./client')

const nextTurn = () => new Promise(resolve => setImmediate(resolve))

interface Options {
  /** Account on the platform; "veteran" has a long game behind it. */
  as?: string
  /** What the device kept of an earlier run. */
  storage?: KeyValueStore
  /** A server and its clock that run already. */
  world?: { server: GameServer; clock: TestClock }
  /** Sees the story and takes the lessons of a newcomer. */
  isGuided?: boolean
}

/** Starts the game in this process, up to its start button. */
export async function openGame({ as = 'ann', storage, world = testServer(), isGuided }: Options = {}) {
  vi.resetModules()
  const client: Client = await import('./client')
  const { host, addBundles, assets, diskFiles, launch, screen, memoryStore } = client
  const { server, clock } = world
  host.query = new URLSearchParams({ uid: as })
  host.storage = storage ?? memoryStore()
  clock.rule(host)
  host.openSocket = () => {
    player.line = memorySocket(server)
    return player.line
  }
  host.fetch = async url => new Response(server.http(new URL(url, 'http://game')))
  watchLog()
  addBundles(JSON.parse(await readFile('build/files.json', 'utf8')), diskFiles('build'))
  // Frames wait for loads, but not for a bundle that opens.
  await assets.bundle('data')
  screen.resize(720, 1280)
  launch()
  if (!isGuided) skipGuide(client.app.gameEvent)
  const player = new Player(client, world)
  await player.until('the start button', () => player.shown('btnEnterGame'))
  return player
}

/** A player in the game, past the login. */
export async function newPlayer(options?: Options) {
  const player = await openGame(options)
  await player.enter()
  return player
}

/** Plays the whole game in this process: looks at the screen by names, taps, drags, types, lets time pass. */
export class Player {
  /** Milliseconds of a frame. Long ones make long games short; shots and steps then come less smoothly. */
  frameTime = 1000 / 60
  /** To the server. */
  line!: HostSocket
  private errors: string[] = []
  private restarted = false

  constructor(
    readonly client: Client,
    readonly world: { server: GameServer; clock: TestClock },
  ) {
    const { app, director, RESTART } = client
    app.gameEvent.on(GameEvent.DEBUG_ERROR, (error: string) => this.errors.push(error))
    director.once(RESTART, () => {
      this.restarted = true
    })
  }

  get app() {
    return this.client.app
  }

  /** The game asked for a new run: `newPlayer` with the same storage is one. */
  get hasRestarted() {
    return this.restarted
  }

  /** Goes on after an exception that a test has noted. */
  forgetErrors() {
    this.errors = []
  }

  /** What the server holds of this player. */
  get role() {
    return this.world.server.role(this.app.datamodel.Get('Player').playerData.pid)!
  }

  /** Presses start and waits until the role is in the game. */
  async enter() {
    await this.tap('btnEnterGame')
    await this.until('a role in the game', () => !this.shown('Loading'))
    // Nothing is advertised today: the box would hide what a test looks at.
    this.client.pushBox.pushViewCount = Number.POSITIVE_INFINITY
    await this.seconds(1)
  }

  // ---- time

  /** So many frames, with all that loads or travels meanwhile. */
  async frames(count = 1) {
    for (let i = 0; i < count; i++) {
      this.world.clock.move(this.frameTime)
      this.client.director.step(this.frameTime)
      await this.settle()
    }
  }

  async seconds(time: number) {
    await this.frames(Math.ceil((time * 1000) / this.frameTime))
  }

  /** Frames until it is so; a test that waits longer than `limit` seconds of game time has failed. */
  async until(what: string, isSo: () => unknown, limit = 60) {
    for (let left = limit * 1000; left > 0; left -= this.frameTime) {
      if (isSo()) return
      await this.frames()
    }
    throw new Error(`${what}: not within ${limit} s`)
  }

  /** Looks at something else for so many ms: the page gets messages and no frames. */
  async lookAway(time: number, meanwhile = () => {}) {
    const { clock } = this.world
    this.app.net.node.see(false)
    for (let passed = 0; passed < time; passed += 4000) {
      clock.move(4000)
      await nextTurn()
    }
    meanwhile()
    this.app.net.node.see(true)
  }

  /** Loads and messages end between frames; an exception that the game caught fails the test. */
  private async settle() {
    do await nextTurn()
    while (this.client.assets.pending)
    failOnFaults()
    const [error] = this.errors
    if (error) throw new Error(error)
  }

  /** Asks the server past all screens. The result is the answer, or the code of a refusal. */
  async ask<Reply extends SC_Base>(request: { mi: Id<Reply> }) {
    let answer: Reply | number | undefined
    const keep = (reply: Reply | number) => {
      answer = reply
    }
    this.app.net.ask(request, keep, keep)
    await this.until(`the answer to ${request.mi}`, () => answer !== undefined)
    return answer as Reply | number
  }

  /** A developer command, such as `command('addItem', 2001001, 50)`. */
  async command(...words: (string | number)[]) {
    await this.ask(new CS_GM_COMMAND(words.map(String)))
    await this.frames()
  }

  /** What the server says stays on its way until the function that it returns is called. */
  holdAnswers() {
    const { line } = this
    const { onmessage } = line
    const held: MessageEvent[] = []
    line.onmessage = message => held.push(message)
    return async () => {
      line.onmessage = onmessage
      for (const message of held) onmessage!(message)
      await this.frames()
    }
  }

  /** The line breaks before the server's word about what the player does arrives. He is back a moment later. */
  async loseAnswer(act: () => Promise<void>) {
    this.line.onmessage = () => {}
    await act()
    this.app.net.node.closeSocket()
    await this.seconds(3)
  }

  // ---- eyes

  look(name: string): Node | null {
    return look(this.client.screen.scene, name)
  }

  find(name: string) {
    return find(this.client.screen.scene, name)
  }

  shown(name: string) {
    return !!this.look(name)
  }

  /** The words on a node, or on the first label below it. */
  text(name: string) {
    const { Label, RichText } = this.client
    const node = this.find(name)
    return (node.getComponentInChildren(Label) ?? node.getComponentInChildren(RichText))?.text ?? ''
  }

  // ---- hands

  /** Opens a screen by its name in the catalogue, as a button of the game would. */
  async open(name: keyof Client['UIID'], group: GroupName = 'Box', ...args: unknown[]) {
    const open = this.app.ui.Open as (...all: unknown[]) => void
    open.call(this.app.ui, group, this.client.UIID[name], true, ...args)
    const { UIID } = this.client
    const layer = this.app.ui.getGroup(group)!
    await this.until(`the screen ${name}`, () => layer.IsOpen(UIID[name]) && layer.isSeen)
    await this.frames(2)
  }

  /** A finger goes down and up in the node's middle. Whatever lies in front of it takes the touch. */
  async tap(name: string) {
    // Like a player it waits for a screen that is still on its way.
    for (let left = 60; left && !this.shown(name); left--) await this.frames()
    await this.tapNode(this.find(name))
  }

  /** Skips a replay, looks at its result and leaves that by this button. */
  async skipFight(leave = 'confirm') {
    await this.until('the fight', () => this.shown('skip'))
    await this.tap('skip')
    await this.until('the result', () => this.shown(leave))
    await this.seconds(0.6)
    await this.tap(leave)
  }

  /** Taps a row or cell of a list. */
  async tapRow(list: string, index: number) {
    const row = this.find(list).getComponent(this.client.List)?.getItemByListId(index)
    if (!row) throw new Error(`"${list}" shows no row ${index}`)
    await this.tapNode(row)
  }

  private async tapNode(node: Node) {
    const { touchStart, touchEnd, isComing } = this.client
    await this.until(`"${node.name}" to be seen`, () => !isComing(node))
    // It may have come since the last frame, and stands elsewhere once it is drawn.
    await this.frames()
    const point = middle(node)
    // A faster tap would be half of a double tap.
    this.world.clock.move(200)
    touchStart(0, point)
    await this.frames()
    touchEnd(0, point)
    await this.frames()
  }

  async drag(name: string, dx: number, dy: number, seconds = 0.2) {
    const { touchStart, touchMove, touchEnd } = this.client
    const from = middle(this.find(name))
    const steps = Math.max(2, Math.round(seconds * 60))
    touchStart(0, from)
    for (let i = 1; i <= steps; i++) {
      await this.frames()
      touchMove(0, { x: from.x + (dx * i) / steps, y: from.y + (dy * i) / steps })
    }
    touchEnd(0, { x: from.x + dx, y: from.y + dy })
    await this.frames()
  }

  /** Taps an edit box, types and leaves it. */
  async type(name: string, text: string) {
    await this.tap(name)
    const box = this.find(name).getComponentInParent(this.client.EditBox)
    if (!box?.isFocused) throw new Error(`"${name}" takes no text`)
    box.typed(text)
    box.blur()
    await this.frames()
  }
}
