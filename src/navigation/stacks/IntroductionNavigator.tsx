/*
 * Draws the introduction as a stack with a single route and no header.
 */
import {Introduction} from '../introduction/Introduction'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'

const introductionRoutes = {
  Introduction: {header: 'none', screen: Introduction},
} satisfies RouteTable

export const IntroductionNavigator = () => <TableStack routes={introductionRoutes} />
