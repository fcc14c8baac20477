/*
 * Checks that clearing a wait in the very frame that ended it still makes it fail, because its
 * routine resumes only after the step has returned.
 */
import { expect, test } from 'vitest'
import { Component } from '@/engine/component'
import { AFTER_UPDATE, director } from '@/engine/director'
import { Node } from '@/engine/node'
import { AsyncUtil } from './asyncUtil'

test('who falls in the very frame in which his wait is over does not go on', async () => {
  const waits = new AsyncUtil(new Node().addComponent(Component))
  const wait = waits.check(() => true)
  director.once(AFTER_UPDATE, () => waits.Clear('death'))
  director.step(20)
  await expect(wait).rejects.toThrow('death')
})
