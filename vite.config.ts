import { readFileSync } from 'node:fs'
import sharp from 'sharp'
import { defineConfig, type Plugin } from 'vite'
import type { FileList } from './src/engine/files'
import { FIRST_SCREENS } from './src/start/firstScreens.ts'

/**
 * The title waits for these files. The page itself fetches them while the browser reads the first script, which finds them in
 * `early`; sooner, they would only share the line with it.
 */
const early: Plugin = {
  name: 'early',
  apply: 'build',
  transformIndexHtml(_, { bundle }) {
    const files: FileList = JSON.parse(readFileSync('build/files.json', 'utf8'))
    const fonts = Object.keys(bundle!).filter(name => /fredoka|lilita/.test(name))
    const generated = Object.keys(files).filter(name => /^resources.*webp$|^data/.test(name))
    const names = ['files.json', ...fonts, ...generated.map(name => `${name}?${files[name].hash}`)]
    const children = `globalThis.early = {}
      const begin = async address => {
        const answer = await fetch(address)
        return new Response(await answer.blob(), answer)
      }
      document.querySelector('link[href*="/start-"]').onload = () => {
        for (const name of ${JSON.stringify(names)}) early['/' + name] = begin('/' + name).catch(() => null)
      }`
    return [{ injectTo: 'head', tag: 'script', children }]
  },
}

/** What PixiJS would add by itself and nobody here asks for: `newRenderer` names all that the game draws with. */
const withoutExtras: Plugin = {
  name: 'without-extras',
  apply: 'build',
  load: file => (/pixi\.js.*(browser|webworker)All\.mjs$/.test(file) ? '' : null),
}

/** A few pixels of a picture of the loading screen. */
async function tiny(name: string, width: number) {
  const picture = sharp(`build/resources/ui/Loading/texture/${name}@1.5x.webp`).resize(width)
  const bytes = await picture.webp({ quality: 40, alphaQuality: 30, effort: 6 }).toBuffer()
  return `<img alt="" src="data:image/webp;base64,${bytes.toString('base64')}">`
}

/** The page itself brings a blurred title, which a slow line shows seconds before the game. */
const firstPicture: Plugin = {
  name: 'first-picture',
  async transformIndexHtml(html) {
    const pictures = (await tiny('background', 45)) + (await tiny('title', 40))
    return html.replace('<div id="first">', found => found + pictures)
  },
}

/** What is there as soon as the player is in the game. Nobody misses sounds for a script of their own that broke off. */
const AFTER_LOGIN = new RegExp(
  `src/start/mainProcedure|engine/skeleton/factory|@pixi/sound|assets/res/(${FIRST_SCREENS.join('|')})\\.tsx`,
)

export default defineConfig({
  resolve: { tsconfigPaths: true },
  oxc: { jsx: { runtime: 'automatic', importSource: '@/engine' } },
  publicDir: false,
  plugins: [early, withoutExtras, firstPicture],
  build: {
    target: ['chrome97', 'firefox104', 'safari15.4'],
    rolldownOptions: {
      // For the oldest browsers all class fields are rewritten. As plain assignments they make a node in half the time;
      // "#private" ones would become look-ups in maps, so there are none.
      transform: { assumptions: { setPublicClassFields: true } },
      output: {
        // The browser compiles this script while it comes, not at the tap that begins the game.
        postBanner: ({ name }) => (name === 'city' ? '//# allFunctionsCalledOnLoad' : ''),
        // Nodes and table records are found by the names of their classes.
        minify: { mangle: { keepNames: { function: false, class: true } } },
        // Each with all that it imports: a hundred files of a few bytes would take a slow line long.
        codeSplitting: {
          groups: [
            {
              name: 'start',
              // The last one lets the bench play: it must not bring the city before its time.
              test: /src\/start\/main\.ts|assets\/resources\/ui\/Loading|testing\/page/,
              priority: 2,
            },
            { name: 'city', test: AFTER_LOGIN, priority: 1 },
          ],
        },
      },
    },
    chunkSizeWarningLimit: 2000,
  },
})
