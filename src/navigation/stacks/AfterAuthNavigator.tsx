import {getFocusedRouteNameFromRoute} from '@react-navigation/native'

import type {ScreenProps} from '@/core/navigation/routes'
import {HeaderTitle} from '@/ui/navigation/HeaderTitle'

import {ForceUpdateModal} from '../ForceUpdateModal'
import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {MainTabNavigator} from '../tabs/MainTabNavigator'
import {NotificationCentre} from './NotifNavigator'
import {ProfileNavigator} from './ProfileNavigator'
import {listingRoutes, shopRoutes, sellerStoreRoutes} from './sharedRoutes'
import {TimelineNavigator} from './TimelineNavigator'

export const memberRoutes = {
  MainTabStack: {header: 'none', screen: MainTabNavigator},

  // Catalogue and products
  ...listingRoutes,
  ...shopRoutes,
  ...sellerStoreRoutes,
  Wishlist: {screen: lazyScreen(() => import('@/features/product/screens'), 'Wishlist')},
  ReportReasonProduct: {
    title: 'Laporkan Produk',
    screen: lazyScreen(() => import('@/features/product/screens'), 'ReportReasonProduct'),
    options: ({params}) => (params?.title ? {title: params.title} : {}),
  },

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

  // Balances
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
    screen: lazyScreen(() => import('@/features/balance/screens'), 'SellerBalanceHistory'),
  },

  // The seller's store
  SellerSetting: {
    title: 'Pengaturan',
    screen: lazyScreen(() => import('@/features/seller-store/settings/screens'), 'SellerSetting'),
  },
  MarketplaceSetting: {
    title: 'Marketplace',
    screen: lazyScreen(
      () => import('@/features/seller-store/settings/screens'),
      'MarketplaceSetting',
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
      () => import('@/features/seller-products/orders/screens'),
      'SellerTransactionScreen',
    ),
  },
  TransactionDetailStore: {
    title: 'Ringkasan Transaksi',
    screen: lazyScreen(
      () => import('@/features/seller-products/orders/screens'),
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

  // Chat and notifications
  Chat: {
    title: 'Percakapan',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'ChatInboxScreen'),
    options: () => ({headerTitle: ({children}) => <HeaderTitle isLarge>{children}</HeaderTitle>}),
  },
  ChatDetail: {
    header: 'none',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'ChatDetailScreen'),
  },
  EventDetail: {
    title: 'Event',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'EventDetailScreen'),
  },
  Notification: {
    title: 'Notifikasi',
    screen: NotificationCentre,
    options: route => ({headerShown: getFocusedRouteNameFromRoute(route) !== 'StoreStack'}),
  },
  StoreNotification: {
    title: 'Notifikasi Toko',
    screen: lazyScreen(() => import('@/features/notifications/screens'), 'StoreNotificationScreen'),
  },
  Announcment: {
    title: 'Pengumuman',
    screen: lazyScreen(() => import('@/features/notifications/screens'), 'AnnouncementScreen'),
  },
  RazurNotification: {
    title: 'Notifikasi RaZur',
    screen: lazyScreen(() => import('@/features/notifications/screens'), 'HubNotificationScreen'),
  },

  // Hub
  TimelineNavigator: {header: 'none', screen: TimelineNavigator},
  EditProfile: {
    title: 'Edit Profile',
    screen: lazyScreen(() => import('@/features/hub-people/screens'), 'EditProfile'),
  },
  SocialHubSetting: {
    title: 'Rovado Zuv',
    screen: lazyScreen(() => import('@/features/hub-people/screens'), 'SocialHubSetting'),
  },

  // Account
  ProfileNavigator: {header: 'none', screen: ProfileNavigator},
  BurgerMenu: {
    title: 'Menu',
    transition: 'slide_from_right',
    screen: lazyScreen(() => import('@/features/account/screens'), 'BurgerMenu'),
  },
  SettingMenu: {
    title: 'Pengaturan',
    transition: 'slide_from_right',
    screen: lazyScreen(() => import('@/features/account/screens'), 'SettingMenu'),
  },
  Setting: {
    title: 'Pengaturan',
    screen: lazyScreen(() => import('@/features/account/screens'), 'Setting'),
  },
  ChangePassword: {
    title: 'Keamanan',
    screen: lazyScreen(() => import('@/features/account/screens'), 'ChangePassword'),
  },
  NotificationSetting: {
    title: 'Notifikasi',
    screen: lazyScreen(() => import('@/features/account/screens'), 'NotificationSetting'),
  },
  BadgesSetting: {
    title: 'Badges',
    screen: lazyScreen(() => import('@/features/account/screens'), 'BadgesSetting'),
  },
  MarketplaceNftSetting: {
    title: 'Marketplace NFT',
    screen: lazyScreen(() => import('@/features/account/screens'), 'MarketplaceNftSetting'),
  },
  ArenaNavigator: {
    title: 'Arena',
    screen: lazyScreen(() => import('@/features/account/screens'), 'Arena'),
  },
} satisfies RouteTable

/** The sign-in opens it with a `prevRoute`, which the main tabs follow. */
export function AfterAuthNavigator({route}: ScreenProps<'AfterAuthStack'>) {
  return (
    <>
      <TableStack routes={memberRoutes} initialParams={{MainTabStack: route.params}} />
      <ForceUpdateModal />
    </>
  )
}
