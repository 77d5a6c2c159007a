/*
 * Runs the tab navigator inside a real navigation container with three tabs, and checks when pages
 * are built and what selects a tab. Each test starts afresh on the second tab, Following.
 */
import {NavigationContainer, useRoute} from '@react-navigation/native'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {useEffect} from 'react'
import {TextInput} from 'react-native'

import {TopTabNavigator, TopTabScreen} from './TopTabNavigator'

/**
 * Collects a route name each time a page mounts, since the effect in `Page` runs again only if the
 * name changes.
 */
const built = jest.fn()

function Page() {
  const {name, params} = useRoute()
  useEffect(() => void built(name), [name])
  return <TextInput placeholder={`${name} ${JSON.stringify(params ?? {})}`} />
}

const press = (name: string) => fireEvent.press(screen.getByRole('tab', {name}))
const selectedTab = () => screen.getByRole('tab', {selected: true})

beforeEach(async () => {
  // Must come before the render, which already records Following.
  built.mockClear()
  await render(
    <NavigationContainer>
      <TopTabNavigator initialRouteName="Following">
        <TopTabScreen
          name="Follower"
          component={Page}
          options={{title: 'Pengikut'}}
          initialParams={{memberId: '7'}}
        />
        <TopTabScreen name="Following" component={Page} options={{title: 'Mengikuti'}} />
        <TopTabScreen
          name="Locked"
          component={Page}
          listeners={{tabPress: press => press.preventDefault()}}
        />
      </TopTabNavigator>
    </NavigationContainer>,
  )
})

test('a page is built when it is first shown, with its parameters, and never again', async () => {
  expect(built.mock.calls).toEqual([['Following']])

  await press('Pengikut')
  expect(screen.getByPlaceholderText('Follower {"memberId":"7"}')).toBeOnTheScreen()
  await press('Mengikuti')
  // The second visit would add a third call if the page had been unmounted in between.
  await press('Pengikut')

  expect(built.mock.calls).toEqual([['Following'], ['Follower']])
})

test('a swipe moves the bar too', async () => {
  // Position 0 is Follower, the first tab declared. The event stands in for the gesture.
  await fireEvent(screen.getByTestId('pagerTI'), 'pageSelected', {nativeEvent: {position: 0}})

  expect(selectedTab()).toHaveAccessibleName('Pengikut')
})

test('a tab can refuse its press', async () => {
  // This tab has no title, so the bar shows its route name. Its listener prevents the default, so
  // `open` doesn't navigate.
  await press('Locked')

  expect(selectedTab()).toHaveAccessibleName('Mengikuti')
})
