// Makes the sounds alone: `npx tsx art/sound/make.ts [folder]`.
import { drawSounds } from './index'

await drawSounds(process.argv[2] ?? 'build/res')
