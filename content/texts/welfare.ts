export { texts } from '../tables/welfare'
