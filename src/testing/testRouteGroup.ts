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

/** Between them, each switch is on once and off once. */
const SWITCHES = {usual: {}, flipped: FLIPPED_SWITCHES}
const LIMIT_MS = 120_000

type TestSandbox = ReturnType<typeof setUpSandbox>

/** Each screen is drawn a second time, in its older form. */
const casesOf = ({names}: RouteGroup) =>
  names.flatMap(name => (['usual', 'flipped'] as const).map(side => ({name, side})))

/** A screen that stands in several stacks meets the spoiled answers in the first of them. */
const spoilingGroupOf = (name: RouteName, {table}: RouteGroup) =>
  routeGroups.find(each => each.names.includes(name) && each.table[name] === table[name])

/** Opens the route, and sees it drawn with the sandbox's data, which fits, and not with a failure. */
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

/** Mounts the screen anew for each way of spoiling, which costs far less than a start of the app. */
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

/** Opens each route of the calling file's group as on a phone, so a new one needs no line here. */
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
