/*
 * Walks through both steps of reporting a post on the rendered app, with a sandbox that answers
 * the requests. `sandbox.fail` holds back, breaks or replaces an answer, and the tests then check
 * the texts on the screen, the route, the requests sent and the mark on the post. `beginReport`
 * must come before the presses that need the list of categories.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {REPORT, REPORT_LIST, REPORT_REASON} from '@/core/api/endpoints'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {answersDrawn} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {afPostingTimelineData} from '../state/posts'
import {timelineDetailTask} from '../state/timelineState'

const sandbox = setUpSandbox()
const timelineId = demoPosts.longText
const DISCARD = 'Yakin untuk menghapus laporan ini?'

/**
 * Waits for the text, so a press can directly follow a step that opens another page.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
/**
 * `changeText` hands over the field's whole new value, so a second call replaces the earlier
 * words.
 */
const type = async (text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText('Masukkan alasan...'), text)
const sent = () => sandbox.requestsTo(REPORT).map(({body}) => body)
/**
 * A post that is not in its cell counts as unmarked.
 */
const isMarked = () => Boolean(readCell(afPostingTimelineData(timelineId))?.reported)

/** Gives the name of the screen from which the report is begun. */
async function beginReport() {
  await renderApp({as: 'buyer'})
  await answersDrawn(sandbox)
  // Loads the post, so that `isMarked` has a value to read the mark from.
  await runTask(timelineDetailTask, timelineId)
  // Must be read before the report opens, as it is the route to which closing both steps should
  // return.
  const start = currentRoute().name ?? ''
  await perform(() => openHubRoute('ReportList', {timelineId}))
  await screen.findByText('Spam')
  return start
}

test('a chosen reason is sent once, marks the post, and "Selesai" closes both steps', async () => {
  const start = await beginReport()
  await press('Spam')
  await press('Iklan berulang')
  // The second press on the same reason takes the choice back, so there is nothing to send.
  await press('Iklan berulang')
  expect(screen.getByLabelText('Kirim')).toBeDisabled()

  await press('Tautan mencurigakan')
  // Holding the answer makes the second press on "Kirim" fall while the first request is under
  // way. The single body in `sent()` shows that it was dropped.
  const slow = sandbox.fail({path: REPORT, hold: true})
  await press('Kirim')
  await fireEvent.press(screen.getByLabelText('Kirim'))
  slow.release()
  await screen.findByText(/Terima kasih atas laporannya/)
  expect(sent()).toEqual([{id_report_detail: '12', report_feed_id: timelineId}])
  expect(isMarked()).toBe(true)

  await press('Selesai')
  await routeOpens(start)
})

test('while one category loads, a tap on another does nothing', async () => {
  await beginReport()
  // The answer for "Spam" is held, so "Penipuan" is pressed while the first category still loads.
  const slow = sandbox.fail({path: REPORT_REASON, query: {id_report: '1'}, hold: true})
  await press('Spam')
  await press('Penipuan')
  slow.release()

  await screen.findByText('Mengapa Spam?')
  expect(screen.getByText('Iklan berulang')).toBeOnTheScreen()
  expect(sandbox.requestsTo(REPORT_REASON)).toHaveLength(1)
  await pressBackKey()
  await routeOpens('ReportList')
  // After the load has ended, another category can be picked as usual.
  await press('Penipuan')
  await screen.findByText('Akun palsu')
})

// The second text of a list is an optional reason to press. With the data below, "Lainnya" chosen
// under "Spam" files the words under 10, while the category "Lainnya" takes the last reason, 11,
// although that one is labelled "Iklan".
test.each([
  ['the chosen "Lainnya"', ['Spam', 'Lainnya'], '10'],
  ['the last reason of the free-text category', ['Lainnya'], '11'],
])('own words are filed under %s', async (_, [category = '', reason], id_report_detail) => {
  await beginReport()
  // The ids come as numbers, and the report sends them back as text.
  const data = [
    {id_content_report_detail: 10, keterangan: 'Lainnya'},
    {id_content_report_detail: 11, keterangan: 'Iklan'},
  ]
  sandbox.fail({path: REPORT_REASON, body: {status: true, data}})
  await press(category)
  await routeOpens('ReportReason')
  if (reason) await fireEvent.press(await screen.findByRole('radio', {name: reason}))
  await type('  ')
  expect(screen.getByLabelText('Kirim')).toBeDisabled()

  await type(' Menjual akun curian ')
  await press('Kirim')
  await screen.findByText('Selesai')
  expect(sent()).toEqual([
    {id_report_detail, report_feed_id: timelineId, report_other_reason: 'Menjual akun curian'},
  ])
})

test('typed words are dropped only after a question', async () => {
  const start = await beginReport()
  await press('Lainnya')
  await type('Kasar')
  await pressBackKey()
  await screen.findByText(DISCARD)
  await press('Ya, hapus')
  await routeOpens('ReportList')

  await press('Lainnya')
  expect(await screen.findByPlaceholderText('Masukkan alasan...')).toHaveDisplayValue('')
  await type('Kasar')
  await press('Batalkan')
  // "Batal" also drops the move that was held back. The back key afterwards leads to `ReportList`,
  // not to the start, where "Batalkan" would have gone.
  await press('Batal')
  await pressBackKey()
  await press('Ya, hapus')
  await routeOpens('ReportList')

  await press('Lainnya')
  await type('Kasar')
  // "Batalkan" closes both steps, so agreeing to the question now leads to the start.
  await press('Batalkan')
  await press('Ya, hapus')
  await routeOpens(start)
})

// The first case is a refusal with the server's own message; the second has no usable answer and
// gets the general text.
test.each([
  [{body: {status: false, message: 'Terlalu sering'}}, 'Terlalu sering'],
  [{cut: true}, 'Maaf, terjadi kesalahan.'],
])('a report that fails says so, and marks nothing: %j', async (fault, message) => {
  const start = await beginReport()
  sandbox.fail({path: REPORT, ...fault})
  await press('Penipuan')
  await press('Akun palsu')
  await press('Kirim')

  await screen.findByText(message)
  expect(isMarked()).toBe(false)
  // The page shows an outcome now, so going back closes both steps even though the report failed.
  await pressBackKey()
  await routeOpens(start)
})

test('the words of a failed report are there for a second try, also after leaving', async () => {
  const start = await beginReport()
  // The two failures are used up by "Kirim" and by the "Kirim" after "Coba Lagi". The third try,
  // after the report is opened anew, goes through.
  sandbox.fail({path: REPORT, cut: true, times: 2})
  await press('Lainnya')
  await type('Kasar')
  await press('Kirim')
  await press('Coba Lagi')
  await press('Kirim')
  await press('Selesai')
  await routeOpens(start)

  await perform(() => openHubRoute('ReportList', {timelineId}))
  // A visit to another category must not lose the words. No question comes up on the way back,
  // since no words are being written there.
  await press('Penipuan')
  await screen.findByText('Akun palsu')
  await pressBackKey()
  await routeOpens('ReportList')
  await press('Lainnya')
  await press('Kirim')
  await screen.findByText(/Terima kasih atas laporannya/)
  expect(sent().at(-1)).toMatchObject({report_other_reason: 'Kasar'})
})

test('a report that fails after its page was left keeps its words', async () => {
  await beginReport()
  const slow = sandbox.fail({path: REPORT, hold: true, cut: true})
  await press('Lainnya')
  await type('Kasar')
  await press('Kirim')
  // The report is still on its way, so leaving raises no question and the words stay in their
  // cell.
  await pressBackKey()
  await routeOpens('ReportList')
  slow.release()
  await screen.findByText('Maaf, terjadi kesalahan.')

  await press('Lainnya')
  expect(await screen.findByPlaceholderText('Masukkan alasan...')).toHaveDisplayValue('Kasar')
})

test('categories that did not come can be asked for again', async () => {
  await renderApp({as: 'buyer'})
  await answersDrawn(sandbox)
  // Just the first request fails, so "Coba Lagi" gets the list.
  sandbox.fail({path: REPORT_LIST, cut: true, times: 1})
  await perform(() => openHubRoute('ReportList', {timelineId}))
  await press('Coba Lagi')
  await screen.findByText('Spam')
})

test("a category whose reasons fail does not offer the last category's", async () => {
  await beginReport()
  await press('Spam')
  await screen.findByText('Iklan berulang')
  await pressBackKey()
  sandbox.fail({path: REPORT_REASON, status: 500})
  await press('Penipuan')
  // The failed load replaced the stored category and its reasons as one value, so nothing of
  // "Spam" is left to show.
  await screen.findByText('Maaf, untuk saat ini opsi tidak tersedia.')
})
