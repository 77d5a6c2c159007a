/*
 * Types into the member search of the running app and checks the request, the results and the
 * history, both on the screen and in storage. Each test starts from the same three stored members.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {TIMELINE_SEARCH_PROFILE} from '@/core/api/endpoints'
import {goBack} from '@/core/navigation/openRoute'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()

/**
 * The bar waits one second before it searches, so these lookups need more time than usual.
 */
const AFTER_THE_PAUSE = {timeout: 5000}
const past = ['Ani', 'Beni', 'Caca'].map(name => ({member_id: name, member_name: name}))

async function type(...texts: string[]) {
  // The history is handed over with the start of the app, before the search screen opens.
  await renderApp({as: 'buyer', storage: {SEARCH_HISTORY_TIMELINE: JSON.stringify(past)}})
  await perform(() => openHubRoute('SearchProfileTimeline'))
  const box = await screen.findByPlaceholderText('Pencarian')
  // The texts follow each other without a pause, like fast typing.
  for (const text of texts) await fireEvent.changeText(box, text)
}

test('a member who is found and opened heads the history of three', async () => {
  await type('wu', 'sari wu')
  await fireEvent.press(await screen.findByText('Sari Wulandari', {}, AFTER_THE_PAUSE))
  await routeOpens('Profile', {memberId: '8'})
  await perform(goBack)

  // The return has emptied the search, so only history rows are counted. The new member and the
  // three old ones would make four, so the last one, Caca, drops out.
  expect(screen.getAllByTestId('profileSearchItemTI')).toHaveLength(3)
  expect(await asyncStorage.getObject('SEARCH_HISTORY_TIMELINE')).toMatchObject([
    {member_id: '8'},
    ...past.slice(0, 2),
  ])
  // The first request already carries the whole text. Had "wu" been sent during typing, it would
  // stand here instead.
  expect(sandbox.requestsTo(TIMELINE_SEARCH_PROFILE)[0]?.query).toEqual({
    page: '1',
    limit: '15',
    search: 'sari wu',
    is_username: 'false',
  })
})

test('a search without a hit says so, and the history can be erased', async () => {
  await type('zzz')
  await screen.findByText('Profil tidak ditemukan', {}, AFTER_THE_PAUSE)

  await fireEvent.press(screen.getByLabelText('Hapus riwayat'))

  expect(screen.queryByText('Riwayat Pencarian')).toBeNull()
  // The history must be gone from storage too, or it would be back at the next start.
  expect(await asyncStorage.get('SEARCH_HISTORY_TIMELINE')).toBeNull()
})
