/** Makes the sounds alone: `npx tsx art/sound/make.ts [folder]`. */
import { drawSounds } from './index.ts'

await drawSounds(process.argv[2] ?? 'build/res')
