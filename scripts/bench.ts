/*
 * Measures starts, drawing, battles or a crowd of players and prints the figures as Markdown
 * tables. The steps at the end prepare the data, then either run the crowd alone or build the
 * page, start a browser and a server, and run the wanted parts in turn. The functions for starts
 * and frames share that one `browser`, so they can only be called once it is there.
 */
import os from 'node:os'
import { build } from 'vite'
import { launchBrowser } from './chromium'
import { measureBattles } from './measure/battles'
import { measureCrowd } from './measure/crowd'
import { measureFrames } from './measure/frames'
import { spread } from './measure/spread'
import { type Conditions, measureStart, type Start, TASKS } from './measure/starts'
import { prepare } from './prepare'
import { serve } from './serve'

// npm run bench [-- start | frames | battles]: all figures, or only those of a newcomer's start, of drawing or of battles.
// npm run bench -- crowd [PLAYERS [MINUTES]]: how a thousand players fare, or so many, with midnight in the middle.
const [only, players = '1000', minutes = '4'] = process.argv.slice(2)

/** Newcomers of each kind. */
const STARTS = 3
const PLAYERS: { who: string; conditions?: Conditions; aims: { button: string; fight: string } }[] = [
  { who: 'this machine', aims: { button: '2 s', fight: '2 s' } },
  {
    who: '4× slower, 10 Mbit/s, 40 ms',
    conditions: { slower: 4, mbits: 10, latency: 40 },
    aims: { button: '2.5 s', fight: '2 s' },
  },
  {
    who: '4× slower, 1.6 Mbit/s, 150 ms',
    conditions: { slower: 4, mbits: 1.6, latency: 150 },
    aims: { button: '8 s', fight: '3 s' },
  },
]

/**
 * The first row is the head and has to exist, as its length makes the line below it: three cells
 * give |---|---|---|.
 */
const table = (rows: string[][]) => {
  const [head, ...others] = rows.map(cells => `| ${cells.join(' | ')} |`)
  console.log([`\n${head}`, `|${'---|'.repeat(rows[0].length)}`, ...others].join('\n'))
}

async function benchStarts(address: string) {
  const columns: string[][] = []
  for (const { who, conditions, aims } of PLAYERS) {
    const starts: Start[] = []
    // One after another, so that newcomers don't slow each other down.
    for (let i = 0; i < STARTS; i++) starts.push(await measureStart(browser, address, conditions))
    // Digits are those after the point. Sizes are divided first: 3145728 bytes count as 3 MB.
    const cell = (of: (start: Start) => number, digits: number, aim: string) =>
      `${spread(starts.map(of), digits)} (${aim})`
    columns.push([
      who,
      cell(s => s.loaded / 2 ** 20, 2, '4 MB'),
      cell(s => s.script / 2 ** 10, 0, '450 KB'),
      cell(s => s.button, 1, aims.button),
      cell(s => s.fight, 1, aims.fight),
      ...TASKS.map(name => cell(s => s.tasks[name], 0, '50 ms')),
    ])
  }
  // Entry for entry in the order of the cells above; a new figure needs a place in both.
  const what = [
    'a newcomer: median / 95 % (aim)',
    'loaded until the start button',
    'script of it, compressed',
    'page opened to start button',
    'tap to the fight',
    ...TASKS.map(name => `longest task: ${name}`),
  ]
  // Turns columns into rows: row 0 joins the first label with every `who`, row 1 the next label
  // with what each kind loaded.
  table(what.map((name, i) => [name, ...columns.map(column => column[i])]))
}

async function benchFrames(address: string) {
  // Drawn without a graphics card, a larger page would get only a few frames a second.
  const page = await browser.newPage({ viewport: { width: 180, height: 320 } })
  const { game, bare, units, nodes } = await measureFrames(page, address)
  table([
    [`script of a frame, ${units} animated units, ${nodes} nodes`, 'median / 95 %'],
    ['the game, at most twice as much as PixiJS alone', `${spread(game, 2)} ms`],
    ['PixiJS alone', `${spread(bare, 2)} ms`],
  ])
}

function benchBattles() {
  const { perSecond, size } = measureBattles()
  table([
    ['the server', 'measured', 'aim'],
    [
      'battles that it fights',
      `${perSecond.toFixed(0)} a second, ${size.toFixed(0)} KB each`,
      'over 100 a second',
    ],
  ])
}

async function benchCrowd() {
  const rows: string[][] = []
  // Each report becomes a row. Its values are put in the order of the head below, where `most`
  // stands under '99 %'.
  await measureCrowd(Number(players), Number(minutes), ({ requests, median, most, longest, memory }) => {
    rows.push([median, most, longest, requests, memory].map(value => value.toFixed(0)))
  })
  table([
    [`${players} players wait, in ms: median`, '99 %', 'longest', 'requests a minute', 'most memory, MB'],
    ...rows,
  ])
}

await prepare()
if (only === 'crowd') {
  await benchCrowd()
  // Ends here, since the crowd needs neither the built page nor the browser.
  process.exit()
}
// Lets scripts play the built page.
process.env.VITE_PLAYER = 'on'
// Vite reads VITE_ variables when a build begins, so the variable has to be set before this.
await build({ logLevel: 'warn' })
const browser = await launchBrowser()
const server = await serve()
try {
  console.log(`\n${new Date().toISOString().slice(0, 10)}, ${os.cpus().length} × ${os.cpus()[0].model}`)
  // Without an argument every part runs, but never the crowd, which has to be asked for.
  const isWanted = (part: string) => !only || only === part
  if (isWanted('start')) await benchStarts(server.address)
  if (isWanted('frames')) await benchFrames(server.address)
  if (isWanted('battles')) benchBattles()
} finally {
  server.stop()
  await browser.close()
}
