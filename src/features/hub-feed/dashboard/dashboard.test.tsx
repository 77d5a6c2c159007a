/*
 * Tests the member dashboard against the sandbox server. Some tests start the whole app and reach
 * the dashboard by route, which covers tabs, Back and navigation. The others render only a
 * gallery, a tile or a profile tab, after signing in or filling a state cell where the component
 * needs it. The sandbox can make requests fail and records them, so the tests can also count what
 * was loaded.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {RAZUR_FEED_GALLERY} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {Gallery} from '../gallery/Gallery'
import {reloadGallery} from '../gallery/state'
import {VideoTile} from '../gallery/tiles'
import {deletePostFeedTask, timelineDetailTask} from '../state/timelineState'
import {HubProfileTab} from './HubProfileTab'

const sandbox = setUpSandbox()

const openTab = async (name: string) => fireEvent.press(await screen.findByRole('tab', {name}))
/**
 * Counts from the recorded requests, so the number includes failed loads and grows during a test.
 */
const loadsOf = (type: string) =>
  sandbox.requestsTo(RAZUR_FEED_GALLERY).filter(({query}) => query.type === type)

// The switches are set before the app starts, so that the tabs and sections they control are there
// from the first drawing. In each tab the test first waits for something to appear.
test('every tab of the own dashboard draws, and a video of the gallery plays', async () => {
  await sandbox.setSwitches({
    MENU_LEVELING: true,
    MENU_TEAM: true,
    MENU_GROUP: true,
    MENU_FANPAGE: true,
  })
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('SocialHub'))

  await openTab('Badges')
  expect(await screen.findAllByRole('button', {name: 'Klaim', disabled: true})).toHaveLength(4)
  // The date is awaited first because `getAllByText` doesn't wait.
  await openTab('Profil')
  await screen.findByText('Januari 2024')
  expect(screen.getAllByText('Kelola')).toHaveLength(4)
  await openTab('Galeri')
  const [newestVideo] = await screen.findAllByTestId('galleryVideoTI')
  // The check is for the type only: `findAllByTestId` has already failed if there is no video.
  if (newestVideo) await fireEvent.press(newestVideo)
  await routeOpens('VideoDetail', {timelineId: demoPosts.buyersVideo})
})

// 'Profile' is opened first so that Back has a known page to return to. Arriving there after one
// press shows that changing the tab added no step of its own to the history.
test.each([
  ['SocialHub', 'Galeri'],
  ['NFTDashboard', 'Collection'],
] as const)('Back leaves %s from its tab "%s"', async (name, tab) => {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('Profile'))
  await routeOpens('Profile')
  await perform(() => pushRoute(name))
  await openTab(tab)
  await pressBackKey()
  await routeOpens('Profile')
})

// Only the first photo request fails. The videos load and are empty, so one page shows both states
// side by side: "none yet" for videos, a retry for photos.
test('a failed gallery is not called empty, and an edit reloads only its kind', async () => {
  const {id} = signInAs('newcomer')
  sandbox.fail({path: RAZUR_FEED_GALLERY, query: {type: 'foto'}, status: 500, times: 1})
  await render(<Gallery profileId={id} />)
  await screen.findByText('Belum ada video')
  await screen.findByText('Coba Lagi')
  expect(screen.queryByText('Belum ada foto')).toBeNull()

  await perform(() => reloadGallery('foto'))
  await screen.findByText('Belum ada foto')
  // Photos were asked for twice, the failed load and the reload, and videos once, so the reload
  // left them alone.
  expect([loadsOf('foto').length, loadsOf('video').length]).toEqual([2, 1])
})

// The post is loaded through its detail task before the gallery is drawn. The count must drop by
// exactly one, and the member needs at least two videos, since `getAllByTestId` throws when none
// is left.
test('a deleted post leaves the gallery', async () => {
  signInAs('buyer')
  await runTask(timelineDetailTask, demoPosts.buyersVideo)
  await render(<Gallery profileId={demoAccounts.buyer.id} />)
  const before = (await screen.findAllByTestId('galleryVideoTI')).length

  await perform(() => runTask(deletePostFeedTask, demoPosts.buyersVideo))
  await waitFor(() => expect(screen.getAllByTestId('galleryVideoTI')).toHaveLength(before - 1))
})

// The limit is 20 characters: a text of 20 is shown whole, and one of 21 is cut to 20 with '...'
// added.
test.each([
  ['12345678901234567890', '12345678901234567890'],
  ['123456789012345678901', '12345678901234567890...'],
])("a video's text %s shows as %s", async (description_plain_text, caption) => {
  const video = {id_feed: '1', url: '', feed_created: '', description_plain_text}
  await render(<VideoTile video={video} onPress={jest.fn()} />)
  expect(screen.getByText(caption)).toBeOnTheScreen()
})

test.each([
  ['https://contoh.test', 'https://contoh.test'],
  ['contoh.test', 'http://contoh.test'],
  ['tel:123', 'http://tel:123'],
])('the website %s opens as %s', async (member_website, address) => {
  signInAs('buyer')
  writeCell(afMemberDashboardProfileTimeline('8'), {member_id: '8', member_website})
  await render(<HubProfileTab profileId="8" />)
  await fireEvent.press(screen.getByText(member_website))

  await waitFor(() => expect(Linking.openURL).toHaveBeenLastCalledWith(address))
})
