import { expect, test } from 'vitest'
import { effects } from './effects'
import { music } from './music'
import { RATE } from './track'

const loudest = (values: Float32Array) => values.reduce((most, value) => Math.max(most, Math.abs(value)), 0)

/** What the small speaker of a phone leaves: little below 500 Hz. */
function onPhone(channel: Float32Array) {
  const keep = Math.exp((-2 * Math.PI * 500) / RATE)
  let value = 0
  return channel.map((sample, i) => (value = keep * (value + sample - (channel[i - 1] ?? 0))))
}

test.each(Object.entries(effects))(
  '%s is heard at once on a phone, does not clip and fades out',
  (_, play) => {
    const { left, right } = play()
    for (const channel of [left, right]) {
      expect(loudest(onPhone(onPhone(channel)))).toBeGreaterThan(0.1)
      expect(loudest(channel)).toBeLessThan(0.89)
      expect(loudest(channel.slice(-20))).toBeLessThan(0.001)
      // A player cuts off what is quieter than this at the beginning.
      expect(loudest(channel.slice(0, 0.005 * RATE))).toBeGreaterThan(loudest(channel) / 10)
    }
  },
)

test('the music has an even level and turns back without a click', () => {
  const { left, right, length } = music()
  for (const channel of [left, right]) {
    expect(loudest(channel)).toBeLessThan(0.89)

    const levels: number[] = []
    for (let start = 0; start + 3 * RATE <= length; start += RATE) {
      const part = channel.subarray(start, start + 3 * RATE)
      levels.push(10 * Math.log10(part.reduce((sum, value) => sum + value * value, 0) / part.length))
    }
    expect(Math.max(...levels) - Math.min(...levels)).toBeLessThan(6)

    // How much the slope changes at each sample: a click stands out from its neighbours.
    const around = Float32Array.from({ length: 2000 }, (_, i) => channel[(length - 1000 + i) % length])
    const bends = around.slice(1, -1).map((value, i) => around[i] - 2 * value + around[i + 2])
    expect(loudest(bends.slice(997, 1001))).toBeLessThanOrEqual(loudest(bends.slice(0, 990)) + 0.002)
  }
})
