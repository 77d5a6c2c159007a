/*
 * Opens a screen for a typed link. Most kinds are first turned into a destination, which
 * `openNotified` opens after the delay, or reloads if it is already in front. A payment takes its
 * own path, because it needs two timed moves. A kind that is not known yields no destination, so
 * no timer is set.
 */
import {sIsSignedIn} from '../member/cells'
import {readCell} from '../state/cells'
import {openNotified} from './openNotified'
import {popToMainTabs, pushRoute, signInFirst} from './openRoute'
import type {Destination, RouteParams} from './routes'

const DEFAULT_DELAY_MS = 2000
const PAYMENT_POP_DELAY_MS = 100
const PAYMENT_PUSH_DELAY_MS = 300

export type DirectLink = {
  type?: string
  typeValue?: string
  timeout?: number
  /** All parameters of a brand, category or store page. They replace `typeValue`. */
  typeValueObject?: RouteParams['BrandDetail' | 'CategoryDetail' | 'Store']
}

/** Opens the screen for a link, such as `{type: 'productdetail', typeValue: '123'}`. */
export async function directNotification(link: DirectLink) {
  // The timers aren't awaited: the returned promise settles before the screen opens.
  const {type = '', typeValue = '', timeout = DEFAULT_DELAY_MS} = link
  const kind = type.toLowerCase()
  // Read when the link arrives, not when the delay ends. It decides between a screen and the
  // sign-in form.
  const isSignedIn = readCell(sIsSignedIn)
  if (kind === 'paymentconfirmation') return openPayment(typeValue, timeout, isSignedIn)

  const destination = destinationOf(kind, typeValue, link.typeValueObject, isSignedIn)
  if (destination) setTimeout(() => openNotified(destination), timeout)
}

function destinationOf(
  kind: string,
  value: string,
  readyParams: object | undefined,
  isSignedIn: boolean,
): Destination | undefined {
  switch (kind) {
    case 'product-slug':
      return {name: 'ProductDetail', params: {slug: value}}
    case 'product-productid':
    case 'productdetail':
      return {name: 'ProductDetail', params: {productid: value}}
    case 'cart':
      return {name: 'Cart'}
    case 'update_transaction':
      return {name: 'TrasactionDetail', params: {id_pesanan: value}}
    case 'update_transaction_store':
      return {name: 'TransactionDetailStore', params: {id_pesanan: value}}
    case 'brand_detail':
      return {name: 'BrandDetail', params: readyParams ?? {brandId: value}}
    case 'category_detail':
      return {name: 'CategoryDetail', params: readyParams ?? {categoryId: value}}
    case 'store':
      return {name: 'Store', params: readyParams ?? {slug: value}}
    case 'feed': {
      // The nested `screen` and `params` let `openNotified` look inside the navigator: post "7"
      // gets the subject "post/7", which it compares with the screen in front. A guest gets the
      // same pair inside `prevRoute`, to be opened after the sign-in.
      const post = {screen: 'Comment', params: {timelineId: value, isRequest: true}}
      if (isSignedIn) return {name: 'TimelineNavigator', params: post}
      return {name: 'Signin', params: {prevRoute: {stack: 'DeDarUriza', ...post}}}
    }
    case 'dashboard_buyer': {
      const profile = {screen: 'Profile', params: {memberId: value, isRequest: true}}
      if (isSignedIn) return {name: 'ProfileNavigator', params: profile}
      return {name: 'Signin', params: {prevRoute: {stack: 'ProfileStack', ...profile}}}
    }
  }
}

/** The checkout that led to the payment is closed first, so that Back can't return to it. */
function openPayment(transactionCode: string, delayMs: number, isSignedIn: boolean) {
  const screen = 'PaymentConfirmationBuyNow'
  const params = {transactionCode}
  // A guest is sent to the sign-in without waiting for `delayMs`.
  if (!isSignedIn) return signInFirst({stack: 'MarketplaceStack', screen, params})

  // The pop must come before the push, or it would close the payment screen as well. With a delay
  // of 500, the pop runs at 600 ms and the push at 800 ms.
  setTimeout(popToMainTabs, delayMs + PAYMENT_POP_DELAY_MS)
  setTimeout(() => pushRoute(screen, params), delayMs + PAYMENT_PUSH_DELAY_MS)
}
