import {demoAccounts} from '../../account/demoAccounts.ts'
import {slugOf, type Store, type Tone} from '../model.ts'

/** The first is the demo seller's; the other owners have no account to sign in with. */
const NAMES: [name: string, emblem: string, tone: Tone][] = [
  ['Sari Game Store', 'crown', 'violet'],
  ['Juragan Mobara', 'lion', 'indigo'],
  ['Lapak Kilat Jaya', 'high-voltage', 'ocean'],
  ['Warung Berlian Ucok', 'gem-stone', 'rose'],
  ['Kedai Koin Kang Asep', 'coin', 'forest'],
  ['Panda Begadang', 'panda', 'lime'],
  ['Gudang Kode Mbak Yu', 'package', 'teal'],
  ['Sultan Receh', 'money-bag', 'crimson'],
  ['Kios Kucing Oren', 'cat-face', 'ember'],
  ['Gurita Gim', 'octopus', 'ocean'],
  ['Depot Mabar Sore', 'video-game', 'amber'],
  ['Hiu Diskon', 'shark', 'indigo'],
  ['Bintang Timur Digital', 'glowing-star', 'violet'],
  ['Kepiting Gesit', 'crab', 'teal'],
  ['Pojok Pinguin', 'penguin', 'ocean'],
  ['Kopi & Kuota', 'hot-beverage', 'amber'],
  ['Lapak Komet', 'comet', 'steel'],
  ['Koala Santuy', 'koala', 'forest'],
  ['Katak Lompat Rank', 'frog', 'rose'],
  ['Merak Voucher', 'peacock', 'amber'],
  ['Bara Api Gaming', 'fire', 'steel'],
  ['Kompas Petualang', 'compass', 'crimson'],
  ['Monyet Mujur', 'monkey-face', 'lime'],
  ['Piring Terbang Pay', 'flying-saucer', 'violet'],
  ['Kupu Biru Cell', 'butterfly', 'amber'],
  ['Joki Juara Satu', 'sports-medal', 'indigo'],
  ['Buaya Baik Hati', 'crocodile', 'ember'],
  ['Teka-Teki Toko', 'puzzle-piece', 'steel'],
  ['Layar Terkembang Gim', 'sailboat', 'teal'],
  ['Pusat Grosir Voucher dan Top Up Amanah Sejahtera 24 Jam', 'shopping-bags', 'crimson'],
]

export const stores: Store[] = NAMES.map(([name, emblem, tone], index) => ({
  id: String(1 + index),
  slug: slugOf(name),
  name,
  art: {emblem, tone},
  ownerId: index === 0 ? demoAccounts.seller.id : String(9001 + index),
}))
