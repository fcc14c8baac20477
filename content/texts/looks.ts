export { texts } from '../tables/looks'
