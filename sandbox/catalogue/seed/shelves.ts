import {withThousands} from '../../frame/formats.ts'
import {CATEGORY} from './categories.ts'

/** The pattern of a group: brands that sell the same kind of goods share one. */
export type Shelf = {
  categoryId: string
  name: string
  emblem: string
  /** Each variant's name and its usual price. */
  goods: [name: string, price: number][]
  /** Whether an offer holds for one of the game's servers only. */
  isPerServer?: boolean
}

/** A game's own currency, at `unitPrice` rupiah apiece. */
export const currency = (name: string, emblem: string, unitPrice: number): Shelf => ({
  categoryId: CATEGORY.topUp,
  name,
  emblem,
  goods: [10, 50, 120, 250, 530, 1100, 2400].map(amount => [
    `${withThousands(amount)} ${name}`,
    amount * unitPrice,
  ]),
  isPerServer: true,
})

const faceValues = (label: string, values: number[]): Shelf['goods'] =>
  values.map(value => [`${label} ${withThousands(value)}`, value])

export const passes: Shelf = {
  categoryId: CATEGORY.topUp,
  name: 'Pass',
  emblem: 'crown',
  goods: [
    ['Pass Mingguan', 28_000],
    ['Pass Bulanan', 79_000],
    ['Pass Musim', 149_000],
  ],
}

export const coins: Shelf = {
  categoryId: CATEGORY.coins,
  name: 'Koin Emas',
  emblem: 'coin',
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
  emblem: 'admission-tickets',
  goods: faceValues('Voucher', [10_000, 25_000, 50_000, 100_000]),
}

export const skins: Shelf = {
  categoryId: CATEGORY.items,
  name: 'Skin',
  emblem: 'magic-wand',
  goods: [
    ['Skin Langka', 45_000],
    ['Skin Epik', 185_000],
    ['Skin Legenda', 650_000],
  ],
}

export const chests: Shelf = {
  categoryId: CATEGORY.items,
  name: 'Peti Hadiah',
  emblem: 'wrapped-gift',
  goods: [
    ['Peti Perak', 6_000],
    ['Peti Emas', 22_000],
    ['Peti Mistis', 74_000],
  ],
}

export const accounts: Shelf = {
  categoryId: CATEGORY.accounts,
  name: 'Akun Siap Main',
  emblem: 'old-key',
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
  emblem: 'trophy',
  goods: [
    ['Joki 5 Bintang', 30_000],
    ['Joki 10 Bintang', 55_000],
    ['Joki 25 Bintang', 130_000],
  ],
}

export const walletCredit: Shelf = {
  categoryId: CATEGORY.voucher,
  name: 'Kode Saldo',
  emblem: 'credit-card',
  goods: faceValues('Saldo', [12_000, 45_000, 90_000, 250_000, 600_000, 1_000_000]),
}

export const airtime: Shelf = {
  categoryId: CATEGORY.mobile,
  name: 'Pulsa',
  emblem: 'mobile-phone',
  goods: faceValues('Pulsa', [5_000, 20_000, 50_000, 100_000]),
}

export const dataPlans: Shelf = {
  categoryId: CATEGORY.mobile,
  name: 'Paket Data',
  emblem: 'globe-with-meridians',
  goods: [
    ['Kuota 3GB', 18_000],
    ['Kuota 12GB', 52_000],
    ['Kuota 40GB', 115_000],
  ],
}

export const subscription = (categoryId: string, monthlyPrice: number): Shelf => ({
  categoryId,
  name: 'Langganan',
  emblem: 'glowing-star',
  goods: [1, 3, 6, 12].map(months => [`${months} Bulan Premium`, months * monthlyPrice]),
})
