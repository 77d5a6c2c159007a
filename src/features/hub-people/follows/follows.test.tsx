/*
 * Runs the follow lists and the recommendations in the whole app against a sandbox server. Each
 * test first sets who follows whom, then starts the app as the buyer and works through visible
 * texts and buttons. Held or faked answers separate what the app remembers from what the server
 * sends.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  RAZUR_FOLLOW_ADD,
  RAZUR_FOLLOWER_LIST,
  RAZUR_FOLLOWING_LIST,
  RAZUR_FOLLOWING_RECOMMENDATION,
  RAZUR_REMOVE_FOLLOWERS,
} from '@/core/api/endpoints'
import {goBack} from '@/core/navigation/openRoute'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'

const sandbox = setUpSandbox()
const {buyer, seller, newcomer} = demoAccounts

const rowCount = () => screen.queryAllByTestId('personRowTI').length

/**
 * Waits for the text and fails if it never appears. When several rows have the same button, the
 * topmost is pressed.
 */
async function pressFirst(text: string) {
  const [first] = await screen.findAllByText(text)
  if (first) await fireEvent.press(first)
}

/**
 * Replaces all follows in the sandbox before the app starts, so the first requests already see
 * them. Each pair reads as "the first follows the second".
 */
async function start(...follows: [followerId: string, followedId: string][]) {
  sandbox.state.hubPeople.follows = follows.map(([followerId, followedId]) => ({
    followerId,
    followedId,
  }))
  await renderApp({as: 'buyer'})
}

/**
 * Waits for the dialog to go, which happens after a refused removal as well, so both outcomes can
 * be tested with it.
 */
async function removeFirstFollower() {
  await pressFirst('Hapus')
  await pressFirst('Ya, hapus')
  await waitFor(() => expect(screen.queryByText('Ya, hapus')).toBeNull())
}

test('a refused removal keeps the row, and the last removal brings the empty view', async () => {
  await start([seller.id, buyer.id], [newcomer.id, buyer.id])
  await perform(() => openHubRoute('Information'))
  // Only one request is refused: the first removal fails and the same removal then succeeds.
  sandbox.fail({path: RAZUR_REMOVE_FOLLOWERS, times: 1, body: {status: false, message: 'Ditolak'}})

  await removeFirstFollower()
  await screen.findByText('Ditolak')
  expect(rowCount()).toBe(2)

  await removeFirstFollower()
  await screen.findByText('User berhasil dihapus')
  expect(rowCount()).toBe(1)

  // Removing the only remaining row makes the list start over, and its empty answer brings the
  // empty view.
  await removeFirstFollower()
  await screen.findByText('Belum ada yang mengikuti kamu')
  await pressFirst('Lihat Rekomendasi')
  await routeOpens('AllFollowRecommendation')
})

test('a kept page does not undo a follow that was made since', async () => {
  await start([newcomer.id, seller.id], [newcomer.id, buyer.id])
  await perform(() => openHubRoute('Information', {memberId: seller.id}))
  await pressFirst('Ikuti Balik')
  await screen.findByRole('button', {name: 'Mengikuti'})
  await perform(goBack)

  // The held request never refreshes the list, so the row comes from the page kept since the first
  // visit. That page was loaded before the follow, and the button is right only if it reads the
  // shared relation.
  sandbox.fail({path: RAZUR_FOLLOWER_LIST, hold: true})
  await perform(() => openHubRoute('Information', {memberId: seller.id}))

  await screen.findByRole('button', {name: 'Mengikuti'})
})

test('a recommended member who was followed is still so on the next visit', async () => {
  await start()
  await perform(() => openHubRoute('AllFollowRecommendation'))
  await pressFirst('Ikuti')
  await screen.findByText('Mengikuti')
  await perform(goBack)

  // Again the new answer is held back, so the state of the button can't come from the server.
  sandbox.fail({path: RAZUR_FOLLOWING_RECOMMENDATION, hold: true})
  await perform(() => openHubRoute('AllFollowRecommendation'))
  await pressFirst('Mengikuti')

  await waitFor(() => expect(screen.queryByRole('button', {name: 'Mengikuti'})).toBeNull())
  // The follow and the unfollow go to the same endpoint, hence two requests and no follows left.
  expect(sandbox.requestsTo(RAZUR_FOLLOW_ADD)).toHaveLength(2)
  expect(sandbox.state.hubPeople.follows).toEqual([])
})

test('a recommended member whom the viewer follows already is shown as such', async () => {
  await start()
  // The sandbox has no follows here, so the pressed state can come only from the `status` in this
  // faked first page.
  const data = [{member_id: seller.id, member_name: 'Sari', status: 'Following'}]
  const query = {page: '1'}
  sandbox.fail({path: RAZUR_FOLLOWING_RECOMMENDATION, query, body: {status: true, data}})
  await perform(() => openHubRoute('AllFollowRecommendation'))
  await screen.findByRole('button', {name: 'Mengikuti'})
})

test('an unfollow starts the own list over, and the back key leaves both tabs', async () => {
  await start([buyer.id, newcomer.id])
  await perform(() => openHubRoute('Information', {initialRoute: 'Following'}))
  await screen.findByText('Selengkapnya')
  // The route was opened without a member, yet the request carries the viewer's id. An empty
  // search is sent as well.
  expect(sandbox.requestsTo(RAZUR_FOLLOWING_LIST)[0]?.query).toEqual({
    page: '1',
    limit: '14',
    memberid: buyer.id,
    search: '',
  })

  await fireEvent.press(screen.getByRole('button', {name: 'Mengikuti'}))
  await screen.findByText('Kamu belum mengikuti siapapun')
  // The banner is shown only above rows, so it goes with the last one.
  expect(screen.queryByText('Selengkapnya')).toBeNull()

  // One press is enough although the screen opened on the second tab, because the tabs keep no
  // back history.
  await pressBackKey()
  expect(currentRoute().name).not.toBe('Information')
})
