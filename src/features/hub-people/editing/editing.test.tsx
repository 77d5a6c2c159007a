/*
 * Runs the profile pages in the rendered app against a sandbox that stands for the server, and
 * checks both the screen and the requests sent. The helpers find fields by label, open a route and
 * save; each test then sets its own faults, such as held, failed or cut requests. Faults are
 * registered before the step they should affect, as a request that has already been answered would
 * miss them. Some tests run the update task directly, where the form plays no part.
 */
import {fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native'
import {launchImageLibraryAsync} from 'expo-image-picker'

import {
  PROFILE_FEED_GAMEPREF,
  PROFILE_FEED_USERNAME_VALIDATION,
  TIMELINE_GET_CITY,
  TIMELINE_LISTS,
  TIMELINE_PROFILE_BY_TOKEN,
  TIMELINE_UPDATE_PROFILE,
} from '@/core/api/endpoints'
import {aMemberDashboardProfileTimelineByToken, aProfileData} from '@/core/member/cells'
import {openRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {fetchListTimeline} from '@/features/hub-feed/state/timelineState'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {currentRoute, perform, pressBackKey, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {cycle} from '../../../../sandbox/catalogue/random.ts'
import {games} from '../../../../sandbox/hub-people/games.ts'
import {updateProfileTimelineTask} from './profileTimelineEditState'

const sandbox = setUpSandbox()
// The tests wait for real pauses and loads, which can take longer than Jest's usual limit.
jest.setTimeout(60_000)

const {buyer} = demoAccounts
/**
 * For results that come after a typing pause or a limited wait; the library's default of one
 * second could end too early.
 */
const AFTER_THE_PAUSE = {timeout: 5000}
const GAME_SEARCH = 'Tulis game favoritmu'

/**
 * Reads the member's record in the sandbox afresh on each call, so a check after a save sees the
 * state of that moment.
 */
const stored = () => sandbox.state.hubPeople.of(buyer.id)
/**
 * The bodies of the update requests so far, in order. Its length also shows whether a save was
 * sent twice.
 */
const updates = () => sandbox.requestsTo(TIMELINE_UPDATE_PROFILE).map(request => request.body)
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const pressControl = async (label: string | RegExp) =>
  fireEvent.press(await screen.findByLabelText(label))
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)

/**
 * Waits until the profile has been loaded, so that tests can begin with a known profile and add
 * their faults afterwards.
 */
async function start() {
  await renderApp({as: 'buyer'})
  await waitFor(() => expect(readCell(aMemberDashboardProfileTimelineByToken)).not.toBeNull())
}

async function open(route: 'EditProfile' | 'SocialHubSetting') {
  await start()
  await perform(() => openRoute(route))
}

/**
 * Leaving the form is the sign of success, so the route's name is read before the press. If a save
 * fails, the wait times out and the test fails. Returns the body of the last update.
 */
async function save() {
  const form = currentRoute().name
  await press('Simpan')
  await waitFor(() => expect(currentRoute().name).not.toBe(form))
  return updates().at(-1)
}

test('a profile that comes late fills only what was not touched, and keeps the account private', async () => {
  await start()
  Object.assign(stored(), {isPrivate: true, links: {instagram: 'lama', telegram: 'terlambat'}})
  // Holds back one profile request, so the typing and the press on "Simpan" happen before the new
  // state arrives.
  const profile = sandbox.fail({path: TIMELINE_PROFILE_BY_TOKEN, hold: true, times: 1})
  await perform(() => openRoute('EditProfile'))
  await type('Nama', 'Budi   Baru ')
  await type('Masukkan URL Profil Instagram Anda', 'baru')
  await press('Simpan')
  // The field joins the inner blanks but keeps the one at the end, so that a next word can be
  // typed. The name sent below has lost that blank too.
  expect(screen.getByDisplayValue('Budi Baru ')).toBeOnTheScreen()
  // The press alone sends nothing while the profile is held back.
  expect(updates()).toEqual([])

  profile.release()

  await screen.findByText('Profil berhasil diperbarui')
  // The edited Instagram link wins over the late "lama", while the untouched Telegram link and the
  // private setting come from the late profile.
  expect(updates()).toMatchObject([
    {
      name: 'Budi Baru',
      private_account: '1',
      'sosmed[instagram]': 'baru',
      'sosmed[telegram]': 'terlambat',
      'fav_games[0]': stored().gameIds[0],
    },
  ])
  // The update carried the games that were not edited; without them the save could have emptied
  // the list.
  expect(stored().gameIds).toHaveLength(3)
})

test('a save does not wait long for the newest state of a profile that is known', async () => {
  await start()
  // Unlike in the test above, this hold is not released, so the save can go through only by
  // relying on the profile that start has loaded.
  sandbox.fail({path: TIMELINE_PROFILE_BY_TOKEN, hold: true})
  await perform(() => openRoute('EditProfile'))
  await type('Biodata', 'Halo')
  await press('Simpan')
  await screen.findByText('Profil berhasil diperbarui', {}, AFTER_THE_PAUSE)
  expect(updates()).toMatchObject([{biodata: 'Halo'}])
})

test('a new photo and username show in the records of the member without another load', async () => {
  await open('EditProfile')
  const header = afMemberDashboardProfileTimeline(buyer.id)
  // The record starts without a photo or username, so finding them later shows that the save wrote
  // them. The count of 99 shows that other values survive.
  await perform(() => writeCell(header, {member_id: buyer.id, member_following: '99'}))
  await type('Username', '@sari.wulandari')
  await screen.findByText('Username sudah digunakan user lain', {}, AFTER_THE_PAUSE)
  // Two names in quick succession: the check must skip "budi" and ask for the last one, which has
  // lost its blanks and dash and become "budibaru".
  await type('Username', 'budi')
  await type('Username', 'budi – baru')
  expect(screen.queryByText('Username sudah digunakan user lain')).toBeNull()
  const asset = {uri: 'content://7', fileName: 'aku.jpg', width: 80, height: 80, fileSize: 9}
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({canceled: false, assets: [asset]})
  await pressControl('Ganti Foto Profil')
  const checks = () => sandbox.requestsTo(PROFILE_FEED_USERNAME_VALIDATION).map(one => one.body)
  await waitFor(() => expect(checks().at(-1)).toEqual({username: 'budibaru'}), AFTER_THE_PAUSE)
  expect(checks()).not.toContainEqual({username: 'budi'})
  const oldPhoto = readCell(aProfileData)?.member_photo
  // From here the profile can't be loaded again, so the new photo and username in the cells have
  // to come from the save itself.
  sandbox.fail({path: TIMELINE_PROFILE_BY_TOKEN, status: 500})

  const sent = await save()

  expect(sent).toMatchObject({username: 'budibaru', photo: {name: 'aku.jpg'}})
  // No cover was picked, so the update must not mention one.
  expect(sent).not.toHaveProperty('cover')
  const {member_photo, member_username} = readCell(aProfileData) ?? {}
  expect(member_username).toBe('budibaru')
  expect(member_photo).toMatch(/^http/)
  expect(member_photo).not.toBe(oldPhoto)
  expect(readCell(header)).toMatchObject({member_photo, member_username, member_following: '99'})
})

test('a saved profile loads a feed again as far as its reader had come', async () => {
  await start()
  const {result: feed} = await renderHook(() => usePagedList(fetchListTimeline({memberid: ''})))
  await waitFor(() => expect(feed.current.status).toBe('ready'))
  await perform(() => feed.current.fetchNextPage())
  await waitFor(() => expect(feed.current.pages).toHaveLength(2))

  const edits = {member_name: 'Budi Baru'}
  // Runs the task without the form. whenLoaded resolves at once, so there is no profile load to
  // wait for.
  await perform(() =>
    runTask(updateProfileTimelineTask, {type: 'profile', edits, whenLoaded: async () => {}}),
  )

  const pages = () => sandbox.requestsTo(TIMELINE_LISTS).map(({query}) => query.page)
  // The first two requests are the reader's own, the last two the reload after the save. Loading
  // just page 1 again would shorten the list under the reader.
  await waitFor(() => expect(pages()).toEqual(['1', '2', '1', '2']))
  expect(feed.current.pages).toHaveLength(2)
})

test('a picture that the answer to a save does not name stays', async () => {
  await start()
  const {member_photo} = readCell(aProfileData) ?? {}
  // The answer reports success but contains no picture addresses.
  sandbox.fail({path: TIMELINE_UPDATE_PROFILE, body: {status: true}})
  const edits = {member_name: 'Budi Baru'}
  await perform(() =>
    runTask(updateProfileTimelineTask, {type: 'profile', edits, whenLoaded: async () => {}}),
  )
  // Makes sure that there was a picture to lose; otherwise the next check would compare two
  // missing values.
  expect(member_photo).toMatch(/^http/)
  expect(readCell(aProfileData)).toMatchObject({...edits, member_photo})
})

test('a save is sent once, says so when no answer comes, and keeps the edits', async () => {
  await open('EditProfile')
  await type('Biodata', 'Halo')
  // The request stays open until it is released and then ends without an answer, so the app can't
  // tell from it whether the save was done.
  const update = sandbox.fail({path: TIMELINE_UPDATE_PROFILE, hold: true, cut: true})
  const button = screen.getByRole('button', {name: 'Simpan'})
  await fireEvent.press(button)
  // The save is still held after this wait, so the second press meets a running save and must not
  // send another.
  await new Promise(resolve => setTimeout(resolve, 700))
  await fireEvent.press(button)
  // Typing during a save has no effect: the field still shows "Halo" at the end, the text that was
  // sent.
  await type('Biodata', 'Terlambat')
  update.release()

  await screen.findByText(/^Perubahan profilmu mungkin belum disimpan\./)
  expect(updates()).toHaveLength(1)
  expect(screen.getByDisplayValue('Halo')).toBeOnTheScreen()
})

test('a save that the server has done without an answer has gone through', async () => {
  await open('EditProfile')
  await type('Biodata', 'Halo\nsemua ')
  // Here the server does its work before the connection is cut. The save has to count as done, and
  // the single update shows that it was not repeated.
  sandbox.fail({path: TIMELINE_UPDATE_PROFILE, cut: true, afterWork: true})
  await save()
  expect(screen.getByText('Profil berhasil diperbarui')).toBeOnTheScreen()
  expect(updates()).toHaveLength(1)
})

test('the cities of one country are never offered for another, and Back closes the list first', async () => {
  await open('EditProfile')
  await pressControl(/^Negara/)
  await press('Jepang')
  await pressControl('Kota')
  await press('Kyoto')
  // With the cities of the new country failing, a "Kyoto" on the screen could only be left over
  // from Japan.
  sandbox.fail({path: TIMELINE_GET_CITY, status: 500})
  await pressControl(/^Negara/)
  await press('Vietnam')
  await pressControl('Kota')

  await screen.findByText('Coba Lagi')
  expect(screen.queryByText('Kyoto')).toBeNull()

  sandbox.clearFaults()
  // An answer with a false status and an empty list means that there are no cities; it must not
  // show the retry again.
  sandbox.fail({path: TIMELINE_GET_CITY, body: {status: false, data: []}})
  await press('Coba Lagi')
  await screen.findByText('Kota tidak ditemukan')

  // The first Back closes the open list and stays on the form; the second one leaves it.
  await pressBackKey()
  expect(screen.queryByText('Kota tidak ditemukan')).toBeNull()
  expect(currentRoute().name).toBe('EditProfile')
  await pressBackKey()
  expect(currentRoute().name).not.toBe('EditProfile')
})

test('the older form saves a website without blanks, and a game from the search', async () => {
  const {id, name} = cycle(games, 5)
  // Starts without games, so the one found by the search has to be the first in the update.
  stored().gameIds = []
  await sandbox.setSwitches({MENU_NEW_DASHBOARD: false})
  await open('EditProfile')
  await type('Website (Opsional)', 'https://budi .contoh.test')
  const query = {search: 'zzz'}
  // The fault applies to the search for "zzz" alone, so the later search by name gets its normal
  // answer.
  sandbox.fail({path: PROFILE_FEED_GAMEPREF, query, body: {status: false, data: null}})
  await type(GAME_SEARCH, 'zzz')
  await screen.findByText('Game tidak ditemukan', {}, AFTER_THE_PAUSE)
  // One request with an empty search and one for the typed text; the empty answer must not cause
  // another try.
  expect(sandbox.requestsTo(PROFILE_FEED_GAMEPREF).map(one => one.query.search)).toEqual([
    '',
    'zzz',
  ])
  // The last letter is left out, so the full name can be matched only by a search result and not
  // by the typed text.
  await type(GAME_SEARCH, name.slice(0, -1))
  await press(name)

  expect(await save()).toMatchObject({website: 'https://budi.contoh.test', 'fav_games[0]': id})
})

test('two backspaces in the empty search remove the last game', async () => {
  stored().gameIds = games.slice(0, 2).map(game => game.id)
  await open('SocialHubSetting')
  const search = await screen.findByLabelText(GAME_SEARCH)
  const backspace = () => fireEvent(search, 'keyPress', {nativeEvent: {key: 'Backspace'}})
  // The first backspace removes nothing, which protects the last game from one press too many. The
  // second one removes it.
  await backspace()
  expect(screen.getAllByLabelText(/^Hapus /)).toHaveLength(2)
  await backspace()

  expect(screen.queryByLabelText(`Tambah ${games[1]?.name}`)).toBeNull()
  await save()
  expect(stored().gameIds).toEqual([games[0]?.id])
})

test('nothing is saved without the profile, which the next press asks for again', async () => {
  // Set before the app starts, so the profile is never known. The start helper would wait in vain
  // for it here.
  sandbox.fail({path: TIMELINE_PROFILE_BY_TOKEN, status: 500})
  await renderApp({as: 'buyer'})
  await perform(() => openRoute('SocialHubSetting'))
  await pressControl(`Tambah ${games[0]?.name}`)
  await press('Simpan')
  await screen.findByText(/^Perubahan profilmu belum disimpan\./)
  expect(updates()).toEqual([])

  sandbox.clearFaults()
  // Lets enough time pass for the second press to count as a new one. That save then includes the
  // name, which was not typed and comes from the loaded profile.
  await pauseBeforeNextPress()
  expect(await save()).toMatchObject({name: buyer.name, 'fav_games[0]': games[0]?.id})
})
