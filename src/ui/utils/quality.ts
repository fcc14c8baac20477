import { PLAIN_FRAME } from '@/ui/kit/style'

/** A picture or colour for each grade, from 1 on. */
const grades = <T>(...values: T[]): Readonly<Record<number, T>> =>
  Object.fromEntries(values.map((value, i) => [i + 1, value]))

/** Grades of items: grey, green, blue, purple, orange, red, gold. */
export const ItemQualityBKImg = grades(
  PLAIN_FRAME,
  'atlas-Icons:tongbantubiao_di02',
  'atlas-Icons:tongbantubiao_di03',
  'atlas-Icons:tongbantubiao_di04',
  'atlas-Icons:tongbantubiao_di05',
  'atlas-Icons:tongbantubiao_di06',
  'atlas-Icons:tongbantubiao_di07',
)

export const EquipQualityBkImg = grades(
  'atlas-Icons:zhangbeitubiao_di01',
  'atlas-Icons:zhangbeitubiao_di02',
  'atlas-Icons:zhangbeitubiao_di03',
  'atlas-Icons:zhangbeitubiao_di04',
  'atlas-Icons:zhangbeitubiao_di05',
  'atlas-Icons:zhangbeitubiao_di06',
  'atlas-Icons:zhangbeitubiao_di07',
)

export const QualityText = grades(
  'Public.Quality1',
  'Public.Quality2',
  'Public.Quality3',
  'Public.Quality4',
  'Public.Quality5',
  'Public.Quality6',
  'Public.Quality7',
)

export const EquipQualityText = grades(
  'Equip.quality1',
  'Equip.quality2',
  'Equip.quality3',
  'Equip.quality4',
  'Equip.quality5',
  'Equip.quality6',
  'Equip.quality7',
)

/** Tall cards. */
export const BigQualityImgURL = grades(
  'atlas-Partner:tongbankong_di11',
  'atlas-Partner:tongbankong_di09',
  'atlas-Partner:tongbankong_di10',
  'atlas-Partner:tongbankong_di02',
  'atlas-Partner:tongbankong_di03',
  'atlas-Partner:tongbankong_di01',
  'atlas-Partner:tongbankong_di04',
)

export const EquipQualityColor = grades(
  '#c4c4c4',
  '#7ca756',
  '#418bb7',
  '#d154ea',
  '#ed7256',
  '#f25862',
  '#d1b71a',
)

/** Partners have grades of their own, 1 to 4, that look like those of items from 4 on. */
export const PartnerQualityImgURL = grades(
  'atlas-Icons:tongbantubiao_di04',
  'atlas-Icons:tongbantubiao_di05',
  'atlas-Icons:tongbantubiao_di06',
  'atlas-Icons:tongbantubiao_di07',
)

export const PartnerQualityColor = grades('#d154ea', '#ed7256', '#f25862', '#fff723')

/** The same colour for a picture. */
export const partnerTint = (quality: number) => Number.parseInt(PartnerQualityColor[quality].slice(1), 16)

/** Fragments of partners, by the grade of the item. */
export const QualityFragImgURL: Readonly<Record<number, string>> = {
  4: 'atlas-HeadFragments:tongbansuipian02',
  5: 'atlas-HeadFragments:tongbansuipian03',
  6: 'atlas-HeadFragments:tongbansuipian01',
  7: 'atlas-HeadFragments:tongbansuipian04',
}
