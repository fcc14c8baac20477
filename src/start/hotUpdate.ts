/*
 * Brings a native app up to date before the game begins; without native files the game is launched
 * directly. The screen creates an updater, checks for a newer version and fetches it if there is
 * one. Every path then ends in one of two ways: `goOn` removes the screen and launches with the
 * files at hand, or `restart` puts the new folders first and starts the engine again. The updater
 * has a single event handler, which is swapped as the phases change and cleared at the end.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { logger } from '@/core/logger'
import { assets, Prefab } from '@/engine/assets'
import { View } from '@/engine/component'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import type { NativeFiles, UpdateEvent, Updater } from '@/engine/nativeFiles'
import type { Label } from '@/engine/pictures/label'
import { screen } from '@/engine/screen'
import type { ProgressBar } from '@/engine/widgets/progressBar'

const FOLDER = 'zaverizad-remote-asset'
/** The native app reads it before the next start. */
const SEARCH_PATHS = 'HotUpdateSearchPaths'
const RESTART_DELAY = 1000

/** Why there is nothing to fetch. */
const SKIPPED: Partial<Record<UpdateEvent['code'], string>> = {
  noLocalManifest: 'No local manifest file found, hot update skipped.',
  noRemoteManifest: 'Fail to download manifest file, hot update skipped.',
  upToDate: 'Already up to date with the latest remote version.',
}

/** Calls `launch` with the newest files in place. Only a native app has any to fetch. */
export async function updateFiles(launch: () => void) {
  if (!host.files) return launch()
  const node = (await assets.load('resources', 'ui/HotUpdate', Prefab)).create()
  // Must come before the node joins the scene, since `onLoad` already needs `files`.
  Object.assign(node.getComponent(HotUpdate)!, { files: host.files, launch })
  screen.scene.addChild(node)
  node.worldPosition = screen.center
}

/** Fetches newer files of a native app, then begins the game. */
export class HotUpdate extends View {
  /** The newest version that was seen. */
  static version = ''

  prog!: ProgressBar
  percent!: Label
  version!: Label
  manifestUrl = 'project.manifest'
  files!: NativeFiles
  launch!: () => void
  private updater!: Updater

  override onLoad() {
    this.show(0)
    this.updater = this.files.createUpdater({
      folder: (this.files.writablePath || '/') + FOLDER,
      // Besides comparing, this is where the remote version becomes known, so the label and the
      // static field are set even when nothing newer exists.
      compare: (local, remote) => {
        logger.info(`JS Custom Version Compare: version A is ${local}, version B is ${remote}`)
        HotUpdate.version = remote
        this.version.text = remote
        return compareVersions(local, remote)
      },
      // Hex digits may come in either case; the computed ones are small, so the given digest is
      // lowered to match.
      verify: (content, digest) => bytesToHex(sha256(content)) === digest.toLowerCase(),
    })
  }

  override start() {
    logger.warn('检查热更')
    if (!this.updater.loadManifest(this.manifestUrl)) return this.goOn()
    // The handler is set before the check begins, so that no event is lost.
    this.updater.onEvent = event => this.onCheck(event)
    this.updater.check()
  }

  private onCheck({ code }: UpdateEvent) {
    logger.info('Code: ', code)
    const reason = SKIPPED[code]
    if (reason) {
      logger.warn(reason)
      logger.warn('没有更新')
      this.goOn()
    }
    // Also ends the skipped cases above, whose codes are never 'newVersion'. Other codes are just
    // logged, and the check continues.
    if (code !== 'newVersion') return
    logger.warn('有更新')
    // From here on events belong to the download; the handler must change before `update` sends
    // any.
    this.updater.onEvent = event => this.onUpdate(event)
    this.updater.update()
  }

  private onUpdate(event: UpdateEvent) {
    if (event.code === 'progress') return this.show(event.fraction)
    if (event.code === 'finished') return this.restart()
    // The old files are whole; the next start tries again.
    logger.error('hot update: ', event.code)
    this.goOn()
  }

  private restart() {
    logger.warn('needRestart')
    this.updater.onEvent = null
    // Earlier paths win, so new files hide the old ones, which stay as a fallback for whatever was
    // not replaced: 'new/' before 'app/'. The list is stored for the next start of the app and set
    // at once for the restart below.
    const paths = [...this.updater.searchPaths(), ...this.files.searchPaths]
    host.storage.setItem(SEARCH_PATHS, JSON.stringify(paths))
    this.files.searchPaths = paths
    host.setTimeout(() => director.restart(), RESTART_DELAY)
  }

  private goOn() {
    // Cleared first, so that a later event can't launch the game a second time or touch the
    // destroyed screen.
    this.updater.onEvent = null
    this.node.destroy()
    this.launch()
  }

  private show(progress: number) {
    this.prog.progress = progress
    // Rounded down, so 0.999 shows 99% and 100% appears only when the fraction reaches 1.
    this.percent.text = `${Math.floor(progress * 100)}%`
  }
}

/** Negative when the remote version is newer. */
function compareVersions(local: string, remote: string) {
  const own = local.split('.')
  const other = remote.split('.')
  // The first part that differs decides. A part the remote version lacks counts as 0, so '1.0.1'
  // against '1.0' gives 1.
  for (const [i, part] of own.entries()) {
    const difference = Number.parseInt(part, 10) - Number.parseInt(other[i] ?? '0', 10)
    if (difference) return difference
  }
  // All own parts were equal, so extra remote parts make it newer, even a zero: '1.0' against
  // '1.0.0' gives -1.
  return other.length > own.length ? -1 : 0
}
