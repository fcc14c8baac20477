import { vehiclePart } from '@/config/goods'
import { Shortcut } from '@/config/shortcut'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/** Places for parts, as the drawn vehicle names them: ram, side plate, engine and turret. */
type Place = 'Q' | 'C' | 'H' | 'D'

interface Car {
  name: Words
  intro: Words
  quality: number
  /** Floor of the Skyscraper Pass on which it waits. The first car is there from the beginning. */
  floor?: number
  places: Place[]
}

const cars: Car[] = [
  {
    name: ['老校车', 'Old School Bus'],
    intro: ['载过三十年的熊孩子，僵尸不算什么。', 'Thirty years of school trips. A few zombies are nothing.'],
    quality: 4,
    places: ['Q', 'H'],
  },
  {
    name: ['冰淇淋车', 'Ice Cream Truck'],
    intro: ['音乐关不掉，大家都习惯了。', "The jingle can't be turned off. You get used to it."],
    quality: 5,
    floor: 300,
    places: ['Q', 'C', 'H'],
  },
  {
    name: ['大脚消防车', 'Monster Fire Engine'],
    intro: ['比房子还高，比警报还响。', 'Taller than a house and louder than its own siren.'],
    quality: 6,
    floor: 1200,
    places: ['Q', 'C', 'H', 'D'],
  },
]

const carId = (place: number) => 3600001 + place

/** Cars that the Skyscraper Pass gives to everybody. */
export const carPrizes = cars.flatMap(({ floor }, i) => (floor ? { floor, car: carId(i) } : []))

const condition = (floor?: number): Words =>
  floor
    ? [`摩天楼战令第${floor}层免费奖励`, `Free on floor ${floor} of the Skyscraper Pass`]
    : ['从一开始就陪着你', 'Yours from the very first day']

/** Parts for the next level from some levels on; in between the price climbs in even steps. */
const prices: [level: number, count: number, step: number][] = [
  [1, 20, 10],
  [102, 30, 10],
  [202, 40, 10],
  [419, 100, 10],
  [758, 500, 10],
  [899, 1000, 100],
  [919, 1100, 100],
  [994, 1600, 100],
]

const price = (level: number) => {
  const next = prices.findIndex(([from]) => from > level)
  const [from, low, step] = prices.at(next === -1 ? -1 : next - 1)!
  if (next === -1) return low
  const [to, high] = prices[next]
  return low + step * Math.floor((((level - from) / (to - from)) * (high - low)) / step)
}

export const tables: Tables = {
  car: cars.map(({ name, intro, quality, floor, places }, i) => {
    const id = carId(i)
    return {
      id,
      name: say(`car.name.${id}`, name),
      holeSize: places.length,
      quality,
      jumpId: Shortcut.TOWER_PASS,
      skillAnger: 1,
      contion: say(`car.contion.${id}`, condition(floor)),
      intro: say(`car.intro.${id}`, intro),
      model: 7004000 + i,
      actionlist: ['idle01', 'attack01'],
      skinicon: places.map(place => range(2, 7, grade => `atlas-Car:part_${place}${grade}`)),
      skinsite: places.map(place => range(1, 7, grade => `${place}${grade}`)),
    }
  }),

  car_level: [
    {
      id: 1,
      attribute: [1, 3, 2],
      value: [50, 12, 330],
      upattribute: [1, 3, 2],
      upattValues: [20, 4.8, 132],
    },
  ],

  car_level_cost: range(1, 1000, id => ({ id, upgradeCosts: [1, vehiclePart, price(id)] })),
}
