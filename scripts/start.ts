import { build } from 'vite'
import { start } from '../server/start'
import { prepare } from './prepare'

// Makes what is missing, and serves the game.
start(async () => {
  await prepare()
  await build({ logLevel: 'warn' })
})
