import type {MainTabName, RouteName} from '@/core/navigation/routes'
import {memberRoutes} from '@/navigation/stacks/AfterAuthNavigator'
import {guestRoutes} from '@/navigation/stacks/BeforeAuthNavigator'
import {namesOf, type RouteTable} from '@/navigation/table/routeTable'
import {mainTabs} from '@/navigation/tabs/tabTable'

export type RouteGroup = {
  /** The file in `navigation/everyRoute/` that opens these routes. */
  file: string
  table: RouteTable
  names: RouteName[]
  as: 'guest' | 'seller'
  /** The tab from which they are opened. */
  tab?: MainTabName
}

/** The members' stack has by far the most routes, so they are spread over several files. */
const MEMBER_FILES = 3

const screensOf = (table: RouteTable) => namesOf(table).filter(name => name !== 'MainTabStack')

/** Every route of every table, in groups that Jest tests in parallel. */
export const routeGroups: RouteGroup[] = [
  ...mainTabs.map(({name, routes}): RouteGroup => ({
    file: `${name}.test.ts`,
    table: routes,
    names: screensOf(routes),
    as: 'seller',
    tab: name,
  })),
  ...Array.from({length: MEMBER_FILES}, (_, share): RouteGroup => ({
    file: `AfterAuthStack${share + 1}.test.ts`,
    table: memberRoutes,
    names: screensOf(memberRoutes).filter((_, at) => at % MEMBER_FILES === share),
    as: 'seller',
    // Not the marketplace tab: it has some of these routes too, and would open them itself.
    tab: 'ChatStack',
  })),
  {file: 'BeforeAuthStack.test.ts', table: guestRoutes, names: screensOf(guestRoutes), as: 'guest'},
]
