/*
 * Checks how loaded rows and live messages merge into one list. Each case gives both inputs and
 * the expected list as one string, from top to bottom. In it, "#05" is the line for a day, a bare
 * word is a message loaded from the server, and a word with a state in brackets is a live message
 * that found no loaded copy.
 */
import type {ChatMessage} from '../api'
import type {LiveMessage} from '../conversationState'
import {generateItem, loadedMessages} from './timeline'

/** `time` is "DD HH:mm" in March 2024. */
const message = (id: number | '', chat: string, time: string, type = 'member'): ChatMessage => ({
  id: String(id),
  chat,
  type,
  chat_created: `2024-03-${time}:00`,
})

/**
 * The ids rise with the times. `newYa` repeats the words of `ya` five hours later, so only
 * `follows` can tell which of them is the copy of an echo.
 */
const halo = message(1, 'halo', '05 09:00')
const ya = message(2, 'ya', '05 09:05')
const newYa = message(3, 'ya', '05 14:05')
const answer = message(4, 'ada', '05 14:06', 'store')

/**
 * A message sent from this phone, by default just after `ya` was the newest one. A row can be its
 * copy only if it is newer than `ya`, as `newYa` is. The cast lets a case replace `follows` with
 * null, for an empty chat, or undefined, for one that had not loaded.
 */
const echo = (chat: string, state: LiveMessage['state'] = 'sent', time = '05 14:05') => ({
  state,
  message: message('', chat, time),
  follows: ya as LiveMessage['follows'],
})
/** All pushes of a conversation carry the same id. */
const push = (chat: string, time = '05 14:06') => ({
  ...echo(chat, 'pushed'),
  message: message(1, chat, time, 'store'),
})

/**
 * The live messages stand in the order in which they were sent. For example, two echoes of "ya"
 * meet the rows `newYa` and `ya`: the first echo takes `newYa`, `ya` is too old for the second,
 * and the result is "#05 ya ya ya(sent)".
 */
type Case = [string, rows: ChatMessage[], lives: Omit<LiveMessage, 'key'>[], topToBottom: string]

// prettier-ignore
test.each<Case>([
  ['days, from rows in any order', [ya, message(9, 'pagi', '06 07:00'), halo], [], '#05 halo ya #06 pagi'],
  ['a row that the next page repeats', [ya, ya, halo], [], '#05 halo ya'],
  ['two rows of one second', [message(7, 'a', '05 09:00'), message(8, 'b', '05 09:00')], [], '#05 a b'],
  ['a row without a time', [halo, {...ya, chat_created: ''}], [], 'ya #05 halo'],
  ['a push into an empty chat', [], [{...push('ada'), follows: null}], '#05 ada(pushed)'],
  ['an echo and an older row of its text', [ya, halo], [echo('ya')], '#05 halo ya ya(sent)'],
  ['an echo that a page has', [newYa, ya], [echo(' ya')], '#05 ya ya'],
  ['an echo of two lines', [message(3, 'a\r\nb', '05 14:05')], [echo('a\nb')], '#05 a\r\nb'],
  ['an echo that the server changed', [message(3, 'a b &amp; ??', '05 14:05')], [echo('a  b & 👍')], '#05 a b &amp; ??'],
  ['signs only, one of two loaded', [message(3, '??', '05 14:05')], [echo('👍', 'failed'), echo('❤️')], '#05 👍(failed) ??'],
  ['one text twice, loaded once', [newYa, ya], [echo('ya'), echo('ya')], '#05 ya ya ya(sent)'],
  ['an echo that the store said too', [answer, ya], [echo('ada')], '#05 ya ada ada(sent)'],
  ['pushes that share their id', [ya], [push('ada'), push('ada')], '#05 ya ada(pushed) ada(pushed)'],
  ['a push that its page overtook', [answer, ya], [{...push('ada'), follows: answer}], '#05 ya ada'],
  ['a failed text that was typed again', [newYa, ya], [echo('ya', 'failed'), echo('ya')], '#05 ya ya(failed) ya'],
  ['a failed message that did arrive', [newYa, ya], [echo('ya', 'failed')], '#05 ya ya'],
  ['a message like a lost one that did arrive', [message(3, '1,5 jt', '05 14:05'), ya], [echo('1,5 jt', 'failed'), echo('15 jt', 'sending')], '#05 ya 1,5 jt 15 jt(sending)'],
  ['a lost message like another one whose emoji the server dropped', [message(3, '15 jt', '05 14:05'), ya], [echo('1,5 jt', 'failed'), echo('15 jt 👍', 'failed')], '#05 ya 1,5 jt(failed) 15 jt'],
  ['a lost message like another one whose emoji became question marks', [message(3, '15 jt ??', '05 14:05'), ya], [echo('1,5 jt', 'failed'), echo('15 jt 👍', 'failed')], '#05 ya 1,5 jt(failed) 15 jt ??'],
  ['a lost message like another one that kept its emoji', [message(3, 'ok 👍', '05 14:05'), ya], [echo('ok', 'failed'), echo('ok 👍', 'failed')], '#05 ya ok(failed) ok 👍'],
  ['a lost text that says just what the server made of a sent one', [message(3, 'ok', '05 14:05'), ya], [echo('ok', 'failed'), echo('ok 👍')], '#05 ya ok(failed) ok'],
  ['a phone that is an hour ahead', [ya], [echo('kak', 'sent', '05 15:05'), push('ada')], '#05 ya kak(sent) ada(pushed)'],
  ['an echo after midnight', [ya], [echo('kak', 'sending', '06 00:01')], '#05 ya #06 kak(sending)'],
  ['an echo that page 1 is already past', [answer], [echo('kak'), push('ada')], '#05 kak(sent) ada'],
  ['an echo from before page 1, not in it', [ya], [{...echo('ya'), follows: undefined}], '#05 ya ya(sent)'],
  ['an echo from before page 1, in it', [newYa, ya], [{...echo('ya'), follows: undefined}], '#05 ya ya'],
  ['a lost one from before page 1', [newYa, ya], [{...echo('ya', 'failed'), follows: undefined}], '#05 ya ya ya(failed)'],
])('%s', (_, rows, lives, topToBottom) => {
  // The index keeps the keys apart even where two live messages are equal, as with two pushes of
  // one text.
  const keyed = lives.map((live, index) => ({...live, key: `live-${index}`}))

  // `generateItem` puts the newest first, so the list is turned round to read like the screen.
  const items = generateItem(loadedMessages(rows), keyed).reverse()

  // From "2024-03-05", `slice(8)` leaves "05". An item that was loaded has no state, so its text
  // stands alone.
  const words = items.map(item =>
    'date' in item ? `#${item.date.slice(8)}` : item.message.chat + (item.state ? `(${item.state})` : ''),
  )
  expect(words.join(' ')).toBe(topToBottom)
  // Day lines and messages share one list, so their ids and keys must be unique together. A
  // repeated one would confuse React about which row is which.
  expect(new Set(items.map(item => ('date' in item ? item.id : item.key))).size).toBe(items.length)
})
