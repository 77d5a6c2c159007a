/*
 * Draws the chat tab as a stack of its own, starting at the inbox, so that the member's own store
 * can open above it within the tab.
 */
import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ownStoreRoutes} from './sharedRoutes'

export const chatRoutes = {
  ChatTopTab: {
    title: 'Percakapan',
    header: 'none',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'ChatInboxScreen'),
  },
  ...ownStoreRoutes,
} satisfies RouteTable

export const ChatNavigator = () => <TableStack routes={chatRoutes} />
