/*
 * Supplies the sample rows and the tab names for the notification, NFT marketplace and badge
 * settings, and the cells that the screens read them from. The navigator cells hold the name of
 * the chosen tab, and the other cells hold one table each. The lists share row objects, so
 * changing a row in place would change it in each list that contains it.
 */
import {cell, memberCell} from '@/core/state/cells'

/** One row with a checkbox, in the notification or the badge settings. */
export type NotificationSettingItem = {title: string; description: string; active: boolean}

const row = (title: string, description: string): NotificationSettingItem => ({
  title,
  description,
  active: true,
})

const saleEnded = row('Penjualan Berakhir', 'Masa penjualan item sudah selesai')
const itemSold = row('Item Terjual', 'Item-mu telah dibeli oleh seseorang')
const offerApproved = row('Penawaran Disetujui', 'Penawaranmu untuk sebuah item telah disetujui')
const offerReceived = row('Penawaran Diterima', 'Kamu menerima penawaran atas item-mu')
const takeOffers = row('Terima Penawaran', 'Terima penawaran untuk item yang dijual')
const offerEnded = row('Penawaran Berakhir', 'Ketika penawaranmu telah mencapai masa akhir')
const news = row('Kabar Terbaru', 'Kamu akan mengirimkan kabar terbaru terkait NFT')

export const defaultNotificationFieldValue = [
  saleEnded,
  itemSold,
  row('Penawaran Disetujui', 'Penawaranmu untuk sebuath item telah disetujui'),
  offerReceived,
  takeOffers,
  offerEnded,
  row('Kabar Terbaru dari Kami', 'Kami akan mengirimkan kabar terbaru terkait NFT'),
]

/**
 * Has the same seven rows as the NFT list below, in another order.
 */
export const defaultNotificationMarketplaceFieldValue = [
  takeOffers,
  offerEnded,
  itemSold,
  news,
  saleEnded,
  offerApproved,
  offerReceived,
]

export const defaultNotificationMarketplaceNFTFieldValue = [
  saleEnded,
  offerReceived,
  itemSold,
  offerApproved,
  takeOffers,
  news,
  offerEnded,
]

/**
 * The function runs for each place, so the ten rows have equal texts but are separate objects.
 */
export const defaultBadgesFieldValue = Array.from({length: 10}, () =>
  row('Golden Champion', 'Deskripsi Badge ini'),
)

/**
 * The notification screen compares 'Marketplace' and 'NFT' literally to choose a table, and any
 * other name gets the general one, so a renamed tab would silently show the wrong rows.
 */
export const NOTIFICATION_TABS = ['Rovado Zuv', 'Marketplace', 'NFT']
export const NFT_SETTING_TABS = ['Keamanan', 'Penawaran']

/**
 * Each default has to be a name from its list above, or the screen would open with no tab marked.
 */
export const aNotificationNavigator = cell('notificationNavigator', 'Rovado Zuv')
export const aMarketplaceNftSettingNavigator = cell('marketplaceNftSettingNavigator', 'Keamanan')

/**
 * Used by two screens: for the first notification tab, and for both tabs of the NFT marketplace
 * settings.
 */
export const aEditNotificationField = memberCell(
  'editNotificationField',
  defaultNotificationFieldValue,
)
export const aEditNotificationMarketplaceField = memberCell(
  'editNotificationMarketplaceField',
  defaultNotificationMarketplaceFieldValue,
)
export const aEditNotificationMarketplaceNFTField = memberCell(
  'editNotificationMarketplaceNFTField',
  defaultNotificationMarketplaceNFTFieldValue,
)
export const aEditBadgesField = memberCell('editBadgesField', defaultBadgesFieldValue)
