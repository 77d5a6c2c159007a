/*
 * Price lists from which the taxonomy seed builds groups and variants: one group for each shelf of
 * a brand, and one variant for each entry in `goods`. Fixed ranges are constants, while `currency`
 * and `subscription` build a shelf from a given price. Several brands can share one constant, so
 * treat these objects as read-only.
 */
import {withThousands} from '../../frame/formats.ts'
import type {Art} from '../model.ts'
import {CATEGORY} from './categories.ts'

/** A kind of goods. Each brand that sells this kind gets a group made from it. */
export type Shelf = {
  categoryId: string
  /**
   * Becomes the name of the group. The names of its variants come from `goods`.
   */
  name: string
  art: Art
  /** Each variant's name and its usual price. */
  goods: [name: string, price: number][]
  /** Whether an offer holds for one of the game's servers only. */
  isPerServer?: boolean
}

/** A game's own currency, at `unitPrice` rupiah apiece. */
export const currency = (name: string, art: Art, unitPrice: number): Shelf => ({
  categoryId: CATEGORY.topUp,
  name,
  art,
  goods: [10, 50, 120, 250, 530, 1100, 2400].map(amount => [
    `${withThousands(amount)} ${name}`,
    amount * unitPrice,
  ]),
  isPerServer: true,
})

/**
 * For goods that cost exactly what their label says: the value 25_000 ends up both in the name,
 * formatted, and as the price.
 */
const faceValues = (label: string, values: number[]): Shelf['goods'] =>
  values.map(value => [`${label} ${withThousands(value)}`, value])

/**
 * Without `isPerServer`, the articles made from this shelf get an empty list of servers, even if
 * the brand has some.
 */
export const passes: Shelf = {
  categoryId: CATEGORY.topUp,
  name: 'Pass',
  art: {emblem: 'crown', tone: 'violet'},
  goods: [
    ['Pass Mingguan', 28_000],
    ['Pass Bulanan', 79_000],
    ['Pass Musim', 149_000],
  ],
}

/**
 * Prices are written out because they don't grow in step with the amount: 100rb costs 8_500, not
 * ten times the 1_000 of 10rb.
 */
export const coins: Shelf = {
  categoryId: CATEGORY.coins,
  name: 'Koin Emas',
  art: {emblem: 'coin', tone: 'forest'},
  goods: [
    ['10rb Koin Emas', 1_000],
    ['100rb Koin Emas', 8_500],
    ['500rb Koin Emas', 39_000],
    ['2jt Koin Emas', 145_000],
  ],
  isPerServer: true,
}

export const gameVouchers: Shelf = {
  categoryId: CATEGORY.voucher,
  name: 'Kode Voucher',
  art: {emblem: 'admission-tickets', tone: 'ocean'},
  goods: faceValues('Voucher', [10_000, 25_000, 50_000, 100_000]),
}

export const skins: Shelf = {
  categoryId: CATEGORY.items,
  name: 'Skin',
  art: {emblem: 'magic-wand', tone: 'rose'},
  goods: [
    ['Skin Langka', 45_000],
    ['Skin Epik', 185_000],
    ['Skin Legenda', 650_000],
  ],
}

/**
 * Shares its category with `skins`. A brand with both still gets two groups, as the taxonomy makes
 * one per shelf and doesn't merge by category.
 */
export const chests: Shelf = {
  categoryId: CATEGORY.items,
  name: 'Peti Hadiah',
  art: {emblem: 'wrapped-gift', tone: 'teal'},
  goods: [
    ['Peti Perak', 6_000],
    ['Peti Emas', 22_000],
    ['Peti Mistis', 74_000],
  ],
}

export const accounts: Shelf = {
  categoryId: CATEGORY.accounts,
  name: 'Akun Siap Main',
  art: {emblem: 'old-key', tone: 'steel'},
  goods: [
    ['Akun Pemula', 35_000],
    ['Akun Veteran', 480_000],
    ['Akun Sultan', 2_000_000],
  ],
  isPerServer: true,
}

export const boosting: Shelf = {
  categoryId: CATEGORY.boosting,
  name: 'Joki Peringkat',
  art: {emblem: 'trophy', tone: 'crimson'},
  goods: [
    ['Joki 5 Bintang', 30_000],
    ['Joki 10 Bintang', 55_000],
    ['Joki 25 Bintang', 130_000],
  ],
}

export const walletCredit: Shelf = {
  categoryId: CATEGORY.voucher,
  name: 'Kode Saldo',
  art: {emblem: 'credit-card', tone: 'ember'},
  goods: faceValues('Saldo', [12_000, 45_000, 90_000, 250_000, 600_000, 1_000_000]),
}

export const airtime: Shelf = {
  categoryId: CATEGORY.mobile,
  name: 'Pulsa',
  art: {emblem: 'mobile-phone', tone: 'lime'},
  goods: faceValues('Pulsa', [5_000, 20_000, 50_000, 100_000]),
}

export const dataPlans: Shelf = {
  categoryId: CATEGORY.mobile,
  name: 'Paket Data',
  art: {emblem: 'globe-with-meridians', tone: 'violet'},
  goods: [
    ['Kuota 3GB', 18_000],
    ['Kuota 12GB', 52_000],
    ['Kuota 40GB', 115_000],
  ],
}

/**
 * The price grows in step with the term, without a discount for longer ones: at 40_000 a month, 3
 * months cost 120_000 and 12 months 480_000. The caller picks the category, so subscriptions can
 * stand in different ones.
 */
export const subscription = (categoryId: string, monthlyPrice: number): Shelf => ({
  categoryId,
  name: 'Langganan',
  art: {emblem: 'glowing-star', tone: 'indigo'},
  goods: [1, 3, 6, 12].map(months => [`${months} Bulan Premium`, months * monthlyPrice]),
})
