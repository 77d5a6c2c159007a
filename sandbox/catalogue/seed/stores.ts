/*
 * Builds the seed's stores from a list of names, and then the members who own them. A store's id,
 * its owner's id and its address follow from its place in the list. Add new stores at the end:
 * inserting one shifts the ids of all that follow, while the two closed stores and the stores in
 * the chat seed are picked by fixed ids.
 */
import {demoAccounts, password} from '../../account/demoAccounts.ts'
import {slugOf, type Store, type Tone} from '../model.ts'
import {picturePath} from '../pictures/paths.ts'
import {cycle} from '../random.ts'

/** The first is the demo seller's. */
const NAMES: [name: string, emblem: string, tone: Tone][] = [
  ['Sari Game Store', 'crown', 'violet'],
  ['Juragan Mobara', 'lion', 'indigo'],
  ['Lapak Kilat Jaya', 'high-voltage', 'ocean'],
  ['Warung Berlian Ucok', 'gem-stone', 'rose'],
  ['Kedai Koin Kang Asep', 'coin', 'forest'],
  ['Panda Begadang', 'panda', 'lime'],
  ['Gudang Kode Mbak Yu', 'package', 'teal'],
  ['Sultan Receh', 'person-with-crown', 'crimson'],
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

/**
 * This list and the two below are shorter than `NAMES`, so several stores share an entry.
 */
const SLOGANS = [
  'Top up cepat, harga bersahabat',
  'Buka tiap hari, balas chat secepatnya',
  'Legal, aman, dan bergaransi',
  'Langganan para juara sejak 2019',
]
const CITIES = ['Bandung', 'Surabaya', 'Medan', 'Yogyakarta', 'Makassar', 'Denpasar', 'Semarang']
const STREETS = ['Melati', 'Kenanga', 'Merdeka', 'Cendana', 'Pahlawan']
/**
 * Seven first names and five last names have no common divisor. As long as `cycle` starts over at
 * the end of a list, 35 different pairs come before the first repeat, enough for the 29 owners.
 * Other lengths can give two owners the same username, and with it the same photo.
 */
const FIRST_NAMES = ['Agus', 'Rina', 'Yoga', 'Putri', 'Bayu', 'Intan', 'Fajar']
const LAST_NAMES = ['Wijaya', 'Siregar', 'Nugraha', 'Permana', 'Halim']

/**
 * Both stores are closed: the first is on holiday, and the second was given up. The API's answers
 * don't tell them apart.
 */
export const CLOSED_STORE_ID = '29'
export const INACTIVE_STORE_ID = '28'

/**
 * Apart from the demo seller's, owner ids run parallel to store ids: index 1 is store 2 with owner
 * 9002, and index 28 is store 29 with owner 9029.
 */
const ownerIdAt = (index: number) => (index === 0 ? demoAccounts.seller.id : String(9001 + index))

export const stores: Store[] = NAMES.map(([name, emblem, tone], index) => {
  const id = String(1 + index)
  // Also names the cover file, so a renamed store needs its cover under the new slug.
  const slug = slugOf(name)
  return {
    id,
    slug,
    name,
    slogan: cycle(SLOGANS, index),
    address: `Jl. ${cycle(STREETS, index)} No. ${8 + index}, ${cycle(CITIES, index)}`,
    art: {emblem, tone},
    logo: picturePath('store', id),
    cover: `/uploads/scenes/${slug}.svg`,
    ownerId: ownerIdAt(index),
    isOpen: id !== CLOSED_STORE_ID && id !== INACTIVE_STORE_ID,
  }
})

/**
 * The owners of all stores but the demo seller's. The owner of store 2 signs in as
 * toko2@contoh.test, and so on.
 */
export const storeOwners = stores.slice(1).map(({id, ownerId}, index) => {
  // The index starts over after `slice(1)`: store 2 has index 0 here, but 1 in `stores`.
  const name = `${cycle(FIRST_NAMES, index)} ${cycle(LAST_NAMES, index)}`
  // A string pattern replaces just the first space, which is enough for names of two words.
  const username = name.toLowerCase().replace(' ', '.')
  return {
    id: ownerId,
    memberCode: `M${ownerId}`,
    name,
    username,
    email: `toko${id}@contoh.test`,
    password,
    phone: `628130000${ownerId}`,
    photo: `/uploads/avatars/${username}.svg`,
    hadOnboarding: true,
  }
})
