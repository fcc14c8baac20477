/*
 * Plays sounds in named groups and shares clips and sources between plays of the same url. A play
 * gets its id at once and sounds later: when its clip has loaded or, if the clip is there, at the
 * end of the frame. A source that ended or was stopped rests in a pool, where the next play finds
 * it. `tick` has to run regularly, as it destroys sources that rested too long, and the last one
 * to go gives the clip back.
 */
import { AudioClip } from '@/engine/audio'
import { AUDIO_ENDED, AudioSource } from '@/engine/audioSource'
import { AFTER_UPDATE, director } from '@/engine/director'
import { host } from '@/engine/host'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { app } from './app'
import { getBundleUrl } from './bundle'
import { genOnlyId } from './ids'
import { logger } from './logger'

/** What plays all the time. */
export const MUSIC = 'audio/今天铲屎的不在家'
/** Time after which a source that nobody plays is destroyed. */
const KEEP_TIME = 15000

/**
 * Stands in `audios` until the play ends, is stopped or fails to load. `source` is null until the
 * sound starts, and `volume` is without the group's share.
 */
interface PlayRecord {
  id: number
  url: string
  loop: boolean
  volume: number
  source: AudioSource | null
}

/**
 * `clip` is null while it loads. `refCount` includes sources that rest in a pool or wait for the
 * frame to end.
 */
interface ClipEntry {
  clip: AudioClip | null
  /** Plays that wait for the clip. */
  ids: number[]
  /** Sources that were made with it. */
  refCount: number
}

interface PooledSource {
  audioSource: AudioSource
  time: number
}

/** Sounds with a common volume. */
export class AudioGroup {
  private groupRoot: Node
  private clips = new Map<string, ClipEntry>()
  private audios = new Map<number, PlayRecord>()
  /**
   * Each pool has its longest resting source first.
   */
  private pools = new Map<string, PooledSource[]>()
  private loudness = 1

  constructor(name: string, root: Node) {
    this.groupRoot = new Node(name)
    root.addChild(this.groupRoot)
  }

  get volume() {
    return this.loudness
  }

  /**
   * Sounds that have started change at once: a play of 0.5 in a group set to 0.4 gets 0.2. The
   * others read the value in `start`.
   */
  set volume(value: number) {
    this.loudness = value
    for (const { source, volume } of this.audios.values()) if (source) source.volume = volume * value
  }

  /** The sound starts later, under the id that it gets here. */
  Play(url: string, loop = false, volume = 1) {
    const record: PlayRecord = { id: genOnlyId(), url, loop, volume, source: null }
    // The load and the end of the frame look the record up by its id; if it is gone, the play was
    // stopped.
    this.audios.set(record.id, record)
    const entry = this.clips.get(url)
    // Plays that come during a load join its list, so one load serves them all.
    if (entry?.clip) this.startLater(record, entry)
    else if (entry) entry.ids.push(record.id)
    else this.load(url, record.id)
    return record.id
  }

  /**
   * An id that is unknown or has ended does nothing. Before the sound starts, taking the record
   * away is enough to cancel it.
   */
  Stop(id: number) {
    const record = this.audios.get(id)
    if (!record) return
    this.audios.delete(id)
    if (record.source?.isValid) this.recovery(record.url, record.source)
  }

  Pause(id: number) {
    this.audios.get(id)?.source?.pause()
  }

  Resume(id: number) {
    this.audios.get(id)?.source?.resume()
  }

  tick() {
    const now = host.date()
    for (const [url, pool] of this.pools) {
      // The first source has rested longest, so the loop may end at the first one that is young
      // enough.
      while (pool.length && now - pool[0].time > KEEP_TIME) this.drop(url, pool.shift()!.audioSource)
      if (!pool.length) this.pools.delete(url)
    }
  }

  /** Cancels the starts that wait for the end of the frame. */
  Release() {
    director.targetOff(this)
  }

  private load(url: string, id: number) {
    const entry: ClipEntry = { clip: null, ids: [id], refCount: 0 }
    // Entered before the load begins, so that the next play finds it and doesn't load again.
    this.clips.set(url, entry)
    const { bundleName, url: path } = getBundleUrl(url)
    app.res.load(bundleName, path, AudioClip, (error, clip) => {
      if (error) logger.error(error)
      else entry.clip = clip.addRef()
      for (const waiting of entry.ids) {
        const record = this.audios.get(waiting)
        if (!record) logger.error('加载工程中节点被删除')
        else if (error) this.audios.delete(waiting)
        else this.start(record, this.createAudioSource(url, entry))
      }
      // Without a source, because the load failed or every play was stopped, the entry goes and a
      // later play loads anew.
      if (!entry.refCount) this.forget(url, entry)
    })
  }

  /** A play that is stopped before the frame ends never sounds. */
  private startLater(record: PlayRecord, entry: ClipEntry) {
    const { url } = record
    // Frames may rest for hours. The source keeps the clip until then.
    const source = this.pools.get(url)?.shift()?.audioSource ?? this.createAudioSource(url, entry)
    // A `Stop` in the meantime found no source in the record, so the source goes to the pool here.
    const begin = () => {
      if (this.audios.has(record.id)) this.start(record, source)
      else this.recovery(url, source)
    }
    director.once(AFTER_UPDATE, begin, this)
  }

  private start(record: PlayRecord, source: AudioSource) {
    const { node } = source
    record.source = source
    node.active = true
    source.loop = record.loop
    source.volume = record.volume * this.loudness
    // A source from the pool may still carry the listener of a play that was stopped before its
    // end.
    node.removeAllListeners()
    if (!record.loop) node.once(AUDIO_ENDED, () => this.Stop(record.id))
    source.play()
  }

  private createAudioSource(url: string, entry: ClipEntry) {
    const node = new Node(url)
    this.groupRoot.addChild(node)
    const source = node.addComponent(AudioSource)
    source.clip = entry.clip
    entry.refCount++
    return source
  }

  /**
   * Leaves `refCount` alone: a resting source still holds its clip.
   */
  private recovery(url: string, audioSource: AudioSource) {
    audioSource.stop()
    audioSource.node.active = false
    const pool = this.pools.get(url) ?? []
    pool.push({ audioSource, time: host.date() })
    this.pools.set(url, pool)
  }

  private drop(url: string, source: AudioSource) {
    source.node.destroy()
    // The entry is there, since it stays as long as one of its sources counts.
    const entry = this.clips.get(url)!
    if (!--entry.refCount) this.forget(url, entry)
  }

  private forget(url: string, { clip }: ClipEntry) {
    this.clips.delete(url)
    clip?.decRef()
  }
}

/** Music and sounds, in groups. */
export class AudioModule {
  private root = new Node('AudioRoot')
  private groups = new Map<string, AudioGroup>()

  constructor() {
    screen.scene.addChild(this.root)
  }

  AddGroup(name: string) {
    this.groups.set(name, new AudioGroup(name, this.root))
  }

  GetGroup(name: string) {
    return this.groups.get(name)
  }

  /** Nothing sounds in a group that was never added. */
  Play(group: string, url: string, loop = false, volume = 1) {
    return this.groups.get(group)?.Play(url, loop, volume)
  }

  /**
   * A group knows only its own plays, so `group` must be the one that `Play` was given.
   */
  Stop(group: string, id: number) {
    this.groups.get(group)?.Stop(id)
  }

  tick() {
    for (const group of this.groups.values()) group.tick()
  }

  Release() {
    for (const group of this.groups.values()) group.Release()
  }
}
