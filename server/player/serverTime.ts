/*
 * Tells a client the server's current time and the world's opening.
 */
import { CS_GetServerTime } from '@/player/messages'
import { on } from '../game/handlers'

on(CS_GetServerTime, ({ server }) => ({ t: server.now, o: server.world.opened }))
