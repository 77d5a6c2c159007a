/*
 * Small route tables, kept apart so that a stack can take just the groups it needs. Every route
 * here sets `header: 'none'`, since its screen draws its own header; until the code has loaded,
 * `StandInPage` fills that place.
 */
import {colors} from '@/ui/theme/colors'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'

// Routes that belong to more than one stack.

export const shopRoutes = {
  SearchProduct: {
    title: 'Cari',
    header: 'none',
    screen: lazyScreen(() => import('@/features/catalogue/screens'), 'SearchProduct'),
  },
  ProductDetail: {
    title: 'Detail Produk',
    header: 'none',
    opensBare: true,
    screen: lazyScreen(() => import('@/features/product/screens'), 'ProductDetail', colors.blue),
  },
} satisfies RouteTable

/**
 * The purple is that of the loading spinner, which should match the spinner of the screen that
 * follows.
 */
export const listingRoutes = {
  CategoryDetail: {
    title: 'Kategori',
    header: 'none',
    screen: lazyScreen(
      () => import('@/features/catalogue/screens'),
      'CategoryDetail',
      colors.primaryPurple,
    ),
  },
  BrandDetail: {
    title: 'Brand',
    header: 'none',
    screen: lazyScreen(
      () => import('@/features/catalogue/screens'),
      'BrandDetail',
      colors.primaryPurple,
    ),
  },
  AllProduct: {
    title: 'Semua Produk',
    header: 'none',
    screen: lazyScreen(
      () => import('@/features/catalogue/screens'),
      'AllProduct',
      colors.primaryPurple,
    ),
  },
} satisfies RouteTable

/**
 * This route shows a store by its `slug`; `StoreStack` below is a separate route.
 */
export const sellerStoreRoutes = {
  Store: {
    title: 'Toko',
    header: 'none',
    screen: lazyScreen(() => import('@/features/product/screens'), 'Store'),
  },
} satisfies RouteTable

/**
 * The screen is itself a navigator. Without `header: 'none'`, the outer stack would put a second
 * header above it.
 */
export const ownStoreRoutes = {
  StoreStack: {
    title: 'Toko Saya',
    header: 'none',
    screen: lazyScreen(() => import('./StoreNavigator'), 'StoreNavigator'),
  },
} satisfies RouteTable

/**
 * Shared by three routes, but each `lazyScreen` remembers its own result: once `Signin` has
 * loaded, `Register` still calls this when first opened, unless it was preloaded.
 */
const loadAuth = () => import('@/auth/screens')

/** `Signin` is also what a guest sees in the members' tabs. */
export const signInRoutes = {
  Signin: {title: 'Masuk', header: 'none', screen: lazyScreen(loadAuth, 'Signin')},
  ResetPassword: {
    title: 'Reset Kata Sandi',
    header: 'none',
    screen: lazyScreen(loadAuth, 'ResetPassword'),
  },
  Register: {title: 'Pendaftaran', header: 'none', screen: lazyScreen(loadAuth, 'Register')},
} satisfies RouteTable
