import type { FileInfo, FileReader } from '../files'
import { patiently, reach } from '../patiently'
import { FilePicture } from '../pictures/filePicture'

/** What somebody waits for comes first; then what will be needed soon; last what can be missed. */
type Urgency = 'now' | 'soon' | 'last'

/** A download begins when fewer than this run. Browsers allow six, and a login wants one at once. */
const AT_ONCE: Record<Urgency, number> = { now: 4, soon: 3, last: 1 }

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

/** Runs a download when it is its turn. */
async function inTurn<T>(urgency: Urgency, download: () => Promise<T>) {
  await new Promise<void>(begin => {
    waiting[urgency].push(begin)
    beginNext()
  })
  try {
    return await download()
  } finally {
    running--
    freeSince = performance.now()
    beginNext()
  }
}

const request = <T>(
  file: string,
  { hash }: FileInfo,
  priority: RequestPriority,
  read: (response: Response) => Promise<T>,
) =>
  patiently(async () => {
    // The stamp in the address lets browsers keep a file for good.
    const response = await reach(`/${file}?${hash}`, { priority })
    if (!response.ok) throw new Error(`${file}: ${response.status} ${response.statusText}`)
    return read(response)
  })

/** What somebody asked for is no longer fetched ahead. */
const asked = new Set<string>()
/** What comes before anybody asks for it, whole or nothing. */
const ahead = new Map<string, Promise<Response | null>>()

async function get<T>(
  file: string,
  info: FileInfo,
  read: (response: Response) => Promise<T>,
  urgency: Urgency = 'now',
) {
  asked.add(file)
  const coming = ahead.get(file)
  ahead.delete(file)
  const whole = await coming
  return whole
    ? read(whole)
    : inTurn(urgency, () => request(file, info, urgency === 'now' ? 'auto' : 'low', read))
}

const fetchAhead = (file: string, info: FileInfo) =>
  inTurn('soon', async () => {
    if (asked.has(file)) return
    const whole = request(file, info, 'low', async response => new Response(await response.blob()))
    const coming = whole.catch(() => null)
    ahead.set(file, coming)
    await coming
  })

/** Reads generated files from the server that sent the page. */
export const pageFiles: FileReader = {
  json: async (file, info) => info.json ?? get(file, info, response => response.json()),
  bytes: (file, info) => get(file, info, response => response.arrayBuffer()),
  // The music can be missed for a while, a blow can't.
  sound: (file, info, { loopStart }) =>
    get(file, info, response => response.arrayBuffer(), loopStart === undefined ? 'soon' : 'last'),
  picture(file, info, resolution) {
    const width = info.width!
    const height = info.height!
    return new FilePicture({
      width: width / resolution,
      height: height / resolution,
      resolution,
      async fetch() {
        const picture = await get(file, info, response => response.blob())
        const part = FilePicture.largest / Math.max(width, height)
        const smaller = part < 1 && {
          resizeWidth: Math.round(width * part),
          resizeHeight: Math.round(height * part),
        }
        return createImageBitmap(picture, { premultiplyAlpha: 'premultiply', ...smaller })
      },
    })
  },
  ahead: fetchAhead,
}
