import type { Duplex } from 'node:stream'

/** Lines with an answer on them, and those where nothing is in a hurry. */
const urgent = new Set<Duplex>()
const patient = new Set<Duplex>()

/** Longest wait of what can wait, in ms. */
const PATIENCE = 1000
/** So many hear a chat line before the next requests are read: nobody waits until thousands have heard it. */
const AT_ONCE = 50

let timer: NodeJS.Timeout | undefined

/**
 * Call it before something is said on a line: all that is said at once leaves in one piece. What can wait leaves with the next
 * answer, or within a second.
 */
export function hold(line: Duplex, canWait = false) {
  if (!line.writableCorked) line.cork()
  if (urgent.has(line)) return
  if (canWait) {
    patient.add(line)
    if (!timer) timer = setTimeout(releasePatient, PATIENCE)
    return
  }
  patient.delete(line)
  urgent.add(line)
  if (urgent.size === 1) process.nextTick(release, urgent)
}

function release(lines: Set<Duplex>, most = Number.POSITIVE_INFINITY) {
  for (const line of [...lines].slice(0, most)) {
    lines.delete(line)
    line.uncork()
  }
}

function releasePatient() {
  release(patient, AT_ONCE)
  if (patient.size) setImmediate(releasePatient)
  else timer = undefined
}

let last = { text: '', bytes: Buffer.alloc(0) }

/** What many hear is turned into bytes once. */
export function asBytes(text: string) {
  if (last.text !== text) last = { text, bytes: Buffer.from(text) }
  return last.bytes
}
