import {StackActions} from '@react-navigation/native'
import {screen} from '@testing-library/react-native'

import {openDestination, openRoute} from '@/core/navigation/openRoute'
import type {RouteName} from '@/core/navigation/routes'
import {queryClient} from '@/core/query/queryClient'
import {navigationRef} from '@/navigation/AppNavigation'

import {SPOILINGS} from '../../sandbox/frame/spoil.ts'
import {FLIPPED_SWITCHES} from '../../sandbox/services/remoteConfig.ts'
import {wasWrong} from '../../sandbox/testing/wasWrong.ts'
import {takeCrashes} from './crashes'
import {takeMisfits} from './misfits'
import {namesInFront} from './namesInFront'
import {currentRoute, perform, pressBackKey, renderApp} from './renderApp'
import {routeGroups, type RouteGroup} from './routeGroups'
import {prepareFor, sampleParams, visitorOf} from './sampleParams'
import {setUpSandbox} from './setUpSandbox'
import {answersDrawn, settle} from './settle'

/** Each switch is on in one of the two, and off in the other. */
const SWITCHES = {usual: {}, flipped: FLIPPED_SWITCHES}
const LIMIT_MS = 120_000

type TestSandbox = ReturnType<typeof setUpSandbox>

/** Every screen is opened on both sides of its switches, since many have an older form. */
const casesOf = ({names}: RouteGroup) =>
  names.flatMap(name => (['usual', 'flipped'] as const).map(side => ({name, side})))

/** A screen that several stacks have gets spoiled answers only in the first of them. */
const spoilingGroupOf = (name: RouteName, {table}: RouteGroup) =>
  routeGroups.find(each => each.names.includes(name) && each.table[name] === table[name])

/**
 * Opens the route, and checks that it shows the sandbox's data without a crash or a failed request.
 */
async function open(sandbox: TestSandbox, name: RouteName) {
  await perform(() => {
    prepareFor(name)
    openDestination({name, params: sampleParams(name)})
  })
  await settle(sandbox)

  expect(takeCrashes()).toEqual([])
  expect(takeMisfits()).toEqual([])
  expect(namesInFront()).toContain(name)
  expect(sandbox.requests.filter(wasWrong)).toEqual([])
  expect(screen.queryAllByText('Coba Lagi').length).toBe(0)
}

/**
 * Opens the screen again for each kind of spoiled answer. That is much faster than a start of the
 * app.
 */
async function reopenSpoiled(sandbox: TestSandbox, name: RouteName) {
  const crashes: string[] = []

  for (const spoil of SPOILINGS) {
    sandbox.fail({path: '*', spoil})
    sandbox.requests.length = 0
    queryClient.clear()
    await perform(() => {
      prepareFor(name)
      navigationRef.dispatch(StackActions.replace(name, sampleParams(name)))
    })
    await answersDrawn(sandbox)
    crashes.push(...takeCrashes().map(crash => `With "${spoil}": ${crash}`))
    if (sandbox.requestsTo('*').length === 0) break
  }
  expect(crashes).toEqual([])
}

/**
 * Tests every route of the group that belongs to the calling file, so new routes are tested by
 * themselves.
 */
export function testRouteGroup(path: string) {
  const group = routeGroups.find(({file}) => path.split(/[\\/]/).at(-1) === file)
  if (!group) throw new Error(`No group of routes belongs to ${path}`)
  const {as, tab, table} = group
  const isInsideTab = !table.MainTabStack
  const sandbox = setUpSandbox()

  test.each(casesOf(group))(
    `a ${as === 'guest' ? as : 'member'} opens $name, switches $side`,
    async ({name, side}) => {
      await sandbox.setSwitches(SWITCHES[side])
      await renderApp({as: visitorOf(name, group)})
      if (tab) await perform(() => openRoute(tab))
      await open(sandbox, name)
      if (isInsideTab) expect(namesInFront()).toContain(tab)

      if (spoilingGroupOf(name, group) === group) await reopenSpoiled(sandbox, name)

      if (as === 'guest') {
        await pressBackKey()
        expect(currentRoute().name).toBe('Marketplace')
      }
    },
    LIMIT_MS,
  )
}
