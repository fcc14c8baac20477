export { texts } from '../tables/modes'
