/*
 * Runs the controls of a post against a sandbox server: reactions, sharing, the options and the
 * deletion. Each test first loads a post into its cell, then draws the controls, presses buttons
 * by their names and checks the requests, the cell, the opened URLs or the words on the screen.
 * Faults are set after the drawing, so that they do not hit the loading of the post.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {
  ADD_REACTION,
  RAZUR_FEED_SHARED,
  REACTION_LISTS,
  TIMELINE_POST_DELETE,
} from '@/core/api/endpoints'
import {aCustomer} from '@/core/member/cells'
import {aSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {phone} from '@/testing/doubles/phone'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {answersDrawn} from '@/testing/settle'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts, signInRecord} from '../../../../sandbox/account/demoAccounts.ts'
import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {afPostingTimelineData} from '../state/posts'
import {timelineDetailTask} from '../state/timelineState'
import {TimelinePostActions} from './TimelinePostActions'
import {TimelinePostOptions} from './TimelinePostOptions'
import {TimelinePostStats} from './TimelinePostStats'

const sandbox = setUpSandbox()
const quiet = demoPosts.withoutResponse
const own = demoPosts.buyersDiscussed

/**
 * Subscribes to the post's cell, so that a change made by a task reaches the three controls as new
 * props. Once the post is deleted, the cell has null and nothing is drawn.
 */
function Controls({id}: {id: string}) {
  const post = useCellValue(afPostingTimelineData(id))
  if (!post) return null
  return (
    <>
      <TimelinePostOptions post={post} />
      <TimelinePostStats post={post} />
      <TimelinePostActions post={post} />
    </>
  )
}

/**
 * The post has to be in its cell before the render, since `Controls` is empty without it.
 */
async function draw(id: string) {
  await runTask(timelineDetailTask, id)
  await render(<Controls id={id} />)
}

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', {name}))
const held = (id: string) => readCell(afPostingTimelineData(id))
/**
 * Has failed attempts too, because a mock records a call whatever its promise does.
 */
const opened = () => jest.mocked(Linking.openURL).mock.calls.map(([url]) => url)

beforeEach(() => {
  signInAs('buyer')
  writeCell(aCustomer, signInRecord(demoAccounts.buyer))
  // The mock is shared by the tests here. Calls left from an earlier one would shift
  // `opened()[0]`.
  jest.mocked(Linking.openURL).mockClear()
})

test('the picker loads its kinds when no feed has, and a tap takes the chosen one back', async () => {
  await draw(quiet)
  // Fails once, so that opening the picker meets the error and `Coba Lagi` gets the real list.
  sandbox.fail({path: REACTION_LISTS, status: 500, times: 1})
  await fireEvent(screen.getByLabelText('Suka'), 'longPress')
  await press('Coba Lagi')
  await press('Cinta')
  await screen.findByLabelText('1 reaksi')
  await answersDrawn(sandbox)

  await press('Cinta')
  await waitFor(() => expect(screen.queryByLabelText('1 reaksi')).toBeNull())
  // Taking a reaction back sends the same body as giving it, hence two equal requests.
  expect(sandbox.requestsTo(ADD_REACTION).map(({body}) => body)).toEqual([
    {id: quiet, type: '2'},
    {id: quiet, type: '2'},
  ])
})

test('a slow reaction takes no second tap, and a failed one leaves the button usable', async () => {
  await draw(quiet)
  // Held until `release`, so that both presses fall into the time of one running request.
  const slow = sandbox.fail({path: ADD_REACTION, hold: true, status: 500})
  await press('Suka')
  await press('Suka')
  await waitFor(() => expect(sandbox.requestsTo(ADD_REACTION)).toHaveLength(1))
  slow.release()
  await answersDrawn(sandbox)
  expect(held(quiet)?.reaction_count).toBe(0)

  await pauseBeforeNextPress()
  await press('Suka')
  await screen.findByLabelText('1 reaksi')
  // The failed request and the one that went through. If the ignored press had been sent later,
  // there would be three.
  expect(sandbox.requestsTo(ADD_REACTION)).toHaveLength(2)
})

test('a double tap leaves a like, even if the server answers between the taps', async () => {
  await draw(quiet)
  const firstTapMs = performance.now()
  // The taps are 300 ms apart by the time in their events, however long the answer in between
  // takes. If the second counted as a separate press, it would take the like back and leave 0.
  for (const timestamp of [firstTapMs, firstTapMs + 300]) {
    await fireEvent.press(screen.getByLabelText('Suka'), {nativeEvent: {timestamp}})
    await screen.findByLabelText('1 reaksi')
    await answersDrawn(sandbox)
  }
  expect(held(quiet)?.reaction_count).toBe(1)
})

// Each row has a button and the query parameter in which its page takes the link.
test.each([
  ['Facebook', 'u'],
  ['Twitter', 'url'],
  ['WhatsApp', 'text'],
])('without a short link, %s gets the whole long one', async (way, parameter) => {
  await draw(quiet)
  sandbox.fail({path: '/services/links', status: 500})
  await press('Bagikan')
  await press(way)
  await screen.findByText('1 Dibagikan')

  const query = new URLSearchParams(opened()[0]?.replace(/^.*?\?/, ''))
  // The long link has a `&` of its own. Unescaped, `&value=12` would become a parameter of the
  // outer query, and the parsed value would end after `type=feed`.
  expect(query.get(parameter)).toBe(`${held(quiet)?.share_url}?type=feed&value=${quiet}`)
  expect(screen.queryByText('Bagikan Postingan')).toBeNull()
})

test("a phone without WhatsApp shares through WhatsApp's page", async () => {
  await draw(quiet)
  // This link is escaped already and must go out unchanged. Escaped once more, `a%20b` would
  // become `a%2520b`.
  sandbox.fail({path: '/services/links', body: {shortLink: 'https://s.test/a%20b'}})
  // Rejects the first call alone, so the app's own scheme fails and the web page is tried next.
  jest.mocked(Linking.openURL).mockRejectedValueOnce(new Error('No activity'))
  await press('Bagikan')
  await press('WhatsApp')
  await screen.findByText('1 Dibagikan')

  expect(opened()).toEqual([
    'whatsapp://send?text=https://s.test/a%20b',
    'https://api.whatsapp.com/send?text=https://s.test/a%20b',
  ])
})

test('a copied long link is not escaped, and counts as a share', async () => {
  await draw(quiet)
  sandbox.fail({path: '/services/links', status: 500})
  await press('Bagikan')
  await press('Salin Link')

  // Waits, since the copy is delayed until the share sheet has closed. The `&` must stand as it
  // is, because this link is not put into another query.
  await waitFor(() => expect(phone.clipboard).toMatch(/\?type=feed&value=12$/))
  expect(sandbox.requestsTo(RAZUR_FEED_SHARED)[0]?.body).toEqual({id: quiet, type: 'feed'})
})

test.each([
  ["one's own post", own, ['Ubah Post', 'Hapus Post']],
  ["another member's post", quiet, ['Laporkan Post']],
])('the options of %s', async (_, id, options) => {
  await draw(id)
  await press('Opsi postingan')
  // The labels of both menus end in ` Post`, so an option from the wrong menu would appear in this
  // list and break the comparison.
  expect(screen.getAllByText(/ Post$/).map(text => text.props.children)).toEqual(options)
})

test.each([
  ['a reported post', demoPosts.reportedByBuyer, false],
  ["one's own removed post", demoPosts.buyersRemoved, true],
])('%s has no options', async (_, id, hasBadge) => {
  await draw(id)
  expect(screen.queryByLabelText('Opsi postingan')).toBeNull()
  expect(screen.queryByText('Read only') !== null).toBe(hasBadge)
})

// The three answers build on one another with the same post. A no sends nothing, a yes that the
// server refuses keeps the post, so its menu can be opened again, and the next yes removes it from
// its cell.
test('a deletion is asked about, and is called done only after a yes', async () => {
  async function answerQuestion(answer: string) {
    await press('Opsi postingan')
    await press('Hapus Post')
    await press(answer)
    await answersDrawn(sandbox)
  }
  await draw(own)
  await answerQuestion('Batal')
  expect(sandbox.requestsTo(TIMELINE_POST_DELETE)).toEqual([])

  sandbox.fail({path: TIMELINE_POST_DELETE, body: {status: false, message: 'X'}, times: 1})
  await answerQuestion('Ya, Hapus')
  expect(readCell(aSnackbar)?.text).toBe('Postingan belum dihapus. X')

  await answerQuestion('Ya, Hapus')
  expect(readCell(aSnackbar)?.text).toBe('Feed berhasil dihapus')
  expect(held(own)).toBeNull()
})

// Both posts belong to the member, so the rerender keeps the same menu component and changes just
// its post, as a list does when it reuses a row. The second post is loaded beforehand, so that it
// is drawn at once.
test('a question about one post does not pass to the next post of its row', async () => {
  await runTask(timelineDetailTask, demoPosts.buyersTwoPhotos)
  await draw(own)
  await press('Opsi postingan')
  await press('Hapus Post')

  await screen.rerender(<Controls id={demoPosts.buyersTwoPhotos} />)
  expect(screen.queryByText('Ya, Hapus')).toBeNull()
})
