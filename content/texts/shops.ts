export { texts } from '../tables/shops'
