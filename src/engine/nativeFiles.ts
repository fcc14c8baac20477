/** What an updater tells while it checks and fetches. */
export type UpdateEvent =
  | { code: 'noLocalManifest' | 'noRemoteManifest' | 'upToDate' | 'newVersion' | 'failed' | 'finished' }
  /** Files fetched, from 0 to 1. */
  | { code: 'progress'; fraction: number }

export interface UpdaterOptions {
  /** Folder for what it fetches. */
  folder: string
  /** Negative when the remote version is newer. */
  compare(local: string, remote: string): number
  /** Whether a fetched file is what its manifest says. It is refused otherwise. */
  verify(content: Uint8Array, digest: string): boolean
}

/** Compares the game's files with those of its host and fetches what changed. */
export interface Updater {
  onEvent: ((event: UpdateEvent) => void) | null
  /** Reads the manifest that came with the app; false when it can't. */
  loadManifest(path: string): boolean
  check(): void
  update(): void
  /** Where the files of the newest manifest lie. */
  searchPaths(): string[]
}

/** The files of a native app. */
export interface NativeFiles {
  /** Folder that the app may write to, with its last slash. */
  writablePath?: string
  /** Where the game's files are looked for, the first place first. */
  searchPaths: string[]
  createUpdater(options: UpdaterOptions): Updater
}
