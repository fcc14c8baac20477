import { Prefab } from '@/engine/assets'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import { finish, type Making } from '@/engine/layout'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { app } from '../app'
import { getBundleUrl } from '../bundle'
import { logger } from '../logger'
import { pcall, reportError } from '../pcall'

interface CreateOptions<P = unknown> {
  callback(node: Node, id: number, paras: P): void
  errorCallBack?(error: unknown): void
  /** Receiver of both callbacks. */
  target?: unknown
  /** Handed to the callback as it is. */
  paras?: P
}

interface PrefabEntry {
  prefab: Prefab | null
  /** Why there is none. All who wait hear it; whoever asks afterwards has it loaded again. */
  err: unknown
  /** Requests that wait for this prefab, oldest first. */
  ids: number[]
  /** The instance for the first of them, and what is still to do for it. */
  made: Node | null
  making: Making | null
  /** Living instances. */
  refCount: number
  /** Its first instance is made before anybody asks for it. */
  isEarly: boolean
}

interface NodeRecord {
  /** The instance, once it exists. */
  node: NodeObject | null
  options: CreateOptions
}

/** Marks the root of an instance, so that it is accounted for however it is destroyed. */
export class NodeObject extends Component {
  assetName = ''
  id = 0

  override detached() {
    app.node.DestoryNodeObject(this)
  }
}

/** Makes instances of prefabs by path and keeps a prefab loaded as long as one of them lives. */
export class NodeManager {
  private assetDic = new Map<string, PrefabEntry>()
  private nodeMap = new Map<number, NodeRecord>()
  private onlyid = 0
  private root = new Node('Nodes')

  constructor() {
    screen.scene.addChild(this.root)
  }

  /** Gives the request's id at once; the instance comes with a later frame. */
  CreateNode<P>(path: string, options: CreateOptions<P>) {
    const id = ++this.onlyid
    this.nodeMap.set(id, { node: null, options: options as CreateOptions })
    const entry = this.assetDic.get(path) ?? this.load(path)
    entry.ids.push(id)
    entry.isEarly = false
    return id
  }

  /** Makes an instance while there is time, for whoever asks first. */
  prepare(path: string) {
    if (!this.assetDic.has(path)) this.load(path).isEarly = true
  }

  Has(id: number) {
    return !!this.nodeMap.get(id)?.node
  }

  /** Destroys an instance or cancels its request. */
  DestoryId(id: number) {
    const record = this.nodeMap.get(id)
    if (record?.node) this.DestoryNodeObject(record.node)
    else this.nodeMap.delete(id)
  }

  DestoryNode(node: Node) {
    const marker = node.getComponent(NodeObject)
    if (marker) this.DestoryNodeObject(marker)
    else logger.error('不是通过NodeManager创建的节点仔调用NodeManager销毁')
  }

  /** Every instance in the subtree, the parent included. */
  DestoryChilds(parent: Node) {
    if (!parent.isValid) return
    for (const marker of parent.getComponentsInChildren(NodeObject)) this.DestoryNodeObject(marker)
  }

  /** Counts an instance off exactly once. */
  DestoryNodeObject(marker: NodeObject) {
    if (!this.nodeMap.delete(marker.id)) return
    if (marker.node.isValid) marker.node.destroy()
    const entry = this.assetDic.get(marker.assetName)
    if (entry?.prefab) entry.refCount--
  }

  /** Many instances at once come over some frames, a large one too. It is handed over in a frame of its own. */
  tick() {
    const hasTime = director.spareTime()
    for (const [path, entry] of this.assetDic) {
      const isLoading = !entry.prefab && !entry.err
      if (isLoading) continue
      if (entry.isEarly) {
        make(entry, hasTime)
        entry.isEarly = !entry.err
      }
      // A callback may ask for the same path again: that request waits for the next frame.
      for (let due = entry.ids.length; due; due--) {
        if (this.nodeMap.has(entry.ids[0])) make(entry, hasTime)
        if (!hasTime()) return
        this.serve(path, entry, entry.ids.shift()!)
      }
      if (entry.refCount > 0 || entry.ids.length || entry.isEarly) continue
      // What nobody waits for any more still holds pictures.
      if (entry.making) entry.made = finish(entry.making)
      entry.made?.destroy()
      entry.prefab?.decRef()
      this.assetDic.delete(path)
    }
  }

  private load(path: string) {
    const entry: PrefabEntry = {
      prefab: null,
      err: null,
      ids: [],
      made: null,
      making: null,
      refCount: 0,
      isEarly: false,
    }
    this.assetDic.set(path, entry)
    const { bundleName, url } = getBundleUrl(path)
    app.res.load(bundleName, url, Prefab, (error, prefab) => {
      if (error) {
        entry.err = error
        logger.error(`资源加载异常${path} : ${error}`)
      } else {
        entry.prefab = prefab.addRef()
      }
    })
    return entry
  }

  private serve(path: string, entry: PrefabEntry, id: number) {
    const record = this.nodeMap.get(id)
    if (!record) {
      logger.error('加载工程中节点被删除: ', path)
      return
    }
    const { callback, errorCallBack, target, paras } = record.options
    const node = entry.made
    entry.made = null
    if (!node) {
      this.nodeMap.delete(id)
      if (errorCallBack) pcall(errorCallBack, target, entry.err)
      return
    }
    entry.refCount++
    const marker = node.addComponent(NodeObject)
    marker.assetName = path
    marker.id = id
    record.node = marker
    this.root.addChild(node)
    pcall(callback, target, node, id, paras)
  }
}

/** Goes on while there is time. A layout that can't be made fails like one that can't be loaded. */
function make(entry: PrefabEntry, hasTime: () => boolean) {
  if (!entry.prefab || entry.made) return
  try {
    entry.making ??= entry.prefab.stepwise()
    while (!entry.made && hasTime()) entry.made = entry.making.next().value ?? null
  } catch (error) {
    reportError(error)
    entry.prefab.decRef()
    entry.prefab = null
    entry.making = null
    entry.err = error
  }
  if (entry.made) entry.making = null
}
