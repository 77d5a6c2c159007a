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

// A URL names its screen in the query ("/?screen=Store&slug=toko-a"), so any static server can
// answer a reload.

type IdsOf<Name extends RouteName> = (keyof NonNullable<RouteParams[Name]> & string)[]

/** The only parameters that appear in the URL: those that say what the screen shows. */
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

/**
 * Without parameters, these screens show what belongs to the signed-in member, or an empty form.
 */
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

/**
 * A reload loses the draft that these screens edit. Their URLs open the seller's products instead.
 */
const NEEDS_PRODUCT_DRAFT: RouteName[] = [
  'AddProductVariationList',
  'AddProductVariation',
  'AddProductVariationVoucher',
  'CreateVoucherAddProduct',
  'AfterInputVoucherAddProduct',
]

/** Screens that can't open by their URL alone, and what opens instead. */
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

/** The innermost screen that is showing, which the URL should name. */
export function destinationInFront(state: InitialState | undefined): Destination | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  // Tabs inside a screen have no URL of their own.
  if (!route || isTopTabs(state)) return undefined
  const {name, params} = route
  // A reload loses the brand that was chosen for quick buying, so the URL names the list of brands.
  if (name === 'Quellip') return {name: 'QuellipBrands'}
  // A reload also loses the chosen category of a report, so the URL names the list of categories.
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

/**
 * The screen that a URL names. Undefined for the home screen, for an unknown screen, and if ids are
 * missing.
 */
export function destinationAt(address: string): Destination | undefined {
  const query = new URLSearchParams(address.split('?')[1])
  const name = query.get('screen') ?? ''
  if (!isKnown(name) || HOME_NAMES.includes(name)) return undefined

  const ids = [...query].filter(([key]) => idsOf(name).includes(key))
  if (ids.length === 0) return IDS[name] && !OPENS_WITHOUT_IDS.includes(name) ? undefined : {name}

  const values = ids.map(([key, text]) => [key, /^is[A-Z]/.test(key) ? text === 'true' : text])
  return {name, params: Object.fromEntries(values)}
}

/**
 * The navigation state that shows the destination. If that screen is only for members, a guest gets
 * the sign-in first.
 */
export function stateFor(
  stack: 'AfterAuthStack' | 'BeforeAuthStack',
  destination: Destination | undefined,
): InitialState {
  const routes = destination ? routesTo(stack, openable(destination)) : [{name: 'MainTabStack'}]
  return {routes: [{name: stack, state: {routes}}]}
}

/** Replaces a screen that can't open by its URL with one that can. */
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
  // Selects a main tab. If its screen opened above the tabs, it would have neither a tab bar nor a
  // back arrow.
  const named = routeMap.tabs.find(tab => tab.name === name || tab.routeAboveTabs === name)
  if (named) return [tabs({name: named.name})]

  const tab = tabHolding(routeMap, name)
  if (tab?.routes[0] === name) return [tabs({name: tab.name})]

  if (stack === 'BeforeAuthStack' && name === 'Signin') {
    // Without parameters, the form would have no back arrow.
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
