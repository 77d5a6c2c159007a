import {ComingScreen} from '../table/ComingScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ownStoreRoutes} from './sharedRoutes'

export const chatRoutes = {
  ChatTopTab: {title: 'Percakapan', header: 'none', screen: ComingScreen},
  ...ownStoreRoutes,
} satisfies RouteTable

export const ChatNavigator = () => <TableStack routes={chatRoutes} />
