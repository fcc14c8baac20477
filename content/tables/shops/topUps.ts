import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/** Top-ups on the list: cents, cash, bonus of the first and second purchase, tickets. */
const listed: [rmb: number, diamond: number, bonus: number[], tickets: number][] = [
  [99, 60, [72, 12], 3],
  [499, 300, [300, 60], 15],
  [999, 680, [680, 136], 34],
  [1999, 1280, [1280, 256], 64],
  [4999, 3280, [3280, 656], 164],
  [9999, 6480, [6480, 1296], 324],
]

/** What other features sell for money, from row 7 on. Packs are called by their price. */
const others: [rmb: number, diamond: number, name?: Words][] = [
  [499, 300, ['月卡', 'Monthly Card']],
  [1999, 1280, ['终身卡', 'Lifetime Card']],
  [499, 300, ['罐头基金', 'Can Fund']],
  [499, 300, ['扳手基金', 'Wrench Fund']],
  [499, 300, ['竞技场战令', 'Arena Pass']],
  // first top-up packs 1 to 3
  [199, 1200],
  [499, 300],
  [999, 680],
  [99, 60],
  [99, 60, ['周卡', 'Weekly Card']],
  // first top-up packs 4 to 6
  [1999, 1280],
  [4999, 3280],
  [9999, 6480],
  // looks
  [1999, 1280],
  [1999, 1280],
  [499, 300],
  // packs
  [99, 60],
  [499, 300],
  [999, 680],
  [1999, 1280],
  [2999, 1980],
  [4999, 3280],
  [9999, 6480],
  [99, 60],
  [499, 300],
  [999, 680, ['七日战令', '7-Day Pass']],
  [199, 120],
  [1199, 880],
  [1299, 980],
  [499, 300, ['关卡战令', 'Stage Pass']],
  [999, 6800, ['摩天楼战令', 'Skyscraper Pass']],
  [999, 6800, ['首领战令', 'Boss Pass']],
  [29, 20],
  // sets of looks
  [1999, 12800],
  [999, 6800],
  [999, 6800],
  [499, 3000],
]

const dollars = (cents: number) => (cents / 100).toFixed(2)
const productId = (id: number) => `qbrm.product.${1000 + id}`

const topUps = [
  ...listed.map(([rmb, diamond, give_diamond, ticket], i) => ({
    type: 1,
    rmb,
    diamond,
    give_diamond,
    ticket,
    label_tag: 2,
    icon: `atlas-Activity:jingzhuan00${6 - i}`,
    name: undefined,
  })),
  ...others.map(([rmb, diamond, name]) => ({
    type: 0,
    rmb,
    diamond,
    give_diamond: [],
    ticket: 0,
    label_tag: 1,
    icon: '',
    name,
  })),
].map((row, i) => ({ ...row, id: i + 1, product_id: productId(i + 1) }))

/** What the store lists: a product for each top-up and one that no top-up uses. */
const products = [...topUps.slice(0, 29), { ...topUps[38], product_id: productId(100) }, ...topUps.slice(29)]

export const tables: Tables = {
  charge_money: topUps.map(({ name, ...row }) => ({
    ...row,
    give_num: -1,
    name: say(`chargemoney.${row.id}`, name ?? [`$${dollars(row.rmb)}`, `$${dollars(row.rmb)}`]),
  })),
  product_stencil: products.map(({ product_id, rmb, diamond, name }, i) => {
    const productName = name?.[1] ?? `Survivor Pack ${diamond}`
    return {
      product_id,
      productPrice: dollars(rmb),
      productName,
      productDesc: productName,
      channel_product_id: `thornvaleriders${i + 1}`,
      virtualAmount: `${diamond}`,
    }
  }),
}
