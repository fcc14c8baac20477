import { TextureSource } from 'pixi.js'

interface FilePictureOptions {
  /** Size in design units. */
  width: number
  height: number
  resolution: number
  fetch(): Promise<ImageBitmap>
}

/**
 * A picture that comes from its file when it is drawn or waited for; until then nothing is seen of it. Only the
 * graphics card keeps it. What was thrown out there, or lost with it, comes from the file again.
 */
export class FilePicture extends TextureSource {
  /** Fetched pictures that are not wholly in the graphics card yet. */
  static readonly arrived: FilePicture[] = []
  /** Pixels that the graphics card takes in a row or column. */
  static largest = Number.POSITIVE_INFINITY
  /** How many are on their way. */
  static coming = 0
  override uploadMethodId = 'file'
  /** There from its arrival until the graphics card has all of it. */
  bitmap: ImageBitmap | null = null
  /** Lines of pixels that the graphics card has of it. */
  lines = 0
  /** On its way, until the graphics card has all of it. */
  private arrival: Promise<void> | null = null
  /** The graphics card has it. */
  isShown = false
  private done = () => {}
  private readonly fetch: () => Promise<ImageBitmap>

  constructor({ fetch, ...size }: FilePictureOptions) {
    super({
      ...size,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: true,
      scaleMode: 'linear',
      autoGarbageCollect: true,
    })
    this.fetch = fetch
    this.on('unload', () => {
      this.isShown = false
    })
  }

  /** Resolves when it can be seen. */
  show(): Promise<void> {
    if (this.isShown || this.destroyed) return Promise.resolve()
    this.arrival ??= this.load()
    return this.arrival
  }

  /** Somebody looks there already. */
  get isAwaited() {
    return !!this.arrival
  }

  get isUploaded() {
    return this.lines === this.bitmap?.height
  }

  /** The graphics card asks for the pixels: whether it got all of them just now. Otherwise they come. */
  finish() {
    this.isShown = this.isUploaded
    this.lines = 0
    if (this.isShown) this.free()
    else this.show().catch(() => {})
    return this.isShown
  }

  override destroy() {
    super.destroy()
    this.free()
  }

  private free() {
    this.bitmap?.close()
    this.bitmap = null
    this.done()
  }

  private async load() {
    FilePicture.coming++
    try {
      const bitmap = await this.fetch()
      if (this.destroyed) return bitmap.close()
      this.bitmap = bitmap
      await new Promise<void>(done => {
        this.done = done
        FilePicture.arrived.push(this)
      })
    } finally {
      FilePicture.coming--
      this.arrival = null
    }
  }
}

/** Can it be seen now? */
export const isShown = (source: TextureSource) => !(source instanceof FilePicture) || source.isShown

/** Resolves when a picture can be seen, which may have to come first. */
export const whenShown = (source: TextureSource) =>
  source instanceof FilePicture ? source.show() : Promise.resolve()
