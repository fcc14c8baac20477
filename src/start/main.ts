import { pageFiles } from '@/engine/browser/files'
import { startScreen } from '@/engine/browser/start'
import { director, RESTART } from '@/engine/director'
import { addBundles } from './bundles'
import { showFailure } from './failure'
import { loadFonts } from './fonts'
import { updateFiles } from './hotUpdate'
import { launch } from './launch'

async function start() {
  const [files] = await Promise.all([fetch('/files.json'), loadFonts()])
  addBundles(await files.json(), pageFiles)
  director.once(RESTART, () => location.reload())
  await startScreen(document.getElementById('game')!)
  await updateFiles(launch)
  if (import.meta.env.DEV) await import('../../testing/page')
}

start().catch(showFailure)
