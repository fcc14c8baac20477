/*
 * Gives the modes one shared say and its texts.
 */
import { wording } from '../../wording'

export const { texts, say } = wording()
