/*
 * Defines the nine product categories and gives their ids readable names, so that other seeds
 * refer to CATEGORY and not to bare digits.
 */
import {tableOf, VOUCHER_CATEGORY_ID, type Category, type Tone} from '../model.ts'

/**
 * The ids are strings, as in the query fields with which they are compared. The voucher id comes
 * from the model because the product seed also uses it to decide which products can be instant.
 */
export const CATEGORY = {
  topUp: '1',
  coins: '2',
  voucher: VOUCHER_CATEGORY_ID,
  items: '4',
  accounts: '5',
  boosting: '6',
  mobile: '7',
  entertainment: '8',
  apps: '9',
}

/**
 * Only top-ups and game coins admit Kilat. The product seed checks this flag before it gives a
 * product the fast service.
 */
const category = (id: string, name: string, emblem: string, tone: Tone): Category => ({
  id,
  name,
  art: {emblem, tone},
  admitsKilat: id === CATEGORY.topUp || id === CATEGORY.coins,
})

export const categories = tableOf([
  category(CATEGORY.topUp, 'Top Up', 'gem-stone', 'ocean'),
  category(CATEGORY.coins, 'Koin Game', 'coin', 'amber'),
  category(CATEGORY.voucher, 'Voucher', 'admission-tickets', 'rose'),
  category(CATEGORY.items, 'Item', 'crossed-swords', 'violet'),
  category(CATEGORY.accounts, 'Akun', 'identification-card', 'teal'),
  category(CATEGORY.boosting, 'Joki', 'trophy', 'ember'),
  category(CATEGORY.mobile, 'Pulsa & Data', 'antenna-bars', 'indigo'),
  category(CATEGORY.entertainment, 'Hiburan', 'popcorn', 'crimson'),
  category(CATEGORY.apps, 'Aplikasi', 'artist-palette', 'forest'),
])
