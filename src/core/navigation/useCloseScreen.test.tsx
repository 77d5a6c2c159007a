/*
 * Runs the hook in a stack nested inside a route of an outer stack, removes that outer route, and
 * checks that `isOpen` notices. The answer has to come from the root state, where the removed
 * route takes its nested screens with it.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, renderHook} from '@testing-library/react-native'
import type {PropsWithChildren} from 'react'

import {useCloseScreen} from './useCloseScreen'

const container = createNavigationContainerRef()
const Tabs = createNativeStackNavigator()
const Hub = createNativeStackNavigator()

/** The composer is alone in the hub's stack, above the tabs. */
const Composer = ({children}: PropsWithChildren) => (
  <NavigationContainer
    ref={container}
    initialState={{index: 1, routes: [{name: 'Tabs'}, {name: 'Hub'}]}}
  >
    <Tabs.Navigator>
      <Tabs.Screen name="Tabs">{() => null}</Tabs.Screen>
      <Tabs.Screen name="Hub">
        {() => (
          <Hub.Navigator>
            <Hub.Screen name="Composer">{() => children}</Hub.Screen>
          </Hub.Navigator>
        )}
      </Tabs.Screen>
    </Tabs.Navigator>
  </NavigationContainer>
)

test('a screen that was left together with its stack is no longer open', async () => {
  const {result} = await renderHook(useCloseScreen, {wrapper: Composer})
  const {isOpen} = result.current
  expect(isOpen()).toBe(true)

  // The hub's stack has one route and nothing to go back to, so the outer stack pops `Hub` and
  // leaves `Tabs`.
  await act(async () => container.goBack())
  expect(isOpen()).toBe(false)
})
