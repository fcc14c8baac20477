import type { Tables } from '../../rows'

/** Forms of a constant. */
const texts = 0
const integers = 1
const number = 2
const pairs = 6

const constants: [id: number, form: number, data: string][] = [
  [9000001, integers, '12,12,12,12,15,15,15,15,15'],
  [9000002, number, '50'],
  [9000003, number, '5'],
  [9000004, integers, '0,200'], // gold for the first rename, the second and all later ones
  [9000010, pairs, '1,1;2,5;3,10;4,10'],
  [9000065, number, '720'],
  [9000066, number, '720'],
  [9000130, integers, '50,0,0,0,15'],
  [9000500, number, '240'],
  [9000501, integers, '6,2'],
  [9000510, integers, '0,0,50'], // the second: gold for new faces among the recommended friends
  [9000520, integers, '10,10'],
  [9000530, integers, '30,60,120,240'],
  [9000540, integers, '4,5,6'],
  [9000541, integers, '35,35,35'],
  [9000542, integers, '8000,11000'],
  [9000543, integers, '50,7'], // entries of the camp log
  [9000544, number, '1'], // gold for each minute left on a camp box
  [9000545, integers, '30,100,300,500,1000'],
  [9000600, integers, '5,10,120,200'],
  [9000601, integers, '700,1'], // partner level that opens medicine, and the first medicine
  [9000610, integers, '10,30'], // tower keys that light the badge
  [9000611, number, '100'],
  [9000612, number, '25'],
  [9000613, integers, '0,50,100'], // gold for each revival on the map; nobody comes back more often
  [9000614, pairs, '6100000,7000010'], // stage, place on the map that opens with it
  [9000700, number, '1.2'], // normal game speed
  [9000710, number, '1000'],
  [9000711, integers, '5,8140200,50,2,1'],
  [9000720, integers, '200,6100049,30'],
  [9000730, number, '8'], // supply raids a day
  [9000740, number, '1'], // free fights a day in the local arena
  [9000741, number, '3'], // free fights a day in the cross-server arena
  [
    9000800, // title and text of each page of the story
    texts,
    'Story.title.001,Story.desc.001;Story.title.002,Story.desc.002;Story.title.003,Story.desc.003',
  ],
  [9000900, texts, '#FFFFFF,#E7D33E,#8AD672,#72CED6,#727AD6,#BA72D6,#E4793D,#E73E3E'], // emblems of raids
  [9000910, number, '6100010'],
  [9000920, number, '500'], // milliseconds before a pass advertisement can be closed
  [9000930, number, '10'],
  [9000940, number, '3'],
]

export const tables: Tables = {
  discrete_data: constants.map(([id, type, data]) => ({ id, type, data })),
}
