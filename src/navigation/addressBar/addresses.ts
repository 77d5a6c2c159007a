import type {InitialState} from '@react-navigation/native'

import {
  HOME_TAB,
  isForMembersOnly,
  isTopTabs,
  prevRouteOf,
  tabHolding,
} from '@/core/navigation/routeMap'
import type {Destination, NameWithParams, RouteName, RouteParams} from '@/core/navigation/routes'

import {routeMap} from '../routeMap'

// In a browser the address names the screen: "/?screen=Store&slug=toko-a". It is all in the
// query, so that any static server can answer a reload.

type IdsOf<Name extends RouteName> = (keyof NonNullable<RouteParams[Name]> & string)[]

/** The only parameters that reach the address bar: what tells one such screen from another. */
const IDS: {[Name in NameWithParams]: IdsOf<Name>} & {[Name in RouteName]?: IdsOf<Name>} = {
  CategoryDetail: ['categoryId'],
  BrandDetail: ['brandId', 'categoryId'],
  AllBrand: ['slug'],
  AllProduct: ['slug', 'sectionId', 'brandId', 'isInstant', 'isKilat'],
  ListSearchProduct: ['searchQuery'],
  ProductDetail: ['slug', 'productid'],
  Store: ['slug'],
  Product: ['filterStock'],
  PaymentConfirmationBuyNow: ['transactionCode'],
  TrasactionDetail: ['id_pesanan'],
  TransactionDetailStore: ['id_pesanan'],
  Complaint: ['id_pesanan', 'transaction_detail_id'],
  ComplaintChat: ['transaction_id', 'name', 'code', 'isSeller'],
  ComplaintImageView: ['transaction_id', 'currentImageId'],
  Voucher: ['variationId'],
  CreateVoucher: ['variationId'],
  AfterInputVoucher: ['variationId'],
  AddProduct: ['idProductEdit'],
  ChatDetail: ['receiverid', 'memberid', 'type'],
  EventDetail: ['id'],
  Comment: ['timelineId', 'isRequest'],
  DashboardProfile: ['memberId', 'isRequest'],
  Profile: ['memberId', 'isRequest'],
  Timeline: ['profileId'],
  ReportList: ['timelineId'],
  ReportReason: ['timelineId'],
  VideoDetail: ['timelineId'],
  Information: ['memberId', 'initialRoute'],
  StoreDashboard: ['memberId'],
  OthersNFT: ['memberId'],
  SocialHub: ['memberId'],
  InformationStack: ['memberId'],
  Follower: ['memberId'],
  Following: ['memberId'],
}

/** Their parameters are optional: without them it is the member's own, or a new one. */
const OPENS_WITHOUT_IDS: RouteName[] = [
  'Product',
  'AddProduct',
  'Timeline',
  'Information',
  'InformationStack',
  'Follower',
  'Following',
  'OthersNFT',
  'SocialHub',
  'Profile',
]

/** They work on the product editor's draft, which does not outlive the page. */
const NEEDS_PRODUCT_DRAFT: RouteName[] = [
  'AddProductVariationList',
  'AddProductVariation',
  'AddProductVariationVoucher',
  'CreateVoucherAddProduct',
  'AfterInputVoucherAddProduct',
]

/** They work on what another screen holds, or are only the frame around one. */
const OPENS_INSTEAD: {[Name in RouteName]?: RouteName} = {
  Promocode: 'Cart',
  Quellip: 'QuellipBrands',
  ReportReason: 'ReportList',
  TimelineNavigator: 'HomeHub',
  ProfileNavigator: 'Account',
}

const HOME_NAMES: RouteName[] = ['MainTabStack', HOME_TAB, 'Marketplace']

const KNOWN_NAMES = new Set<string>([
  ...routeMap.BeforeAuthStack,
  ...routeMap.AfterAuthStack,
  ...routeMap.tabs.flatMap(tab => [tab.name, ...tab.routes]),
])
const isKnown = (name: string): name is RouteName => KNOWN_NAMES.has(name)

const idsOf = (name: RouteName): string[] => IDS[name] ?? []

/** The screen in front. Routes of a screen's own navigators count as that screen. */
export function destinationInFront(state: InitialState | undefined): Destination | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  if (!route || isTopTabs(state)) return undefined
  const {name, params} = route
  // The checkout's brand does not outlive the page, so it goes by the address of its list.
  if (name === 'Quellip') return {name: 'QuellipBrands'}
  // Nor does the category of a report.
  if (name === 'ReportReason') return {name: 'ReportList', params}
  return destinationInFront(route.state) ?? (isKnown(name) ? {name, params} : undefined)
}

export function addressOf(destination: Destination | undefined) {
  if (!destination || HOME_NAMES.includes(destination.name)) return '/'

  const query = new URLSearchParams({screen: destination.name})
  for (const [key, value] of Object.entries(destination.params ?? {})) {
    if (idsOf(destination.name).includes(key) && (value || value === ''))
      query.set(key, String(value))
  }
  return `/?${query}`
}

/** Nothing for the home, for an unknown screen and for one whose ids are missing. */
export function destinationAt(address: string): Destination | undefined {
  const query = new URLSearchParams(address.split('?')[1])
  const name = query.get('screen') ?? ''
  if (!isKnown(name) || HOME_NAMES.includes(name)) return undefined

  const ids = [...query].filter(([key]) => idsOf(name).includes(key))
  if (ids.length === 0) return IDS[name] && !OPENS_WITHOUT_IDS.includes(name) ? undefined : {name}

  const values = ids.map(([key, text]) => [key, /^is[A-Z]/.test(key) ? text === 'true' : text])
  return {name, params: Object.fromEntries(values)}
}

/** The navigation that shows the destination above the home. A guest may have to sign in first. */
export function stateFor(
  stack: 'AfterAuthStack' | 'BeforeAuthStack',
  destination: Destination | undefined,
): InitialState {
  const routes = destination ? routesTo(stack, openable(destination)) : [{name: 'MainTabStack'}]
  return {routes: [{name: stack, state: {routes}}]}
}

/** A screen that works on what another one holds gives way to where that is begun. */
function openable(destination: Destination): Destination {
  if (NEEDS_PRODUCT_DRAFT.includes(destination.name)) return {name: 'Product'}
  const name = OPENS_INSTEAD[destination.name]
  return name ? {...destination, name} : destination
}

function routesTo(stack: 'AfterAuthStack' | 'BeforeAuthStack', destination: Destination) {
  const {name} = destination
  const tabs = (tab: object) => ({
    name: 'MainTabStack',
    state: {routes: [{name: HOME_TAB, ...tab}]},
  })
  // Above the tabs, the first screen of a tab's stack would have neither a tab bar nor an arrow.
  const named = routeMap.tabs.find(tab => tab.name === name || tab.routeAboveTabs === name)
  if (named) return [tabs({name: named.name})]

  const tab = tabHolding(routeMap, name)
  if (tab?.routes[0] === name) return [tabs({name: tab.name})]

  if (stack === 'BeforeAuthStack' && name === 'Signin') {
    // Without parameters the form has no way back.
    return [tabs({}), {name, params: destination.params ?? {prevRoute: {stack: HOME_TAB}}}]
  }
  if (stack === 'BeforeAuthStack' && isForMembersOnly(routeMap, name)) {
    return [tabs({}), {name: 'Signin', params: {prevRoute: prevRouteOf(routeMap, destination)}}]
  }
  if (tab && (tab.name === HOME_TAB || !routeMap[stack].includes(name))) {
    return [tabs({name: tab.name, state: {routes: [{name: tab.routes[0]}, destination]}})]
  }
  return routeMap[stack].includes(name) ? [tabs({}), destination] : [tabs({})]
}
