/*
 * Checks that `destinationInFront` can tell a top tab from an app route when both are called
 * `Store`. The test renders a stack whose `Chat` screen holds top tabs, goes first to the tab and
 * then to the route, and reads the container's root state after each step.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {openRoute, registerNavigationRef} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'

import {destinationInFront} from './addressBar/addresses'

const Stack = createNativeStackNavigator<RouteParams>()
const Blank = () => null

const Inboxes = () => (
  <TopTabNavigator>
    <TopTabScreen name="Event" component={Blank} />
    <TopTabScreen name="Store" component={Blank} />
  </TopTabNavigator>
)

test("a top tab is not taken for the app's route of the same name", async () => {
  const container = createNavigationContainerRef<RouteParams>()
  await render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Chat" component={Inboxes} />
        <Stack.Screen name="Store" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // `openRoute` takes no container as an argument, so the container has to be registered before
  // the call below.
  registerNavigationRef(container)
  const inFront = () => destinationInFront(container.getRootState())

  await fireEvent.press(screen.getByRole('tab', {name: 'Store'}))
  // The innermost focused name is now `Store`, but it belongs to a tab inside `Chat`.
  expect(inFront()).toEqual({name: 'Chat'})

  await act(() => openRoute('Store', {slug: 'toko-a'}))
  expect(inFront()).toEqual({name: 'Store', params: {slug: 'toko-a'}})
})
