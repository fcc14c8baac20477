/*
 * Plays a silent clip of one second on fake time, acts on it after 400 ms and compares when it
 * ended with the row's last value. Null means that no end came in the 20400 ms watched.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AudioClip, type AudioHandle, SilentAudio } from './audio'
import { host } from './host'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

test.each<[string, boolean, (sound: AudioHandle) => void, number | null]>([
  ['ends after its time', false, () => {}, 1000],
  ['does not end while it loops', true, () => {}, null],
  [
    'stands still while it is paused',
    false,
    sound => {
      // 400 ms played, 5000 paused and 600 left make 6000. The doubled calls must neither subtract
      // time twice nor start a second timer.
      sound.pause()
      sound.pause()
      vi.advanceTimersByTime(5000)
      sound.resume()
      sound.resume()
    },
    6000,
  ],
  [
    'never ends once stopped',
    false,
    sound => {
      // Stopping leaves no time, so resuming starts no timer.
      sound.stop()
      sound.resume()
    },
    null,
  ],
])('a silent sound %s', (_, loop, act, end) => {
  const began = host.now()
  const sound = new SilentAudio(host).play(new AudioClip('horn', { duration: 1 }), { loop, volume: 1 })
  let ended: number | null = null
  sound.onended = () => {
    ended = host.now() - began
  }
  vi.advanceTimersByTime(400)
  act(sound)
  vi.advanceTimersByTime(20000)
  expect(ended).toBe(end)
})
