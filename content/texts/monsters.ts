export { texts } from '../tables/monsters'
