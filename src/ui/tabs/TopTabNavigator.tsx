import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs'
import {useIsFocused} from '@react-navigation/native'
import type {ComponentProps, ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {inert} from '../browserManners'
import {colors} from '../theme/colors'
import {display} from '../theme/metrics'
import {TopTabs, type TopTab, type TopTabsProps} from './TopTabs'

const Tabs = createMaterialTopTabNavigator()

/**
 * One tab. Of its `options`, the bar reads only `title`, `tabBarAccessibilityLabel`, and a
 * `tabBarLabel` that is a function.
 */
export const TopTabScreen = Tabs.Screen

type BarProps = Pick<TopTabsProps, 'look' | 'tabWidth'>

type Props = BarProps &
  Pick<ComponentProps<typeof Tabs.Navigator>, 'initialRouteName' | 'backBehavior' | 'children'> & {
    /** For all tabs, such as `swipeEnabled: false`, or `lazy: false` to build them at once. */
    screenOptions?: MaterialTopTabNavigationOptions
    /** Draws no tab bar, for a page that brings its own buttons to switch tabs. */
    hidesBar?: boolean
  }

/**
 * Top tabs with a route each. A tab's page is drawn when first opened, and then keeps its state.
 */
export function TopTabNavigator({
  look = 'plain',
  tabWidth,
  hidesBar,
  screenOptions,
  ...props
}: Props) {
  return (
    <Tabs.Navigator
      {...props}
      initialLayout={{width: display.screenWidth}}
      screenOptions={{lazy: true, sceneStyle: styles.scene, ...screenOptions}}
      screenLayout={({children}) => <Page>{children}</Page>}
      tabBar={bar => !hidesBar && <RouteBar {...bar} look={look} tabWidth={tabWidth} />}
    />
  )
}

function RouteBar({
  state,
  descriptors,
  navigation,
  look,
  tabWidth,
}: MaterialTopTabBarProps & BarProps) {
  const tabs = state.routes.map(({key, name}) => tabOf(key, name, descriptors[key]?.options))

  function open(key: string) {
    const route = state.routes.find(route => route.key === key)
    const press = navigation.emit({type: 'tabPress', target: key, canPreventDefault: true})
    if (route && !press.defaultPrevented) navigation.navigate(route.name, route.params)
  }

  const selectedId = state.routes[state.index]?.key ?? ''
  return (
    <TopTabs tabs={tabs} selectedId={selectedId} onPress={open} look={look} tabWidth={tabWidth} />
  )
}

function tabOf(
  id: string,
  routeName: string,
  options: MaterialTopTabNavigationOptions = {},
): TopTab {
  const {title: name = routeName, tabBarAccessibilityLabel: label, tabBarLabel} = options
  if (typeof tabBarLabel !== 'function') return {id, name, label}

  const renderLabel = (focused: boolean) =>
    tabBarLabel({focused, color: focused ? colors.primary : colors.darkGrey, children: name})
  return {id, name, label, renderLabel}
}

/** In a browser, hidden pages lie beside the open one: without `inert`, Tab would reach them. */
function Page({children}: {children: ReactNode}) {
  return (
    <View {...(!useIsFocused() && inert)} style={styles.page}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  scene: {backgroundColor: colors.background},
  page: {flex: 1},
})
