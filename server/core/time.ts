/*
 * Answers a client's request for the time with the server's clock.
 */
import { CS_GetServerTime, type SC_GetServerTime } from '@/player/messages'
import { on, type Reply } from '../game/handlers'

on(CS_GetServerTime, ({ server }): Reply<SC_GetServerTime> => ({ t: server.now, o: server.world.opened }))
