import type {InitialState} from '@react-navigation/native'
import {act, render, waitFor} from '@testing-library/react-native'
import {DeviceEventEmitter} from 'react-native'

import {App} from '@/app/App'
import {isTopTabs} from '@/core/navigation/routeMap'
import {navigationRef} from '@/navigation/AppNavigation'
import {keyValueStore} from '@/platform/keyValueStore/keyValueStore'

import {storageOf, type Visitor} from '../../sandbox/testing/visitors.ts'
import './misfits'

export type {Visitor}
type Opening = {as?: Visitor; storage?: Record<string, string>}

/**
 * The whole app redraws by its own timers and by the sandbox's answers, at moments that no `act`
 * can cover. Its tests wait for what they expect, so React is told not to warn of such updates.
 */
const expectAct = (isExpected: boolean) =>
  void Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: isExpected})

beforeEach(() => expectAct(true))

/** Starts the whole app and waits for its first screen. The file must call `setUpSandbox()`. */
export async function renderApp({as = 'guest', storage}: Opening = {}) {
  await keyValueStore.setMany(Object.entries({...storageOf(as), ...storage}))
  expectAct(false)
  const app = await render(<App />)
  await waitFor(() => expect(navigationRef.isReady()).toBe(true))
  return app
}

function routeInFront(state: InitialState | undefined): InitialState['routes'][number] | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  if (!route || isTopTabs(state) || route.name === 'NotifTopTab') return undefined
  return routeInFront(route.state) ?? route
}

/** The route of the screen in front. Tabs within that screen don't count. */
export function currentRoute() {
  const route = routeInFront(navigationRef.getRootState())
  return {name: route?.name, params: route?.params}
}

/** Waits until that route is in front, with at least these parameters. */
export const routeOpens = (name: string, params?: object) =>
  waitFor(() => expect(currentRoute()).toMatchObject(params ? {name, params} : {name}))

/**
 * Runs an action that doesn't come from a screen, such as `openRoute`, and waits until React has
 * rendered.
 */
export const perform = (action: () => unknown) => act(async () => void action())

export const pressBackKey = () => perform(() => DeviceEventEmitter.emit('hardwareBackPress'))
