/*
 * Checks where the navigation functions leave the user by running them against the whole rendered
 * app. Each row of the main table names a visitor, a list of steps and the screens expected at the
 * end, which `trail` reads from the root navigation state as one string. The later tests cover a
 * guest who is sent to sign in with the wanted route kept in `prevRoute`, and a member whose
 * storage still names the guests' stack.
 */
import {refuseSession} from '@/core/member/session'
import {
  closeMembersStack,
  goBack,
  openRoute,
  pushRoute,
  replaceRoute,
} from '@/core/navigation/openRoute'
import {isTopTabs} from '@/core/navigation/routeMap'
import {currentRoute, perform, renderApp, type Visitor} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {navigationRef} from './AppNavigation'

setUpSandbox()

/**
 * Just the parts of a navigation state that `trail` reads. A route has a nested `state` only once
 * a navigator inside it has been drawn.
 */
type State = {type?: string; index?: number; routes: {name: string; state?: State}[]}

/**
 * The open screens in their order: "Marketplace Cart". Of the main tabs, only the selected one
 * counts.
 */
function trail(state: State | undefined = navigationRef.getRootState()): string {
  // The root state is undefined until the navigation container is ready, and the trail is then
  // empty.
  if (!state) return ''
  // A tab state lists its tabs whether or not they are selected, so keeping them all would put
  // unselected tabs in the trail. With `index` 2, only the third route stays.
  const routes =
    state.type === 'tab' ? state.routes.filter((_, at) => at === state.index) : state.routes
  // A route that holds a navigator is replaced by the trail inside it, which is why `MainTabStack`
  // never appears in the expected strings. Top tabs and `StoreStack` are named themselves instead,
  // so the result doesn't depend on which page they show inside.
  return routes
    .map(({name, state}) =>
      state && !isTopTabs(state) && name !== 'StoreStack' ? trail(state) : name,
    )
    .join(' ')
}

/**
 * The steps are functions, so that nothing navigates before the app is rendered and `perform`
 * calls them in turn.
 */
const product = () => pushRoute('ProductDetail', {slug: 'a'})
const brand = () => pushRoute('BrandDetail', {brandId: '1'})
const store = () => pushRoute('Store', {slug: 'a'})
const post = () => pushRoute('Comment', {timelineId: '5'})
const cart = () => pushRoute('Cart')
const ownStore = () => pushRoute('StoreStack')
const chatTab = () => openRoute('ChatStack')
const results = () => replaceRoute('ListSearchProduct', {searchQuery: 'a'})

// Read a row as title, visitor, steps and expected trail. In the second one, `cart` and `store`
// give "Marketplace Cart Store", and opening `Cart` again goes back to the existing copy, which
// drops `Store`.
test.each<[string, Visitor, (() => void)[], string]>([
  ['push adds a copy', 'buyer', [product, product], 'Marketplace ProductDetail ProductDetail'],
  ['open brings a route back', 'buyer', [cart, store, () => openRoute('Cart')], 'Marketplace Cart'],
  [
    'the nearest stack takes a shared name',
    'buyer',
    [cart, product],
    'Marketplace Cart ProductDetail',
  ],
  ['a tab closes what lies above the tabs', 'buyer', [cart, chatTab], 'ChatTopTab'],
  ['a route in a tab that was never opened', 'buyer', [post], 'HomeHub Comment'],
  ['the first screen of such a tab', 'buyer', [() => pushRoute('Account')], 'Account'],
  ['the own store belongs to the account', 'buyer', [ownStore], 'Account StoreStack'],
  ['and keeps what is above the tabs', 'buyer', [cart, ownStore], 'Marketplace Cart StoreStack'],
  ['the chat has its own copy', 'buyer', [chatTab, ownStore], 'ChatTopTab StoreStack'],
  ['a hub route keeps what is above the tabs', 'buyer', [cart, post], 'Marketplace Cart Comment'],
  [
    'a guest falls back to the marketplace',
    'guest',
    [chatTab, store, brand],
    'Marketplace BrandDetail',
  ],
  [
    'a search above the tabs finds its results',
    'buyer',
    [cart, () => openRoute('SearchProduct'), results],
    'Marketplace ListSearchProduct',
  ],
  [
    'replace never takes the tabs away',
    'buyer',
    [product, () => replaceRoute('Cart')],
    'Marketplace Cart',
  ],
  ['back with nothing below goes home', 'buyer', [chatTab, goBack], 'Marketplace'],
  ['a member is not asked to sign in', 'buyer', [() => openRoute('Signin')], 'Marketplace'],
  [
    'a refused session can sign in again',
    'buyer',
    [cart, refuseSession, () => openRoute('Signin')],
    'Marketplace Cart Signin',
  ],
  [
    'and register from its tab',
    'buyer',
    [chatTab, refuseSession, () => openRoute('Register')],
    'ChatTopTab Register',
  ],
  [
    'no form holds up the next member',
    'seller',
    [() => pushRoute('AddProduct'), refuseSession, () => void closeMembersStack()],
    'Marketplace Signin',
  ],
])('%s', async (_, visitor, steps, expected) => {
  await renderApp({as: visitor})
  // One step at a time, since each starts from the state that the previous one left.
  for (const step of steps) await perform(step)
  expect(trail()).toBe(expected)
})

// `prevRoute` holds the stack and, within it, the screen and its params. `Account` is the first
// screen of its tab, so the stack alone is enough there.
test.each([
  [cart, {stack: 'MarketplaceStack', screen: 'Cart'}],
  [() => openRoute('Account'), {stack: 'ProfileStack'}],
  [post, {stack: 'DeDarUriza', screen: 'Comment', params: {timelineId: '5'}}],
])("a guest who asks for a member's route signs in first (%#)", async (ask, prevRoute) => {
  await renderApp()
  await perform(ask)
  expect(currentRoute()).toEqual({name: 'Signin', params: {prevRoute}})
})

test("a member who was left on the guests' stack reaches the cart", async () => {
  // The stored value names the guests' stack although the visitor is a buyer. `Cart` comes from
  // the members' table, so the push works only if the app gets past that stack.
  await renderApp({as: 'buyer', storage: {INTRODUCTION: 'BeforeAuthStack'}})
  await perform(cart)
  expect(trail()).toBe('Marketplace Cart')
})
