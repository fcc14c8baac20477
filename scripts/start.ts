import { build } from 'vite'
import { prepare } from './prepare'

// Makes what is missing, then serves the game. With --dev the page changes with its source.
await prepare()
if (!process.argv.includes('--dev')) await build({ logLevel: 'warn' })
await import('../server/main')
