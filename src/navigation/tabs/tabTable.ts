/*
 * Describes the main tabs as data, from which `MainTabNavigator` builds its screens in the same
 * order. An entry pairs the component of a tab with the routes of its stack, and its flags tell
 * how the tab treats guests. Whether the tab bar shows is decided apart from the entries:
 * `showsTabBar` looks up the focused route's name in one list that serves all tabs.
 */
import type {ComponentType} from 'react'

import type {MainTabName, RouteName} from '@/core/navigation/routes'
import type {ImageKey} from '@/ui/theme/images'

import {ChatNavigator, chatRoutes} from '../stacks/ChatNavigator'
import {MarketplaceNavigator, marketplaceRoutes} from '../stacks/MarketplaceNavigator'
import {ProfileNavigator, profileRoutes} from '../stacks/ProfileNavigator'
import {QuellipNavigator, quellipRoutes} from '../stacks/QuellipNavigator'
import {hubRoutes, TimelineNavigator} from '../stacks/TimelineNavigator'
import type {RouteTable} from '../table/routeTable'

export type MainTab = {
  name: MainTabName
  /**
   * Also the title that `MainTabNavigator` gives to the tab's `FocusScope`.
   */
  label: string
  /** Without icons the tab shows the member's photo. */
  icons?: {focused: ImageKey; unfocused: ImageKey}
  component: ComponentType
  routes: RouteTable
  isForMembers: boolean
  routeAboveTabs?: RouteName
}

/** From left to right. */
export const mainTabs: MainTab[] = [
  {
    name: 'DeDarUriza',
    label: 'Hub',
    icons: {focused: 'iconHubOn', unfocused: 'iconHubOff'},
    component: TimelineNavigator,
    routes: hubRoutes,
    isForMembers: true,
    routeAboveTabs: 'TimelineNavigator',
  },
  {
    name: 'QuellipStack',
    label: 'Quellip',
    icons: {focused: 'iconQuellipOn', unfocused: 'iconQuellipOff'},
    component: QuellipNavigator,
    routes: quellipRoutes,
    isForMembers: false,
  },
  {
    name: 'MarketplaceStack',
    label: 'Marketplace',
    icons: {focused: 'iconHomeOnBlue', unfocused: 'iconHomeOff'},
    component: MarketplaceNavigator,
    routes: marketplaceRoutes,
    isForMembers: false,
  },
  {
    name: 'ChatStack',
    label: 'Chat',
    icons: {focused: 'iconChatOn', unfocused: 'iconChatOff'},
    component: ChatNavigator,
    routes: chatRoutes,
    isForMembers: true,
  },
  {
    name: 'ProfileStack',
    label: 'Akun',
    component: ProfileNavigator,
    routes: profileRoutes,
    isForMembers: true,
    routeAboveTabs: 'ProfileNavigator',
  },
]

/**
 * The names must match exactly. A route that is missing here hides the bar, so a new screen has
 * none until it is added: 'Store' gives true, an unlisted name false.
 */
const ROUTES_WITH_TAB_BAR = [
  'HomeHub',
  'Account',
  'Marketplace',
  'Event',
  'Member',
  'Store',
  'OnboardingHub',
  'ComingSoon',
  'ChatTopTab',
  'Arena',
  'QuellipBrands',
]

/** `focusedRoute` is undefined while a tab shows its first screen. */
export const showsTabBar = (focusedRoute: string | undefined) =>
  focusedRoute === undefined || ROUTES_WITH_TAB_BAR.includes(focusedRoute)
