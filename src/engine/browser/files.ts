import type { FileInfo, FileReader } from '../files'
import { patiently } from '../patiently'
import { FilePicture } from '../pictures/filePicture'

/** What somebody waits for comes first; then what will be needed soon; last what can be missed. */
type Urgency = 'now' | 'soon' | 'last'

/** A download begins when fewer than this run. */
const AT_ONCE: Record<Urgency, number> = { now: 6, soon: 2, last: 1 }

/** Milliseconds that the line has to be free before something comes that can be missed. */
const FREE = 1000

const waiting: Record<Urgency, (() => void)[]> = { now: [], soon: [], last: [] }
let running = 0
let freeSince = 0

function beginNext() {
  const isFree = performance.now() - freeSince >= FREE
  for (const urgency of ['now', 'soon', 'last'] as const) {
    if (urgency === 'last' && !isFree) continue
    while (waiting[urgency].length && running < AT_ONCE[urgency]) {
      running++
      waiting[urgency].shift()!()
    }
  }
  if (!running && waiting.last.length) setTimeout(beginNext, FREE)
}

async function get<T>(
  file: string,
  { hash }: FileInfo,
  read: (response: Response) => Promise<T>,
  urgency: Urgency = 'now',
) {
  await new Promise<void>(begin => {
    waiting[urgency].push(begin)
    beginNext()
  })
  try {
    return await patiently(async () => {
      // The stamp in the address lets browsers keep a file for good.
      const response = await fetch(`/${file}?${hash}`, { priority: urgency === 'now' ? 'auto' : 'low' })
      if (!response.ok) throw new Error(`${file}: ${response.status} ${response.statusText}`)
      return read(response)
    })
  } finally {
    running--
    freeSince = performance.now()
    beginNext()
  }
}

/** Reads generated files from the server that sent the page. */
export const pageFiles: FileReader = {
  json: async (file, info) => info.json ?? get(file, info, response => response.json()),
  sound: (file, info) => get(file, info, response => response.arrayBuffer(), 'last'),
  picture: (file, info, resolution) =>
    new FilePicture({
      width: info.width! / resolution,
      height: info.height! / resolution,
      resolution,
      async fetch() {
        const picture = await get(file, info, response => response.blob())
        return createImageBitmap(picture, { premultiplyAlpha: 'premultiply' })
      },
    }),
  // The browser keeps them until they are drawn.
  ahead: (file, info) => get(file, info, response => response.blob(), 'soon').catch(() => {}),
}
