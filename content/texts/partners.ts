export { texts } from '../tables/partners'
