/*
 * Declares the screens for paying, following orders and complaints, and handling balances, as
 * plain data without logic of its own. The members' stack spreads this table into its own routes,
 * from where the names also reach `routeMap`. Being among the members' own routes, these screens
 * make way for a guest when the session ends. Each screen's code is imported only when it is
 * needed.
 */
import {colors} from '@/ui/theme/colors'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'

/**
 * A key is the name that callers pass to functions such as `pushRoute`, so renaming one means
 * changing its callers too, and `Trasaction` has to be written just like that. The second argument
 * of `lazyScreen` is the module's export, which may differ from the key: `VerifAndAccount` draws
 * `BankAccountForm`. Two order routes have a `titleKey` in place of a fixed `title`. `satisfies`
 * checks the entries but keeps the exact keys in the type. `sellingRoutes` is spread after this
 * table, so a name used in both would take its entry from there.
 */
export const buyingRoutes = {
  // Cart and payment
  Cart: {
    title: 'Keranjang Belanja',
    screen: lazyScreen(() => import('@/features/cart/screens'), 'Cart'),
  },
  Promocode: {
    title: 'Pakai Promo',
    screen: lazyScreen(() => import('@/features/cart/screens'), 'Promocode'),
  },
  Checkout: {
    title: 'Beli',
    screen: lazyScreen(() => import('@/features/cart/screens'), 'Checkout'),
  },
  CheckoutBuyNow: {
    title: 'Pembayaran',
    screen: lazyScreen(() => import('@/features/cart/screens'), 'CheckoutBuyNow'),
  },
  PaymentConfirmation: {
    title: 'Konfirmasi Pembayaran',
    screen: lazyScreen(() => import('@/features/cart/screens'), 'PaymentConfirmation'),
  },
  PaymentConfirmationBuyNow: {
    title: 'Pembayaran',
    screen: lazyScreen(() => import('@/features/cart/screens'), 'PaymentResultScreen'),
  },

  // Orders and complaints
  Trasaction: {
    titleKey: 'label.transaction_history',
    screen: lazyScreen(
      () => import('@/features/orders/history/screens'),
      'TransactionHistoryScreen',
    ),
  },
  TrasactionDetail: {
    titleKey: 'transaction_detail.header_title',
    screen: lazyScreen(() => import('@/features/orders/detail/screens'), 'TransactionDetailScreen'),
  },
  Complaint: {
    title: 'Komplain',
    screen: lazyScreen(() => import('@/features/orders/complaint/screens'), 'ComplaintScreen'),
  },
  ComplaintList: {
    title: 'Komplain',
    screen: lazyScreen(() => import('@/features/orders/complaint/screens'), 'ComplaintListScreen'),
  },
  ComplaintChat: {
    title: 'Komplain',
    header: 'none',
    screen: lazyScreen(
      () => import('@/features/orders/complaintChat/screens'),
      'ComplaintChatScreen',
    ),
  },
  ComplaintImageView: {
    title: '',
    screen: lazyScreen(
      () => import('@/features/orders/complaintChat/screens'),
      'ComplaintImageView',
    ),
  },

  Balance: {
    title: 'Riwayat Saldo',
    screen: lazyScreen(() => import('@/features/balance/screens'), 'Balance'),
  },
  TopUp: {
    title: 'Top Up',
    screen: lazyScreen(() => import('@/features/balance/screens'), 'TopUp'),
  },
  PaymentConfirmationTopUp: {
    title: 'Konfirmasi Pembayaran \nTop Up',
    screen: lazyScreen(() => import('@/features/balance/screens'), 'PaymentConfirmationTopUp'),
  },
  Withdrawal: {
    title: 'Penarikan Saldo',
    screen: lazyScreen(() => import('@/features/balance/screens'), 'WithdrawalAmountForm'),
  },
  VerifAndAccount: {
    title: 'Konfirmasi dan Verifikasi',
    screen: lazyScreen(() => import('@/features/balance/screens'), 'BankAccountForm'),
  },
  SellerWithdrawal: {
    title: 'Penarikan',
    screen: lazyScreen(() => import('@/features/balance/screens'), 'SellerWithdrawalForm'),
  },
  SellerBalanceHistory: {
    title: 'Riwayat Saldo Toko',
    screen: lazyScreen(
      () => import('@/features/balance/screens'),
      'SellerBalanceHistory',
      colors.primaryPurple,
    ),
  },
} satisfies RouteTable
