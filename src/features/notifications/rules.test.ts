/*
 * Pins down the words and targets of notices in tables: relative times, announcement and hub
 * texts, and the destination of a pressed market or hub notice. The functions are called directly,
 * and only the table of times replaces the clock.
 */
import {timeFormat, toDateFromNow} from '@/core/format/relativeTime'

import {announcementTextOf, hubTargetOf, hubTextOf, marketTargetOf} from './rules'

// Restores the real clock, since the fake one would otherwise stay for the later tables.
afterEach(() => jest.useRealTimers())

test.each([
  ['2026-08-20 12:00:05', 'pada baru saja'],
  ['2026-08-20 11:59:40', 'baru saja'],
  ['2026-08-20 11:55:00', '5 menit lalu'],
  ['2026-08-19 09:05:00', 'kemarin 09:05'],
  ['2026-08-10 14:05:00', '10 Agustus 2026 14:05'],
])('at noon on 20 August, %s is "%s"', (created, words) => {
  // Noon is given in UTC+7, while created carries no zone and is read on the same clock: 11:55:00
  // is five minutes ago, and 12:00:05 lies five seconds ahead.
  jest.useFakeTimers({now: new Date('2026-08-20T12:00:00+07:00')})
  expect(toDateFromNow(created, false, timeFormat(created))).toBe(words)
})

test.each([
  ['Tutup besok; buka lusa&hellip;', 'lain', 'Tutup besok; buka lusa…'],
  ['', '<p>Diskon&nbsp;50&percnt;&#33;</p>', 'Diskon 50%!'],
  ['', undefined, ''],
])('the announcement %p or %p reads %p', (description_mobile, description, text) =>
  expect(announcementTextOf({description_mobile, description})).toBe(text),
)

test.each([
  ['Store', 'Transaction', 'TransactionDetailStore'],
  ['general', 'transaction', 'TrasactionDetail'],
  ['general', 'promo', undefined],
  ['', 'transaction', undefined],
])('a %p notice of the kind %p opens %s', (activity_type, clickable_type, name) =>
  expect(marketTargetOf({activity_type, clickable_type, clickable_id: 'INV1'})).toEqual(
    name && {name, params: {id_pesanan: 'INV1'}},
  ),
)

const post = {screen: 'Comment', params: {timelineId: '5', isRequest: true}}

// A pending notice has a target only when revamped. The kind "lottery" has none in either design,
// because hubKindOf doesn't know it.
test.each([
  ['Deleted', false, post],
  ['pending', true, post],
  ['pending', false, undefined],
  ['follow', false, {screen: 'Profile', params: {memberId: '5', isRequest: true}}],
  ['lottery', true, undefined],
])('the hub notice %p, revamped %s, opens %j', (clickable_type, isRevamped, params) =>
  expect(hubTargetOf({clickable_type, clickable_id: '5'}, isRevamped)?.params).toEqual(params),
)

// The reason is added only when the text doesn't contain it yet: "dihapus karena " gains "spam",
// while "spam, dihapus" stays.
test.each([
  ['dihapus karena ', 'dihapus karena spam'],
  ['spam, dihapus', 'spam, dihapus'],
])('with the reason "spam", %p reads %p', (description_mobile, text) =>
  expect(hubTextOf({description_mobile, reason_delete: 'spam'})).toBe(text),
)
