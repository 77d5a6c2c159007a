/*
 * Makes chosen parts of the app throw while rendering, then checks what the boundaries show and
 * report, and how the member gets out. The mocked parts look themselves up in `mockBroken` at each
 * render, so clearing the set heals them.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {App} from '@/app/App'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {takeCrashes} from '@/testing/crashes'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

/**
 * Jest moves `jest.mock` calls above this line, and lets their factories use outer variables whose
 * names start with `mock`.
 */
const mockBroken = new Set<string>()

function mockPart(name: string) {
  if (mockBroken.has(name)) throw new Error(`${name} broke`)
  return null
}

jest.mock('@/features/catalogue/screens', () => ({
  ...jest.requireActual('@/features/catalogue/screens'),
  // The brand's id is the key, so brand 1 can break while brand 2 renders.
  BrandDetail: ({route}: {route: {params: {brandId: string}}}) => mockPart(route.params.brandId),
}))
jest.mock('@/app/NetworkErrorScreen', () => ({NetworkErrorScreen: () => mockPart('root')}))

setUpSandbox()

const FAILURE = 'Halaman gagal dimuat'

beforeEach(() => {
  mockBroken.clear()
  // React logs what a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {})
})

test.each([
  ['the back key', pressBackKey, 'Marketplace'],
  ['"Coba Lagi"', () => fireEvent.press(screen.getByText('Coba Lagi')), 'BrandDetail'],
  ['another subject', () => perform(() => openRoute('BrandDetail', {brandId: '2'})), 'BrandDetail'],
])("a screen's crash is reported, and %s leads on", async (_, leave, route) => {
  await renderApp()
  mockBroken.add('1')
  await perform(() => pushRoute('BrandDetail', {brandId: '1'}))
  await screen.findByText(FAILURE)
  expect(takeCrashes()).toEqual([expect.stringMatching(/1 broke[^]*\nin BrandDetail/)])

  // Healed before leaving, since a retry would otherwise throw again and bring the failure page
  // back.
  mockBroken.clear()
  await leave()
  expect(screen.queryByText(FAILURE)).toBeNull()
  expect(currentRoute().name).toBe(route)
})

test('after a crash outside the screens the app starts anew', async () => {
  const app = await renderApp()
  // The first app goes before "root" breaks, so the crash happens while the second one mounts.
  await app.unmount()
  mockBroken.add('root')
  await render(<App />)
  await screen.findByText(FAILURE)
  expect(takeCrashes()).toEqual([expect.stringContaining('in Root')])

  mockBroken.clear()
  await fireEvent.press(screen.getByText('Coba Lagi'))
  await routeOpens('Marketplace')
})
