import { vehiclePart } from '../../goods'
import { range, type Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/** Places for parts, as the drawn vehicle names them: ram, side plate, engine and turret. */
type Place = 'Q' | 'C' | 'H' | 'D'

export const iceCreamTruck = 3600002
export const fireEngine = 3600003

interface Car {
  name: Words
  intro: Words
  condition: Words
  quality: number
  places: Place[]
}

const cars: Car[] = [
  {
    name: ['老校车', 'Old School Bus'],
    intro: ['载过三十年的熊孩子，僵尸不算什么。', 'Thirty years of school trips. A few zombies are nothing.'],
    condition: ['从一开始就陪着你', 'Yours from the very first day'],
    quality: 4,
    places: ['Q', 'H'],
  },
  {
    name: ['冰淇淋车', 'Ice Cream Truck'],
    intro: ['音乐关不掉，大家都习惯了。', "The jingle can't be turned off. You get used to it."],
    condition: ['在摩天楼战令中获得', 'Park your hopes on the Skyscraper Pass'],
    quality: 5,
    places: ['Q', 'C', 'H'],
  },
  {
    name: ['大脚消防车', 'Monster Fire Engine'],
    intro: ['比房子还高，比警报还响。', 'Taller than a house and louder than its own siren.'],
    condition: ['在摩天楼战令的高处获得', 'Waits near the top of the Skyscraper Pass'],
    quality: 6,
    places: ['Q', 'C', 'H', 'D'],
  },
]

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
  car: cars.map(({ name, intro, condition, quality, places }, i) => {
    const id = 3600001 + i
    return {
      id,
      name: say(`car.name.${id}`, name),
      holeSize: places.length,
      quality,
      jumpId: 34,
      skillAnger: 1,
      contion: say(`car.contion.${id}`, condition),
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
