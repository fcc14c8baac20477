import { logger } from '@/core/logger'
import { assets } from '@/engine/assets'
import { pageFiles } from '@/engine/browser/files'
import { startScreen } from '@/engine/browser/start'
import { director, RESTART } from '@/engine/director'
import { host } from '@/engine/host'
import { patiently, reach } from '@/engine/patiently'
import { addBundles } from './bundles'
import { CannotPlay, showFailure } from './failure'
import { leaveFirstPicture } from './firstPicture'
import { loadFonts } from './fonts'
import { isServerThere } from './gameCode'
import { updateFiles } from './hotUpdate'
import { launch } from './launch'

/** A page that reloads while its server is away would be gone: it waits for an answer first. */
async function reload() {
  const away = document.getElementById('away') as HTMLDialogElement
  while (host.platform !== 'native' && !(await isServerThere())) {
    if (!away.open) away.showModal()
    await new Promise(resolve => setTimeout(resolve, 1000))
  }
  location.reload()
}

async function start() {
  // The page said already that the browser is too old.
  if (!('findLast' in Array.prototype)) return
  const fonts = loadFonts()
  const files = await patiently(async () => (await reach('/files.json')).json())
  addBundles(files, pageFiles)
  // The largest file on the way to the start button begins its journey first.
  assets.bundle('data').catch(() => {})
  director.once(RESTART, reload)
  await startScreen(document.getElementById('game')!).catch(error => {
    logger.error(error)
    throw new CannotPlay(
      "This browser can't draw the game, which needs WebGL 2. Turn on graphics acceleration in its settings, or use another browser.",
    )
  })
  await fonts
  if (import.meta.env.DEV && host.query.has('developer')) {
    const { DeveloperProcedure } = await import('@/developer/developerProcedure')
    leaveFirstPicture()
    return launch(DeveloperProcedure)
  }
  await updateFiles(launch)
  if (import.meta.env.DEV || import.meta.env.VITE_PLAYER === 'on') await import('../../testing/page')
}

start().catch(showFailure)
