/*
 * Runs the timeline against a sandbox server whose list of posts the tests rewrite. Most tests
 * sign in, cut the server's posts down to a known few, render the feed, change something by a task
 * or a cell, and count the cards. The order matters: posts, held replies and failures have to be
 * in place before the render, because the feed asks for its first page as soon as it is mounted.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {TIMELINE_GET_MEMBER_PROFILE, TIMELINE_LISTS} from '@/core/api/endpoints'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {aWelcomeHubPlaceholder} from '@/shared/hub/welcome'
import {openRoute} from '@/core/navigation/openRoute'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {ChipsListTimeline} from '../home/ChipsListTimeline'
import {reloadOwnFeeds} from '../state/feeds'
import {addReactionTask, deletePostFeedTask, timelineDetailTask} from '../state/timelineState'
import {Timeline} from './Timeline'

const sandbox = setUpSandbox()
const {buyer, seller} = demoAccounts
const PROMPT = 'Apa yang sedang kamu pikirkan...'
const WELCOME = 'Selamat datang di Rovado Zuv'

/**
 * Retries until the count fits and then passes at once, so it shows that a count was reached, not
 * that it stays.
 */
const cardsAre = (count: number) =>
  waitFor(() => expect(screen.queryAllByTestId('postCardTI')).toHaveLength(count))

/** Makes the server's feed consist of these seeded posts, in this order. */
function listOnly(...ids: string[]) {
  // Going through the ids, and not through the posts, gives the order of the arguments and lets an
  // id come twice. No ids at all give an empty feed. Posts dropped here are gone from the state,
  // so a test that needs one later must take hold of it first.
  const {hubFeed} = sandbox.state
  hubFeed.posts = ids.flatMap(id => hubFeed.posts.filter(post => post.id === id))
}

/**
 * Signs in before rendering, so that the feed's first request is already the buyer's. Without
 * props it is the general feed.
 */
async function renderFeed(props: Parameters<typeof Timeline>[0] = {}) {
  signInAs('buyer')
  await render(<Timeline {...props} />)
}

test('after a reaction made from a link, the feed draws all of its posts', async () => {
  signInAs('buyer')
  listOnly(demoPosts.mention, demoPosts.video, demoPosts.longText)
  // Both tasks deal with the middle post before any feed exists. What they leave behind for that
  // one post must not stand in for the list, which still has to show all three.
  await runTask(timelineDetailTask, demoPosts.video)
  await runTask(addReactionTask, '1', demoPosts.video)

  await render(<Timeline />)
  await cardsAre(3)
})

test('repeated and read-only posts are left out, and deleting the last one empties the feed', async () => {
  const own = demoPosts.buyersDiscussed
  // Five entries are listed: one post twice and three read-only ones. Without the repeat and those
  // three, a single card is left.
  listOnly(own, demoPosts.buyersHidden, demoPosts.buyersRemoved, demoPosts.buyersUnderReview, own)
  await renderFeed()
  await cardsAre(1)

  await perform(() => runTask(deletePostFeedTask, own))
  await screen.findByText('Tidak ada posting')
})

test('a deletion costs the feed none of the posts that it moves to an earlier page', async () => {
  const own = demoPosts.buyersDiscussed
  const {posts} = sandbox.state.hubFeed
  const others = posts.filter(({id, standing}) => id !== own && standing === 'public')
  // Eight posts are listed and seven cards fit the first page, so one post waits on page 2. After
  // the deletion that post is the seventh on the server and belongs to page 1, so reading on from
  // page 2 alone would miss it. The cards therefore go from 7 to 6 and back to 7.
  listOnly(own, ...others.slice(0, 7).map(({id}) => id))
  // Holds the first request for page 2 until release(), which lets the test see the six cards in
  // between.
  const nextPage = sandbox.fail({path: TIMELINE_LISTS, query: {page: '2'}, hold: true, times: 1})
  await renderFeed()
  await cardsAre(7)
  await perform(() => runTask(deletePostFeedTask, own))
  await cardsAre(6)
  nextPage.release()

  await cardsAre(7)
})

test('a deletion brings in no newer posts, which would push the others down', async () => {
  const {hubFeed} = sandbox.state
  // Taken before listOnly drops it from the state. Put back at the front later, it acts as a post
  // written after the feed was loaded.
  const newer = hubFeed.posts.filter(({id}) => id === demoPosts.mention)
  listOnly(demoPosts.buyersDiscussed, demoPosts.video)
  await renderFeed()
  await cardsAre(2)

  hubFeed.posts.unshift(...newer)
  await perform(() => runTask(deletePostFeedTask, demoPosts.buyersDiscussed))
  // One card is also what shows directly after the deletion. Counting without this wait would pass
  // before a late reply could bring in the newer post.
  await settle(sandbox)
  await cardsAre(1)
})

test('a feed is not empty while a later page may hold a post', async () => {
  // Seven hidden posts fill page 1 without giving a card, and the only visible post is on page 2,
  // whose first request fails. The feed must then offer a retry and not claim that there are no
  // posts.
  listOnly(...Array<string>(7).fill(demoPosts.buyersHidden), demoPosts.buyersDiscussed)
  sandbox.fail({path: TIMELINE_LISTS, query: {page: '2'}, status: 500, times: 1})
  await renderFeed()
  await fireEvent.press(await screen.findByText('Coba Lagi'))
  await cardsAre(1)
  expect(screen.queryByText('Tidak ada posting')).toBeNull()
})

// The cases follow isWelcome in Timeline. The general feed has the profileId '' and counts as the
// viewer's own, while the seller's profile has both a foreign id and a profile header, which rules
// the welcome out.
test.each([
  ['the general feed', {}, WELCOME],
  ['the own profile', {profileId: buyer.id, hasProfileHeader: true}, WELCOME],
  ["another's profile", {profileId: seller.id, hasProfileHeader: true}, 'Tidak ada posting'],
])('while the welcome is due, %s without posts says so', async (_, props, text) => {
  listOnly()
  await renderFeed(props)
  // Written after the render, so the mounted feed has to follow the change of the cell.
  await perform(() => writeCell(aWelcomeHubPlaceholder, true))

  await screen.findByText(text)
})

test('a reload after a write brings the first post, which ends the welcome for good', async () => {
  // Keeps the full array, because listOnly() replaces the one in the state with an empty one.
  const {posts} = sandbox.state.hubFeed
  listOnly()
  await renderFeed()
  await perform(() => writeCell(aWelcomeHubPlaceholder, true))
  await screen.findByText(WELCOME)

  sandbox.state.hubFeed.posts = posts.slice(0, 1)
  await perform(() => reloadOwnFeeds())

  await cardsAre(1)
  await waitFor(() => expect(readCell(aWelcomeHubPlaceholder)).toBe(false))
  // The cell lives in memory only, so the stored value is checked as well.
  expect(await asyncStorage.get('WELCOME_HUB')).toBe('false')
})

test("another member's posts come without the invitation to write", async () => {
  await renderFeed({profileId: seller.id})
  await cardsAre(1)

  // With no profile header, Timeline draws the prompt itself and passes isUser as false, because
  // the seller's id is not the viewer's.
  expect(sandbox.requestsTo(TIMELINE_LISTS)[0]?.query).toMatchObject({memberid: seller.id})
  expect(screen.queryByText(PROMPT)).toBeNull()
})

test("a member's head that did not load is asked for again", async () => {
  // Only the profile request fails, and only once, while the posts load. This is the case in which
  // Timeline gives the header its own retry button; had the posts failed too, the header would
  // show nothing.
  sandbox.fail({path: TIMELINE_GET_MEMBER_PROFILE, cut: true, times: 1})
  await renderFeed({profileId: seller.id, hasProfileHeader: true})
  await cardsAre(1)
  await fireEvent.press(await screen.findByText('Coba Lagi'))
  await screen.findByText('Pengikut')
  expect(screen.queryByTestId('profileHeaderShimmerTI')).toBeNull()
})

test('a member who is new to the hub gets from its home to the onboarding', async () => {
  await renderApp({as: 'newcomer'})
  // The hub is opened only after the cell says that the member is new, since that is the state in
  // which it has to lead on to the onboarding.
  await waitFor(() => expect(readCell(aWelcomeHubPlaceholder)).toBe(true))

  await perform(() => openRoute('HomeHub'))
  await routeOpens('OnboardingHub')
})

test('the chip of a section that is to come replaces the feed', async () => {
  await renderApp({as: 'buyer'})
  await perform(() => openRoute('HomeHub'))
  await screen.findByText(PROMPT)
  // The variable screen follows the latest render, so this copy keeps the queries of the app once
  // the chips are rendered as a second tree. The two trees meet in the shared selection cell: a
  // press in one changes the other.
  const home = {...screen}

  await render(<ChipsListTimeline />)
  await fireEvent.press(screen.getByRole('tab', {name: 'Groups'}))

  await home.findByText('Segera siap untukmu!')
  expect(home.queryByText(PROMPT)).toBeNull()
})
