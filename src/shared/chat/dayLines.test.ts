/*
 * Feeds `withDayLines` plain strings, so that in the result a string is a message and an object is
 * a day line.
 */
import {withDayLines} from './dayLines'

test('a message that is out of order stays in its place, and repeats no day', () => {
  // From the oldest on, 10:00 opens the first day and 07:00 the second. 23:59 is then earlier than
  // the last day, and gets no line.
  const newestFirst = [
    '2025-01-02 08:00',
    '2025-01-01 23:59',
    '2025-01-02 07:00',
    '2025-01-01 10:00',
  ]
  const items = withDayLines(newestFirst, created => created)

  expect(items.map(item => (typeof item === 'string' ? item : item.id))).toEqual([
    ...newestFirst.slice(0, 3),
    '2025-01-02',
    '2025-01-01 10:00',
    '2025-01-01',
  ])
})
