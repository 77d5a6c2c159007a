/*
 * Supplies what a route needs to show content from the sandbox: its parameters, the visitor to
 * open it as, and the state that an earlier screen would have left. Callers run `prepareFor` just
 * before they open the route with `sampleParams`. Many ids come from the sandbox's own seeds, so
 * that they match the records it serves.
 */
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {aQuellipBrand} from '@/core/navigation/bannerTarget'
import type {NameWithParams, RouteName, RouteParams} from '@/core/navigation/routes'
import {writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {aPaymentConfirmationToUp} from '@/features/balance/coin-wallet/coinWalletState'
import {aWithdrawalAmount} from '@/features/balance/withdrawal/withdrawalState'
import {buyNowTask} from '@/features/cart/buyNow/buyNowState'
import {loadCart} from '@/features/cart/editing/useCartLoad'
import {requestCheckoutTask} from '@/features/cart/state/beginCheckout'
import {REVAMPED_CART} from '@/features/cart/state/designs'
import {reportReasonTask} from '@/features/hub-feed/report/reportTimelineState'
import {aVoucherPinVerification} from '@/features/seller-products/state'
import {aPaymentConfirmation} from '@/shared/payment/paymentState'

import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {createCatalogueState} from '../../sandbox/catalogue/state.ts'
import {demoPosts} from '../../sandbox/hub-feed/seed/demoPosts.ts'
import {
  demoComplaints,
  demoOrders,
  demoSales,
  firstItemId,
} from '../../sandbox/orders/seed/demoOrders.ts'
import {sellersInstantId} from '../../sandbox/seller-products/demoCodes.ts'
import type {Visitor} from '../../sandbox/testing/visitors.ts'
import type {RouteGroup} from './routeGroups'

/**
 * The first product and the first store serve as samples. Only their ids and slugs are used, so
 * these must be the same in the catalogue that the tested sandbox serves.
 */
const {products, stores} = createCatalogueState()
const [product] = products.values()
const [store] = stores.values()
// Also narrows both types, so `SAMPLES` can use them without checks.
if (!product || !store) throw new Error('The sandbox has an empty shop')

/**
 * Routes in `NameWithParams` must have an entry, so the compiler reports a new one that lacks a
 * sample. Other routes may have one; without it, `sampleParams` returns undefined.
 */
type Samples = {[Name in NameWithParams]: RouteParams[Name]} & Partial<RouteParams>

const SAMPLES: Samples = {
  Signin: {prevRoute: {stack: 'MarketplaceStack'}},
  CategoryDetail: {categoryId: product.categoryId, categoryName: 'Kategori'},
  BrandDetail: {brandId: product.brandId, brandName: 'Brand'},
  AllBrand: {slug: 'game-populer', brandName: 'Game Populer'},
  AllProduct: {slug: 'diskon-gajian', sectionId: '3', name: 'Diskon Gajian'},
  ListSearchProduct: {searchQuery: 'voucher'},
  ProductDetail: {slug: product.slug},
  Store: {slug: store.slug},
  PaymentConfirmationBuyNow: {transactionCode: demoOrders.waitingByAccount},
  TrasactionDetail: {id_pesanan: demoOrders.severalItems},
  TransactionDetailStore: {id_pesanan: demoSales.kilat},
  Complaint: {id_pesanan: demoOrders.sent, transaction_detail_id: firstItemId(demoOrders.sent)},
  ComplaintChat: {transaction_id: demoComplaints.open.itemId, name: 'K1', code: '1'},
  ComplaintImageView: {transaction_id: demoComplaints.open.itemId},
  Voucher: {variationId: sellersInstantId},
  CreateVoucher: {variationId: sellersInstantId},
  AfterInputVoucher: {variationId: sellersInstantId},
  AddProduct: {idProductEdit: sellersInstantId},
  ChatDetail: {receiverid: '8', memberid: '7', type: 'member'},
  EventDetail: {
    id: '71',
    title: 'Gajian',
    description: '<p>Diskon</p>',
    eventUrl: 'https://contoh.test',
  },
  Comment: {timelineId: demoPosts.buyersDiscussed, isRequest: true},
  ReportList: {timelineId: demoPosts.longText},
  ReportReason: {timelineId: demoPosts.longText},
  VideoDetail: {timelineId: demoPosts.video},
  DashboardProfile: {memberId: demoAccounts.buyer.id, isRequest: true},
  StoreDashboard: {memberId: demoAccounts.seller.id},
}

/** Parameters with which a route finds something in the sandbox. */
export const sampleParams = (name: RouteName) => SAMPLES[name]

/**
 * These routes show the demo buyer's cart, orders and complaints, which the server shows to nobody
 * else.
 */
const BUYERS_ROUTES: RouteName[] = [
  'Wishlist',
  'Cart',
  'Checkout',
  'PaymentConfirmation',
  'PaymentConfirmationBuyNow',
  'Trasaction',
  'TrasactionDetail',
  'Complaint',
  'ComplaintList',
  'ComplaintChat',
  'ComplaintImageView',
]

/** As whom a test opens the route. */
export const visitorOf = (name: RouteName, {as}: RouteGroup): Visitor =>
  as === 'seller' && BUYERS_ROUTES.includes(name) ? 'buyer' : as

/**
 * The checkout is requested only once the cart has loaded. The `Checkout` preparation waits for
 * neither, so its screen may open before they finish.
 */
async function beginCheckout() {
  await loadCart(REVAMPED_CART)
  await runTask(requestCheckoutTask, REVAMPED_CART)
}

/**
 * The PIN is the demo seller's, since the voucher routes aren't among `BUYERS_ROUTES`.
 */
const enterPin = () => writeCell(aVoucherPinVerification, demoAccounts.seller.pin)

/**
 * A top-up that still waits for payment: its expiry in 2099 lies far ahead of the clock in a test.
 */
const WAITING_TOP_UP = {
  transaction_code: 'TU5003',
  total: '252500',
  expire_time: '2099-01-01 00:00:00',
  bank_name: 'Bank Samudra',
  bank_image: '',
  link_type: 'va',
  va_number: '880123',
  payment_instruction: [
    {payment_instruction_name: 'ATM', payment_instruction_description: 'Bayar'},
  ],
}

/**
 * The later property wins: "TU5003" gives way to the code of a seeded order, while the total, bank
 * and instructions stay the same.
 */
const WAITING_ORDER = {...WAITING_TOP_UP, transaction_code: demoOrders.waitingByAccount}

/**
 * Fills the cells from which some screens take their record. In the app, the previous screen does
 * this.
 */
const PREPARATIONS: {[Name in RouteName]?: () => void} = {
  Checkout: () => void beginCheckout(),
  CheckoutBuyNow: () => void runTask(buyNowTask, {id: demoGoods.instant.id}),
  // A moment later: if another list of codes is open, it empties this cell when it closes.
  Voucher: () => void setTimeout(enterPin),
  CreateVoucher: enterPin,
  AfterInputVoucher: enterPin,
  PaymentConfirmation: () => writeCell(aPaymentConfirmation, WAITING_ORDER),
  PaymentConfirmationTopUp: () => writeCell(aPaymentConfirmationToUp, WAITING_TOP_UP),
  // The same post is the `timelineId` of `ReportReason` in `SAMPLES`, so the chosen reason and the
  // screen's parameter belong together.
  ReportReason: () =>
    void runTask(reportReasonTask, demoPosts.longText, {id: '1', keterangan: 'Spam'}),
  OnboardingHub: beNewToHub,
  OnboardingNavigator: beNewToHub,
  VerifAndAccount: () => writeCell(aWithdrawalAmount.member, {value: 50_000}),
  Quellip: () => writeCell(aQuellipBrand, {brandId: product.brandId, brandSlug: 'Brand'}),
}

/**
 * Marks the member's hub profile as not yet onboarded. As a function declaration it is hoisted, so
 * `PREPARATIONS` can name it further up.
 */
function beNewToHub() {
  writeCell(aMemberDashboardProfileTimelineByToken, {member_id: '8', had_onboarding: '0'})
}

/**
 * Does nothing for a route without a preparation. It doesn't wait for what a preparation starts,
 * so callers must wait for the screen afterwards.
 */
export const prepareFor = (name: RouteName) => PREPARATIONS[name]?.()
