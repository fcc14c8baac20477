/*
 * Holds back the HTTP answers of a NoticeBox and gives them out of turn, to show that only the
 * answer to the latest opening fills the board.
 */
import { expect, test } from 'vitest'
import { app } from '@/core/app'
import noticeBox from '../../../assets/res/ui/public/prefab/NoticeBox'
import { FakeServer } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { ScreenTest } from '../../../testing/screenTest'
import type { NoticeBox } from './noticeBox'

test('the board shows the news of its latest opening, once', () => {
  new FakeServer(sampleTables({}))
  const replies: ((text: string) => void)[] = []
  app.http = { get: (_: string, reply: (text: string) => void) => replies.push(reply) } as never
  const box = new ScreenTest<NoticeBox>(noticeBox)
  const news = (...titles: string[]) =>
    JSON.stringify({ dat: titles.map(title => ({ title, content: 'Beans!' })) })
  box.open()
  box.view.onClose()
  box.open()
  // The second opening's answer comes first. The one below belongs to an opening already closed,
  // so it must not add a third entry.
  replies[1](news('today', 'tomorrow'))
  replies[0](news('yesterday'))
  box.pass(0.05)
  expect(box.view.itemRoot.childrenCount).toBe(2)
  box.open()
  // Text that is no JSON counts as an empty list, so the board stays empty.
  replies[2]('out of order')
  box.pass(0.05)
  expect(box.view.itemRoot.childrenCount).toBe(0)
})
