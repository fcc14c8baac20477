export { texts } from '../tables/guild'
