/*
 * Tests the page of one post through the whole app: writing, resending, editing and answering
 * comments, and what appears when a post or its comments can't be shown. Each test starts signed
 * in as the buyer, opens a post with `openPost`, and acts through the helpers for the field and
 * the texts. Faults in the sandbox stand for a failing server, a lost connection or an answer that
 * never arrives. A fault has to be set before the action that should meet it.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {
  RAZUR_COMMENT,
  TIMELINE_COMMENT_ADD,
  TIMELINE_COMMENT_UPDATE,
  TIMELINE_LISTS,
} from '@/core/api/endpoints'
import {refuseSession} from '@/core/member/session'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'

const sandbox = setUpSandbox()
const FAILED = 'Gagal Mengirimkan Pesan'

/**
 * Returns once the requests have settled, so tests can use `getBy` queries right after it. Opening
 * a second post puts its page on top of the first, and `goBack` uncovers the first again.
 */
async function openPost(timelineId: string) {
  await perform(() => pushRoute('Comment', {timelineId}))
  await settle(sandbox)
}

const field = () => screen.getByLabelText('Tulis Komentar')
const type = (text: string) => fireEvent.changeText(field(), text)
/**
 * Sends as the keyboard does. This doesn't pass through the send button, so the button's disabled
 * state gives no protection here.
 */
const submit = () => fireEvent(field(), 'submitEditing')
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const longPress = async (text: string | RegExp) =>
  fireEvent(await screen.findByText(text), 'longPress')

beforeEach(() => renderApp({as: 'buyer'}))

// The first sending fails. The resend is then held open while it is chosen a second time, which is
// when a duplicate could slip out.
test('the keyboard sends the last letters too, and a resend goes out once', async () => {
  await openPost(demoPosts.withoutResponse)
  sandbox.fail({path: TIMELINE_COMMENT_ADD, status: 500, times: 1})
  await type('halo dunia')
  await submit()
  expect(screen.getByText('Memposting Komentar...')).toBeOnTheScreen()
  await screen.findByText(FAILED)

  // With `hold`, the request stays open until `release`, so both rounds of the loop happen while
  // the first resend is still under way.
  const slow = sandbox.fail({path: TIMELINE_COMMENT_ADD, hold: true})
  for (let presses = 0; presses < 2; presses += 1) {
    await longPress(FAILED)
    await press('Kirim Ulang')
  }
  slow.release()

  await screen.findByText('Menampilkan 1 dari 1 komentar')
  const text = 'halo dunia'
  const sent = {id: demoPosts.withoutResponse, description: text, description_plain_text: text}
  // Two requests in all: the failed one and a single resend with the same body. A second resend
  // would make three.
  expect(sandbox.requestsTo(TIMELINE_COMMENT_ADD).map(({body}) => body)).toEqual([sent, sent])
})

// The second post must start with an empty field, and the first must still have its draft after
// `goBack`.
test('a draft stays with its post, and neither "Balas" nor "Batalkan" touches it', async () => {
  await openPost(demoPosts.buyersDiscussed)
  await type('pertama')
  await openPost(demoPosts.withoutResponse)
  expect(field()).toHaveTextContent('')
  await type('kedua')
  await perform(goBack)

  // With a draft in the field, 'Balas' must not put a mention in its place. Opening the delete
  // dialog and cancelling it must not change the draft either.
  for (const reply of screen.getAllByText('Balas')) await fireEvent.press(reply)
  await longPress(/terima kasih!/)
  await press('Hapus Komentar')
  await press('Batalkan')
  expect(field()).toHaveTextContent('pertama')
})

// While the field holds only the mention that 'Balas' put there, another 'Balas' replaces it. Once
// the member has typed, the text is theirs and stays.
test('"Balas" answers the comment that was chosen last, until something is typed', async () => {
  await openPost(demoPosts.buyersDiscussed)
  const [first, second] = screen.getAllByText('Balas')
  if (!first || !second) throw new Error('Two comments of others are needed')
  await fireEvent.press(first)
  expect(field()).toHaveTextContent(/^@sari/)
  await fireEvent.press(second)
  expect(field()).toHaveTextContent(/^@yoga/)

  await type('@yoga.halim hai')
  await fireEvent.press(first)
  expect(field()).toHaveTextContent('@yoga.halim hai')
})

// The server does the work but its answer is lost, so the app takes the comment for failed. Giving
// up must then bring out what the server has stored. The flag decides whether the server is
// reachable again before or only after giving up.
test.each([
  ['show once given up', false],
  ['can be loaded later if the server still fails then', true],
])('a comment and an edit that arrived without an answer %s', async (_, isStillFailing) => {
  await openPost(demoPosts.withoutResponse)
  // All requests are cut. The one that sends is cut once only after the server has done its work,
  // so the comment is stored although the app sees a failure.
  function loseAnswers(path: string) {
    sandbox.fail({path: '*', cut: true})
    sandbox.fail({path, cut: true, afterWork: true, times: 1})
  }
  // If the server has recovered, the faults go before the press, and the reload works at once.
  // Otherwise the press meets the failure first, the test waits for the retry text, and only then
  // are the faults cleared for the second attempt.
  async function giveUp(button: string, retry: string) {
    if (!isStillFailing) sandbox.clearFaults()
    await press(button)
    if (!isStillFailing) return
    await screen.findByText(retry)
    sandbox.clearFaults()
    await press(retry)
  }

  loseAnswers(TIMELINE_COMMENT_ADD)
  await type('halo')
  await submit()
  await longPress(FAILED)
  await giveUp('Batal Kirim', 'Coba Lagi')
  await screen.findByText('Menampilkan 1 dari 1 komentar')

  await longPress('halo')
  await press('Ubah Komentar')
  // Set again for the edit, because `giveUp` has cleared the earlier faults.
  loseAnswers(TIMELINE_COMMENT_UPDATE)
  await type('baru')
  await submit()
  await screen.findByText('Mengubah Komentar')
  await giveUp('Cancel', 'lihat komentar lainnya')
  await screen.findByText('baru')
})

// After a failed load the page must not claim a count. "0 dari 0" may appear only once a retry has
// succeeded.
test('comments that failed to load are not none', async () => {
  sandbox.fail({path: RAZUR_COMMENT, status: 500, times: 1})
  await openPost(demoPosts.withoutResponse)
  expect(screen.queryByText(/^Menampilkan/)).toBeNull()
  await press('Coba Lagi')
  await screen.findByText('Menampilkan 0 dari 0 komentar')
})

// The load ends with a 401 and the session is refused. Signing in again must load the comments
// without a press on retry.
test('comments that the end of a session has broken off come once the member is back', async () => {
  sandbox.fail({path: RAZUR_COMMENT, status: 401, times: 1})
  await openPost(demoPosts.buyersDiscussed)
  await perform(refuseSession)
  expect(screen.queryByText(/^Menampilkan/)).toBeNull()

  await perform(() => signInAs('buyer'))
  await screen.findByText('Menampilkan 7 dari 12 komentar')
})

// The refusal comes as an answer with `status: false`, not as a failed request. The new text must
// return to the field with the edit still open, so that a second submit can save it.
test('an edit starts from the comment, and comes back when it is refused', async () => {
  await openPost(demoPosts.buyersDiscussed)
  await type('abc')
  await longPress(/terima kasih!/)
  await press('Ubah Komentar')
  expect(field()).toHaveTextContent(/^@\S+ terima kasih!/)

  sandbox.fail({path: TIMELINE_COMMENT_UPDATE, body: {status: false, message: 'X'}, times: 1})
  await type('baru')
  await submit()
  await screen.findByText('X')
  expect(field()).toHaveTextContent('baru')
  expect(screen.getByText('Mengubah Komentar')).toBeOnTheScreen()

  await settle(sandbox)
  await submit()
  await screen.findByText('(diubah)')
  expect(screen.getByText('baru')).toBeOnTheScreen()
  expect(screen.queryByText('Mengubah Komentar')).toBeNull()
})

// Typographic signs such as '…' and '–' may be sent, but an emoji may not. Enter goes around the
// disabled button, so submitting has to check the text itself and leave it in the field.
test('neither the button nor Enter sends a text that would lose an emoji', async () => {
  await openPost(demoPosts.withoutResponse)
  await type('halo… “5–10”')
  expect(screen.getByLabelText('Kirim')).toBeEnabled()
  await type('halo 😀')
  expect(screen.getByLabelText('Kirim')).toBeDisabled()
  await submit()
  expect(field()).toHaveTextContent('halo 😀')
})

// The edit takes over the field for a while. Cancelling it brings back the unfinished comment, so
// the two texts must be kept apart.
test('a comment that is being written waits while an old one is edited', async () => {
  await openPost(demoPosts.buyersDiscussed)
  await type('belum selesai')
  await longPress(/terima kasih!/)
  await press('Ubah Komentar')
  expect(field()).toHaveTextContent(/terima kasih!/)
  await press('Cancel')
  expect(field()).toHaveTextContent('belum selesai')
})

// None of these posts offers the field. The one under review still shows its comment count, while
// the others show a notice.
test.each([
  [demoPosts.buyersRemoved, /^Postingan kamu dihapus oleh Admin karena \S/],
  [demoPosts.buyersHidden, 'Postingan ini disembunyikan karena banyak dilaporkan'],
  [demoPosts.buyersUnderReview, /^Menampilkan/],
  ['9999', 'Ooooppss'],
])('post %s takes no comment, and shows %s', async (postId, words) => {
  await openPost(postId)
  expect(screen.getByText(words)).toBeOnTheScreen()
  expect(screen.queryByLabelText('Tulis Komentar')).toBeNull()
})

// While the connection is cut, the page must offer a retry, not say that the post is gone. Only
// the retry, which reaches the server, leads to the notice with the way home.
test('a lost connection does not call the post gone', async () => {
  const outage = sandbox.fail({path: TIMELINE_LISTS, cut: true})
  await openPost(demoPosts.hidden)
  outage.release()
  await press('Coba Lagi')

  await press('Kembali ke halaman utama')
  await routeOpens('HomeHub')
})

// The first visit puts the post in memory, and from then on the server denies it. With `isRequest`
// the page shows a spinner for two seconds, longer than `findByText` waits by default, hence the
// timeout.
test('a notice does not show the held copy of a post that the server no longer has', async () => {
  const timelineId = demoPosts.withoutResponse
  await openPost(timelineId)
  await perform(goBack)

  sandbox.fail({path: TIMELINE_LISTS, body: {status: false, message: 'Tidak ditemukan'}})
  await perform(() => pushRoute('Comment', {timelineId, isRequest: true}))
  expect(await screen.findByText('Ooooppss', {}, {timeout: 6000})).toBeOnTheScreen()
})
