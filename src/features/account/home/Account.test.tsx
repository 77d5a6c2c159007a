/*
 * Opens the account tab in the whole app against the sandbox and checks the verified pill, the
 * rows' targets and the language switch.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {CORE_WEB} from '@/core/environment'
import {openRoute} from '@/core/navigation/openRoute'
import {phone} from '@/testing/doubles/phone'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts, type DemoRole} from '../../../../sandbox/account/demoAccounts.ts'

const sandbox = setUpSandbox()
// Raises Jest's limit to 60 seconds per test, as each one renders the whole app.
jest.setTimeout(60_000)

const press = async (text: string) => fireEvent.press(await screen.findByText(text))

/**
 * Waiting for the name makes sure the profile has arrived. The storage argument fills the phone's
 * store before the start, for example with a saved language.
 */
async function openAccount(as: DemoRole = 'buyer', storage?: Record<string, string>) {
  await renderApp({as, storage})
  await perform(() => openRoute('Account'))
  await screen.findByText(demoAccounts[as].name)
}

test.each([
  ['seller', 1],
  ['buyer', 0],
] as const)('only a verified member has the pill: %s', async (role, pills) => {
  await openAccount(role)
  expect(screen.queryAllByText('Terverifikasi')).toHaveLength(pills)
})

test('a row opens its page outside the app, or its route', async () => {
  await openAccount()
  await press('Tentang Kami')
  await waitFor(() => expect(Linking.openURL).toHaveBeenCalledWith(`${CORE_WEB}/about-us`))
  await press('Lihat Profile')
  await routeOpens('Profile')
})

test('with the switch off, English can be left but not chosen again', async () => {
  await sandbox.setSwitches({CHANGE_LANGUAGE: false})
  await openAccount('buyer', {LANGUAGE: 'EN'})
  // The stored English stays chosen although its half is disabled.
  expect(screen.getByRole('radio', {name: 'EN (Soon)'})).toBeChecked()
  await press('ID')
  await press('EN (Soon)')
  // The press on the disabled half changed nothing: the heading is still Indonesian, and the store
  // below keeps "ID".
  expect(screen.getByText('Bahasa')).toBeOnTheScreen()
  await waitFor(() => expect(phone.plainStore.get('LANGUAGE')).toBe('ID'))
})
