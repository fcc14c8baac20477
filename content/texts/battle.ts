export { texts } from '../tables/battle'
