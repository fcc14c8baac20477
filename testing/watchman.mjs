/*
 * Kills the whole process once ten minutes pass without a message, as each message sets the alarm
 * anew.
 */
import { writeSync } from 'node:fs'
import { parentPort, workerData } from 'node:worker_threads'

const LONGEST_SLEEP = 10 * 60_000
let alarm

function listen() {
  clearTimeout(alarm)
  alarm = setTimeout(() => {
    writeSync(2, `\n${workerData} runs in an endless loop\n`)
    process.kill(process.pid, 'SIGKILL')
  }, LONGEST_SLEEP)
}

listen()
parentPort.on('message', listen)
