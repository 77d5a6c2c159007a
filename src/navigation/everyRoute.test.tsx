import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {openDestination, openRoute} from '@/core/navigation/openRoute'
import type {RouteName} from '@/core/navigation/routes'
import {delay} from '@/core/timing'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {prepareFor, sampleParams} from '@/testing/sampleParams'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {SWITCHES_ON} from '../../sandbox/services/remoteConfig.ts'
import {navigationRef} from './AppNavigation'
import {memberRoutes} from './stacks/AfterAuthNavigator'
import {guestRoutes} from './stacks/BeforeAuthNavigator'
import {ComingScreen} from './table/ComingScreen'
import {namesOf, type RouteTable} from './table/routeTable'
import {mainTabs} from './tabs/tabTable'

// Every route of every table is opened here as on a phone, so a new one needs no line of its own.
// A screen that throws, as one with a bare text outside <Text> does, takes the app down with it.

const sandbox = setUpSandbox()

const ALL_OFF = Object.fromEntries(SWITCHES_ON.map(name => [name, false]))
/** Long enough for an answer to be drawn, and for its screen to ask for the next. */
const QUIET_MS = 50

/** A screen that is built is drawn a second time, in its older form. */
const casesOf = (table: RouteTable) =>
  namesOf(table)
    .filter(name => name !== 'MainTabStack')
    .flatMap(name => [
      {name, side: 'on', switches: {}},
      ...(table[name]?.screen === ComingScreen ? [] : [{name, side: 'off', switches: ALL_OFF}]),
    ])

type State = {index?: number; routes: {name: string; state?: State}[]}

function namesInFront(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? 0]
  return route ? [route.name, ...namesInFront(route.state)] : []
}

/** Waits until nothing in front is loading, and no answer leads to a further request. */
async function settle() {
  const requestCount = sandbox.requests.length
  await act(() => delay(QUIET_MS))
  for (const page of screen.queryAllByTestId('webPageTI', {includeHiddenElements: true}))
    await fireEvent(page, 'load')

  await waitFor(() => {
    expect(screen.queryAllByTestId(/^(shimmerTI|spinnerTI)$/).length).toBe(0)
    expect(sandbox.requests.filter(request => request.status === undefined)).toEqual([])
  })
  if (sandbox.requests.length > requestCount) await settle()
}

/** Opens the route, and sees it drawn with the sandbox's data and not with a failure. */
async function open(name: RouteName) {
  await perform(() => {
    prepareFor(name)
    openDestination({name, params: sampleParams(name)})
  })
  await settle()

  expect(namesInFront(navigationRef.getRootState())).toContain(name)
  expect(sandbox.requests.filter(request => Number(request.status) >= 400)).toEqual([])
  expect(screen.queryAllByText('Coba Lagi').length).toBe(0)
}

test.each(casesOf(memberRoutes))(
  'a member opens $name, switches $side',
  async ({name, switches}) => {
    await sandbox.setSwitches(switches)
    await renderApp({as: 'seller'})
    // Away from the marketplace tab, which has copies of some routes.
    await perform(() => openRoute('ChatStack'))
    await open(name)
  },
)

test.each(casesOf(guestRoutes))(
  'a guest opens $name and comes back, switches $side',
  async ({name, switches}) => {
    await sandbox.setSwitches(switches)
    await renderApp()
    await open(name)

    await pressBackKey()
    expect(currentRoute().name).toBe('Marketplace')
  },
)

describe.each(mainTabs)('in the tab $name', tab => {
  test.each(casesOf(tab.routes))(
    'a member opens $name, switches $side',
    async ({name, switches}) => {
      await sandbox.setSwitches(switches)
      await renderApp({as: 'seller'})
      await perform(() => openRoute(tab.name))
      await routeOpens(namesOf(tab.routes)[0] ?? '')
      await open(name)
      expect(namesInFront(navigationRef.getRootState())).toContain(tab.name)
    },
  )
})
