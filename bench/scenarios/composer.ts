/*
 * Fills a post with text and mentions up to a fixed length, then types a sentence into it key by
 * key and counts the long tasks of the browser meanwhile. The observer starts after the filling
 * has settled, so the cost of the preparation stays out of the figures.
 */
import {defineScenario} from '../frame/scenario.ts'

const BOX = 'Apa yang sedang kamu pikirkan...'
const MENTIONS = 5
const LENGTH = 900
const TYPED = 'Sampai jumpa di turnamen akhir pekan ini ya, jangan sampai telat'
const KEY_MS = 80
const SETTLE_MS = 1500

export const composerTyping = defineScenario({
  title: `Type on in a post of ${LENGTH} characters with ${MENTIONS} mentions`,
  figures: {
    longTasks: {label: 'tasks over 50 ms', unit: '', aim: 'none'},
    longestTaskMs: {label: 'the longest of them', unit: 'ms'},
  },
  async app({app}) {
    const {keyboard} = app.page
    await app.open({as: 'buyer', path: '/?screen=CreatePost'})
    await app.field(BOX).click()
    for (let turn = 0; turn < MENTIONS; turn++) {
      await keyboard.insertText(`${'Ayo mabar nanti malam. '.repeat(7)}@a`)
      await app.testId('mentionSuggestionsTI').getByRole('button').nth(turn).click()
    }
    const {length} = await app.field(BOX).inputValue()
    // Pads with dots and ends in a space: at a length of 850 it inserts 49 dots and one space,
    // which makes 900.
    await keyboard.insertText(' '.padStart(LENGTH - length, '.'))
    await app.page.waitForTimeout(SETTLE_MS)

    const watched = await app.page.evaluateHandle(watchLongTasks)
    await keyboard.type(TYPED, {delay: KEY_MS})
    await app.page.waitForTimeout(SETTLE_MS)
    const longTasksMs = await watched.jsonValue()
    // The 0 keeps the maximum of an empty list from being -Infinity.
    return {longTasks: longTasksMs.length, longestTaskMs: Math.max(0, ...longTasksMs)}
  },
})

/**
 * Runs in the page. The caller takes a handle to the array, not a copy, because the observer goes
 * on filling it after the return.
 */
function watchLongTasks() {
  const durationsMs: number[] = []
  new PerformanceObserver(tasks => {
    durationsMs.push(...tasks.getEntries().map(task => task.duration))
  }).observe({type: 'longtask'})
  return durationsMs
}
