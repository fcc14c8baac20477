import { host } from '@/engine/host'

// Loaded before a server, it puts its clock ahead by AHEAD milliseconds.
const ahead = Number(process.env.AHEAD)
host.date = () => Date.now() + ahead
