import { start } from './start'

// Serves what is built already.
start()
