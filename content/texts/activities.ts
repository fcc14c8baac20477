export { texts } from '../tables/activities'
