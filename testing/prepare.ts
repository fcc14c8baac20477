/** The tests read art and tables as the page does: packed. */
export { prepare as setup } from '../scripts/prepare'
