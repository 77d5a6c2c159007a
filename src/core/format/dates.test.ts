/*
 * Checks the date helpers against a clock frozen at 15:00 WIB, so the distances in the tables stay
 * the same on every run. The expected instants carry their own offset and don't depend on the time
 * zone of the machine.
 */
import {
  dateDiffDay,
  dateDiffSeconds,
  dateStringToDate,
  generateDataMothReport,
  generateSeconds,
  getTimeLeft,
  toDate,
} from './dates'
import {eventDateFormat, standardTimeWords, toDateFromNow} from './relativeTime'

// A Thursday, in a short month.
beforeEach(() => jest.useFakeTimers({now: new Date('2025-02-13T15:00:00+07:00')}))
afterEach(() => jest.useRealTimers())

// A text with an offset keeps its own instant: 20:00 at -02:00 is 22:00 UTC, which is 05:00 WIB on
// the next day.
test.each([
  ['2024-08-05 14:05:00', undefined, '05-08-2024'],
  ['2024-08-05 14:05:00', 'DD MMMM YYYY HH:mm', '05 Agustus 2024 14:05'],
  ['2024-08-05T20:00:00Z', 'DD HH:mm', '06 03:00'],
  ['2024-08-05T20:00:00-02:00', 'DD HH:mm', '06 05:00'],
  [undefined, undefined, ''],
  ['-', undefined, ''],
])('toDate(%p, %p) is %p', (date, pattern, text) => expect(toDate(date, pattern)).toBe(text))

test.each([
  ['31-01-2025 14:05:09', new Date('2025-01-31T14:05:09+07:00')],
  ['2025-01-31 14:05:09', null],
  [null, null],
])('dateStringToDate(%p) is %p', (text, date) => expect(dateStringToDate(text)).toEqual(date))

// The first date is one second short of two days back, hence 1 whole day. Half a second back, the
// elapsed time is cut to 0, but the time left is rounded down from -0.5 to -1.
test.each([
  ['2025-02-11 15:00:01', 1, 172_799, -172_799],
  ['2025-02-13 15:01:30.500', 0, -90, 90],
  ['2025-02-13 14:59:59.500', 0, 0, -1],
  [null, NaN, 0, 0],
  [undefined, NaN, 0, 0],
])('%p lies %p days or %p seconds back, with %p seconds left', (date, days, seconds, left) => {
  expect(dateDiffDay(date)).toBe(days)
  expect(dateDiffSeconds(date)).toBe(seconds)
  expect(generateSeconds(date)).toBe(left)
})

test('a countdown splits its seconds and never goes below zero', () => {
  // 93,784 is 86,400 + 2 × 3,600 + 3 × 60 + 4.
  expect(getTimeLeft(93_784)).toEqual({days: 1, hours: 2, minutes: 3, seconds: 4})
  expect(getTimeLeft(-5)).toEqual({days: 0, hours: 0, minutes: 0, seconds: 0})
})

test('the report months run back across the end of the year', () => {
  // In UTC it is still 17:30 on 31 December, so months counted without the shift to WIB would
  // start with DEC-2024.
  jest.setSystemTime(new Date('2025-01-01T00:30:00+07:00'))
  const months = generateDataMothReport()

  expect(months).toHaveLength(12)
  expect(months[0]).toEqual({title: 'JAN-2025', year: 2025, month: '01'})
  expect(months[3]).toEqual({title: 'OCT-2024', year: 2024, month: '10'})
  expect(months[11]).toEqual({title: 'FEB-2024', year: 2024, month: '02'})
})

test.each([
  ['2025-02-13 14:59:50', false, '1 detik lalu'],
  ['2025-02-13 14:00:00', false, 'beberapa jam lalu'],
  ['2025-02-16 15:00:00', false, 'pada 3 hari'],
  ['2025-02-13 14:55:00', true, 'Terakhir online 5 menit lalu'],
  ['soon', false, ''],
  [undefined, true, ''],
])('toDateFromNow(%p, %p) is %p', (date, isLastSeen, text) => {
  expect(toDateFromNow(date, isLastSeen)).toBe(text)
})

test("a caller's own words serve that call only", () => {
  // With `past` reduced to '%s', the word "lalu" is dropped and only the text for one day remains.
  const words = {...standardTimeWords, past: '%s', d: 'kemarin'}

  expect(toDateFromNow('2025-02-12 15:00:00', false, words)).toBe('kemarin')
  expect(toDateFromNow('2025-02-12 15:00:00')).toBe('1 hari lalu')
})

// Yesterday still shows a clock time, and 14:05 appears as 02:05. Six days ahead gives a weekday,
// but exactly seven gives a distance.
test.each([
  ['2025-02-13 14:05:00', '02:05'],
  ['2025-02-12 09:30:00', '09:30'],
  ['2025-02-09 10:00:00', 'Min'],
  ['2025-02-19 10:00:00', 'Rab'],
  ['2025-02-20 15:00:00', 'dalam 7 hari'],
  ['2025-01-13 15:00:00', '1 bulan lalu'],
  ['2024-02-13 15:00:00', '1 tahun lalu'],
  [undefined, ''],
])('an event of %p is dated %p', (date, text) => expect(eventDateFormat(date)).toBe(text))
