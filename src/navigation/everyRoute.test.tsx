import {screen, waitFor} from '@testing-library/react-native'

import {openDestination, openRoute} from '@/core/navigation/openRoute'
import type {RouteName} from '@/core/navigation/routes'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {sampleParams} from '@/testing/sampleParams'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {navigationRef} from './AppNavigation'
import {routeMap} from './routeMap'

// Every route of every table is opened here as on a phone, so a new one needs no line of its own.

const sandbox = setUpSandbox()

const aboveTheTabs = (names: RouteName[]) => names.filter(name => name !== 'MainTabStack')

/** Waits until the route is in front with its screen drawn and its first requests answered. */
async function expectOpen(name: RouteName) {
  await waitFor(() => {
    expect(namesInFront(navigationRef.getRootState())).toContain(name)
    expect(screen.queryByTestId('screenLoadingTI')).toBeNull()
    expect(sandbox.requests.filter(request => request.status === undefined)).toEqual([])
  })
  expect(screen.queryByText('Halaman gagal dimuat')).toBeNull()
}

type State = {index?: number; routes: {name: string; state?: State}[]}

function namesInFront(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? 0]
  return route ? [route.name, ...namesInFront(route.state)] : []
}

const open = (name: RouteName) => perform(() => openDestination({name, params: sampleParams(name)}))

test.each(aboveTheTabs(routeMap.AfterAuthStack))('a member opens %s', async name => {
  await renderApp({as: 'seller'})
  // Away from the marketplace tab, which has copies of some routes.
  await perform(() => openRoute('ChatStack'))
  await open(name)
  await expectOpen(name)
})

test.each(aboveTheTabs(routeMap.BeforeAuthStack))('a guest opens %s and comes back', async name => {
  await renderApp()
  await open(name)
  await expectOpen(name)

  await pressBackKey()
  expect(currentRoute().name).toBe('Marketplace')
})

describe.each(routeMap.tabs)('in the tab $name', tab => {
  test.each(tab.routes)('a member opens %s', async name => {
    await renderApp({as: 'seller'})
    await perform(() => openRoute(tab.name))
    await routeOpens(tab.routes[0] ?? '')
    await open(name)
    await expectOpen(name)
    expect(namesInFront(navigationRef.getRootState())).toContain(tab.name)
  })
})
