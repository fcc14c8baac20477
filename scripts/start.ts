import { build } from 'vite'
import { prepare } from './prepare'

// Makes what is missing, then serves the game.
await prepare()
await build({ logLevel: 'warn' })
await import('../server/main')
