import {refuse} from '../frame/envelope.ts'
import {rupiah, serverTime} from '../frame/formats.ts'
import {priceOf, type Purchase} from '../orders/book.ts'
import type {State} from '../state.ts'
import type {Basket} from './basket.ts'

const DAY_MS = 24 * 60 * 60_000

export type Promo = {
  code: string
  name: string
  value: {amount: number} | {percent: number; atMost: number}
  minSubtotal: number
  /** How many orders may use the promo. Undefined means any number. */
  quota?: number
  daysLeft: number
}

const promo = (
  code: string,
  name: string,
  value: Promo['value'],
  minSubtotal: number,
  more: Partial<Promo> = {},
): Promo => ({code, name, value, minSubtotal, daysLeft: 30, ...more})

/** Enough promos for a second page. The last two can't be used and are not listed. */
const PROMOS = [
  promo('HEMAT20', 'Hemat Dua Puluh Ribu', {amount: 20_000}, 25_000, {quota: 50}),
  promo('GAJIAN10', 'Promo Gajian', {percent: 10, atMost: 15_000}, 0, {daysLeft: 5}),
  promo('MABAR5', 'Mabar Bareng Teman', {amount: 5_000}, 10_000, {quota: 120}),
  promo('SULTAN', 'Belanja ala Sultan', {amount: 75_000}, 1_000_000, {quota: 8}),
  promo('KILAT15', 'Diskon Kilat', {percent: 15, atMost: 10_000}, 50_000, {daysLeft: 1}),
  promo('RECEH', 'Receh tapi Berarti', {amount: 1_000}, 2_000),
  promo('BEGADANG', 'Teman Begadang', {percent: 5, atMost: 25_000}, 20_000),
  promo('AKHIRPEKAN', 'Akhir Pekan Seru', {amount: 7_500}, 60_000, {daysLeft: 3}),
  promo('NAIKRANK', 'Bekal Naik Rank Sampai Puncak Musim', {percent: 8, atMost: 40_000}, 200_000),
  promo('BORONG', 'Borong Lebih Murah', {amount: 30_000}, 400_000, {quota: 25}),
  promo('TERAKHIR', 'Siapa Cepat Dia Dapat', {amount: 10_000}, 20_000, {quota: 1}),
  promo('SETIA', 'Pelanggan Setia', {percent: 3, atMost: 50_000}, 0, {daysLeft: 90}),
  promo('LEBARAN', 'Promo Lebaran', {amount: 25_000}, 50_000, {daysLeft: -10}),
  promo('HABIS', 'Sudah Diserbu', {amount: 15_000}, 20_000, {quota: 0}),
]

export const endDateOf = ({daysLeft}: Promo) =>
  serverTime(Date.now() + daysLeft * DAY_MS).slice(0, 10)

/**
 * How many more orders may use the promo. An order whose payment lapsed or was cancelled does not
 * count.
 */
export function usesLeft(state: State, {code, quota = Infinity}: Promo) {
  const uses = state.orders.book.filter(
    order => order.promoCode === code && order.bill.status !== 'void',
  )
  return quota - uses.length
}

export const openPromos = (state: State) =>
  PROMOS.filter(each => each.daysLeft >= 0 && usesLeft(state, each) > 0)

/** The discount that a code gives on these purchases. Refuses with the reason if it gives none. */
export function grantPromo(state: State, typedCode: string, purchases: Purchase[]) {
  const code = typedCode.trim().toUpperCase()
  const found = PROMOS.find(each => each.code === code) ?? refuse('Kode promo tidak ditemukan')
  if (found.daysLeft < 0) refuse('Kode promo sudah berakhir')
  if (usesLeft(state, found) <= 0) refuse('Kuota kode promo sudah habis')
  if (purchases.length === 0) refuse('Pilih produk terlebih dahulu')

  const {value, minSubtotal} = found
  const subtotal = priceOf(purchases)
  if (subtotal < minSubtotal) refuse(`Minimal belanja untuk promo ini ${rupiah(minSubtotal)}`)
  const discount =
    'amount' in value
      ? value.amount
      : Math.min(value.atMost, Math.floor((subtotal * value.percent) / 100))
  return {code, discount, subtotal}
}

/**
 * The basket's discount when it is paid for. Refuses if the subtotal has changed since the promo
 * was applied, so that nobody pays more than was shown.
 */
export function discountOf(state: State, {promo: granted}: Basket, purchases: Purchase[]) {
  if (!granted) return 0
  if (granted.subtotal !== priceOf(purchases)) {
    refuse('Pesanan berubah setelah promo dipakai. Silakan pakai ulang atau hapus promonya.')
  }
  return grantPromo(state, granted.code, purchases).discount
}
