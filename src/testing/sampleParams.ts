import type {NameWithParams, RouteName, RouteParams} from '@/core/navigation/routes'

import {createState} from '../../sandbox/state.ts'

const {catalogue} = createState()

type Samples = {[Name in NameWithParams]: RouteParams[Name]} & Partial<RouteParams>

const SAMPLES: Samples = {
  CategoryDetail: {categoryId: String(catalogue.categories[0]?.id), categoryName: 'Kategori'},
  BrandDetail: {brandId: String(catalogue.brands[0]?.id), brandName: 'Brand'},
  AllBrand: {slug: 'brand-populer', brandName: 'Brand Populer'},
  AllProduct: {name: 'Instant', isInstant: true},
  ListSearchProduct: {searchQuery: 'voucher'},
  ProductDetail: {slug: catalogue.products[0]?.slug},
  Store: {slug: String(catalogue.stores[0]?.slug)},
  PaymentConfirmationBuyNow: {transactionCode: 'INV1'},
  TrasactionDetail: {id_pesanan: 'INV1'},
  TransactionDetailStore: {id_pesanan: 'INV1'},
  ComplaintChat: {transaction_id: '1', name: 'K1', code: '1'},
  ChatDetail: {receiverid: '1', memberid: '1', type: 'member'},
  Comment: {timelineId: '1', isRequest: true},
  DashboardProfile: {memberId: '1', isRequest: true},
}

/** Parameters with which a route finds something in the sandbox. */
export const sampleParams = (name: RouteName) => SAMPLES[name]
