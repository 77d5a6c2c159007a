/*
 * Maps the route names of a seller's store, orders, products and voucher codes to a title and a
 * screen. Each entry gives `lazyScreen` a function that imports a feature's screens module, and
 * the name of the component to take from it, so a screen's code is requested when it is first
 * opened or preloaded. No entry sets `header`, so a `TableStack` draws the header itself, with the
 * entry's title, for those who may see the screen. The two settings routes also pass a colour for
 * the spinner that shows while their code loads.
 */
import {colors} from '@/ui/theme/colors'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'

/**
 * The key is the name used to navigate, while the string is the component's name in the imported
 * module. They may differ: `SellerModerationList` loads `SellerComplaintList`, so renaming one
 * doesn't rename the other. `satisfies` rejects a key that is no route name, yet keeps the exact
 * keys in the type. Order counts too: a `TableStack` given just this table and no
 * `initialRouteName` opens on `SellerSetting`.
 */
export const sellingRoutes = {
  // The seller's store
  SellerSetting: {
    title: 'Pengaturan',
    screen: lazyScreen(
      () => import('@/features/seller-store/settings/screens'),
      'SellerSetting',
      colors.primaryPurple,
    ),
  },
  MarketplaceSetting: {
    title: 'Marketplace',
    screen: lazyScreen(
      () => import('@/features/seller-store/settings/screens'),
      'MarketplaceSetting',
      colors.primaryPurple,
    ),
  },
  RequestInstant: {
    title: 'Request Feature Instant',
    screen: lazyScreen(() => import('@/features/seller-store/labels/screens'), 'RequestInstant'),
  },
  RequestKilat: {
    title: 'Request Feature Proses Kilat',
    screen: lazyScreen(() => import('@/features/seller-store/labels/screens'), 'RequestKilat'),
  },
  SellerModerationList: {
    title: 'Komplain Pembeli',
    screen: lazyScreen(
      () => import('@/features/seller-store/complaints/screens'),
      'SellerComplaintList',
    ),
  },

  // The seller's products and orders
  SellerTransaction: {
    title: 'Riwayat Transaksi',
    screen: lazyScreen(
      () => import('@/features/seller-products/store-orders/screens'),
      'SellerTransactionScreen',
    ),
  },
  TransactionDetailStore: {
    title: 'Ringkasan Transaksi',
    screen: lazyScreen(
      () => import('@/features/seller-products/store-orders/screens'),
      'TransactionDetailStoreScreen',
    ),
  },
  Product: {
    title: 'Produk',
    screen: lazyScreen(() => import('@/features/seller-products/list/screens'), 'MyProductList'),
  },
  AddProduct: {
    title: 'Variasi',
    screen: lazyScreen(() => import('@/features/seller-products/editor/screens'), 'AddProductForm'),
  },
  AddProductVariation: {
    title: 'Variasi',
    screen: lazyScreen(
      () => import('@/features/seller-products/editor/screens'),
      'AddProductVariationForm',
    ),
  },
  AddProductVariationList: {
    title: 'Variasi',
    screen: lazyScreen(
      () => import('@/features/seller-products/editor/screens'),
      'VariationListScreen',
    ),
  },
  Voucher: {
    title: 'Manage Kode Voucher',
    screen: lazyScreen(() => import('@/features/seller-products/codes/screens'), 'Voucher'),
  },
  CreateVoucher: {
    title: 'Tambah Kode',
    screen: lazyScreen(() => import('@/features/seller-products/codes/screens'), 'CreateVoucher'),
  },
  AfterInputVoucher: {
    title: 'Tambah Kode',
    screen: lazyScreen(
      () => import('@/features/seller-products/codes/screens'),
      'AfterInputVoucher',
    ),
  },
  AddProductVariationVoucher: {
    title: 'Manage Kode Voucher',
    screen: lazyScreen(
      () => import('@/features/seller-products/codes/screens'),
      'LocalVoucherCodeList',
    ),
  },
  CreateVoucherAddProduct: {
    title: 'Tambah Kode',
    screen: lazyScreen(
      () => import('@/features/seller-products/codes/screens'),
      'CreateVoucherAddProduct',
    ),
  },
  AfterInputVoucherAddProduct: {
    title: 'Tambah Kode',
    screen: lazyScreen(
      () => import('@/features/seller-products/codes/screens'),
      'AfterInputVoucherAddProduct',
    ),
  },
} satisfies RouteTable
