export { texts } from '../tables/stages'
