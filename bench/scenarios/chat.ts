/*
 * Measures a chat of 500 seeded messages in two ways: scrolling back through it, and the time from
 * the press on the send button to the new bubble. Both app runs start in openLongChat, which
 * writes the messages into the sandbox's state before the app opens, so that the first load
 * already finds them. The scrolling also has a floor run, over products in place of messages.
 */
import {writeLongChat} from '../../sandbox/testing/longChat.ts'
import {defineScenario, type Visit} from '../frame/scenario.ts'
import {ANY_TEXT, timeNextPress} from '../probes/firstPaint.ts'
import {measureScroll, SCROLL_FIGURES} from '../probes/scrolling.ts'

const MESSAGES = 500
/**
 * The floor app (`bench/apps/floor.tsx`) has no chat. Its products are scrolled as far as in the
 * scenario `scroll`.
 */
const FLOOR_PX = 20_000
const SETTLE_MS = 1500

async function openLongChat({app, sandbox}: Visit) {
  writeLongChat(sandbox.state, {buyerId: '7', ownerId: '9005'}, MESSAGES)
  await app.open({as: 'buyer', path: '/?screen=ChatDetail&receiverid=9005&memberid=7&type=member'})
  await app.text(new RegExp(`^Pesan ${MESSAGES}`)).waitFor()
  await app.page.waitForTimeout(SETTLE_MS)
}

export const chatScroll = defineScenario({
  title: `Scroll back through ${MESSAGES} messages`,
  figures: SCROLL_FIGURES,
  async floor(visit) {
    await visit.app.open()
    return measureScroll(visit, visit.app.text(/^Rp/), FLOOR_PX)
  },
  async app(visit) {
    await openLongChat(visit)
    const {app} = visit
    // A row without a box gives NaN, which spoils the whole distance visibly instead of passing
    // for a position of 0.
    const topOf = async (number: number) =>
      (await app.text(new RegExp(`^Pesan ${number}`)).boundingBox())?.y ?? NaN
    // The lengths of the messages repeat after every three, so three rows give the mean height.
    const rowPx = ((await topOf(MESSAGES)) - (await topOf(MESSAGES - 3))) / 3
    const screenPx = app.page.viewportSize()?.height ?? 0
    // One screen of messages is in view before the scrolling starts, so its height is left out.
    // With rows of 60 px and a screen of 800 px the distance is 500 * 60 - 800 = 29,200 px.
    return measureScroll(visit, app.text(/^Pesan/), MESSAGES * rowPx - screenPx)
  },
})

export const chatSend = defineScenario({
  title: 'Send a message',
  figures: {sendMs: {label: 'from the press to the bubble', unit: 'ms', aim: 'at most 100 ms'}},
  async app(visit) {
    const {app} = visit
    await openLongChat(visit)
    await app.fill('Tulis pesan...', 'Masih ada, kak?')
    await app.page.waitForTimeout(SETTLE_MS)

    const bubble = {selector: ANY_TEXT, pattern: /^Masih ada, kak/}
    // The stopwatch waits for the next press, so it must be set after the text is filled in and
    // directly before "Kirim".
    const stopwatch = await timeNextPress(app.page, bubble)
    await app.press('Kirim')
    return {sendMs: await stopwatch.elapsedMs()}
  },
})
