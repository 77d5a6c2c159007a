/*
 * Describes the invented brands from which the sandbox catalogue grows: the look of each, the
 * shelves of goods it sells and the names of its servers. Shelves are built first as shared
 * constants, then the helpers `game` and `service` combine them into plans. Other code relies on
 * details here: the promotions look up Mobara Arena, Rimba Royale and Orbit Sembilan by name, and
 * give banners to the first eight brands in the brand table.
 */
import type {Brand, Tone} from '../model.ts'
import {CATEGORY} from './categories.ts'
import * as shelf from './shelves.ts'

/**
 * A plan has no id of its own, because the id follows from its place in the list.
 */
export type BrandPlan = Omit<Brand, 'id'> & {shelves: shelf.Shelf[]; servers: string[]}

const {currency, passes, coins, gameVouchers, skins, chests, accounts, boosting} = shelf

/**
 * Each currency is built once and shared by several brands. This one is sold by Mobara Arena,
 * Rimba Royale, Bajak Selat and Benteng Kerikil, so a change to it shows in all four.
 */
const diamonds = currency('Berlian', {emblem: 'gem-stone', tone: 'violet'}, 270)
const crystals = currency('Kristal', {emblem: 'crystal-ball', tone: 'ocean'}, 220)
/**
 * Besides four games, the service Siarsiar Live sells this currency next to its subscription.
 */
const stars = currency('Bintang', {emblem: 'star', tone: 'rose'}, 150)
const cash = currency('Kredit', {emblem: 'ticket', tone: 'indigo'}, 180)
const sweets = currency('Permen', {emblem: 'candy', tone: 'teal'}, 120)
const scrolls = currency('Gulungan', {emblem: 'scroll', tone: 'forest'}, 310)

/**
 * The listing routes choose a brand's default server by the exact name "Indonesia", so that name
 * must stay the same in both places.
 */
const REGIONS = ['Asia Tenggara', 'Indonesia', 'Global']
/**
 * These games have no server named "Indonesia", so their brand pages open without a default
 * server.
 */
const REALMS = ['Cakrawala', 'Samudra']

/**
 * The server list is empty unless one is given. A product whose article has no servers gets no
 * server id.
 */
const game = (
  name: string,
  emblem: string,
  tone: Tone,
  shelves: shelf.Shelf[],
  servers: string[] = [],
): BrandPlan => ({name, art: {emblem, tone}, isGame: true, shelves, servers})

/**
 * Builds on `game` and then corrects the flag. `isGame` has to come after the spread, or the value
 * true from `game` would win. Shelves are passed one by one instead of as an array, and there is
 * no way to pass servers.
 */
const service = (name: string, emblem: string, tone: Tone, ...shelves: shelf.Shelf[]) => ({
  ...game(name, emblem, tone, shelves),
  isGame: false,
})

/**
 * Takes the monthly price in rupiah and fixes the category, so streaming(49_000) is an
 * entertainment subscription based on 49,000. `software` does the same for apps.
 */
const streaming = (monthlyPrice: number) => shelf.subscription(CATEGORY.entertainment, monthlyPrice)
const software = (monthlyPrice: number) => shelf.subscription(CATEGORY.apps, monthlyPrice)

/**
 * The seven shelves that the two leading games share. Currencies are left out because each game
 * adds its own: Mobara Arena puts diamonds in front and so has eight shelves.
 */
const everything = [passes, coins, gameVouchers, skins, chests, accounts, boosting]

/** Every brand is invented. The most popular comes first; ids follow this order, so add at the end. */
export const brandPlans: BrandPlan[] = [
  game('Mobara Arena', 'crossed-swords', 'indigo', [diamonds, ...everything], REGIONS),
  game('Naga Langit', 'dragon-face', 'crimson', [crystals, ...everything], REALMS),
  game('Rimba Royale', 'tiger-face', 'forest', [diamonds, passes, gameVouchers, skins], REGIONS),
  game('Orbit Sembilan', 'ringed-planet', 'violet', [stars, passes, coins, accounts], REGIONS),
  game('Mobil Liar Pantura', 'oncoming-automobile', 'ocean', [cash, coins, chests]),
  game('Gol Kampung', 'soccer-ball', 'lime', [cash, coins, accounts]),
  game('Pendekar Senja', 'ninja', 'ember', [scrolls, skins, boosting], REALMS),
  game('Bajak Selat', 'anchor', 'amber', [diamonds, coins, gameVouchers]),
  game('Sihir Selaras', 'woman-mage', 'rose', [crystals, passes, accounts], REGIONS),
  game('Elang Taktis', 'eagle', 'lime', [cash, skins, boosting], REGIONS),
  game('Panen Ceria', 'tractor', 'amber', [sweets, coins]),
  game('Hantu Lorong Tiga', 'ghost', 'violet', [crystals, chests]),
  game('Robo Rakit', 'robot', 'ocean', [cash, chests, gameVouchers]),
  game('Warung Juara', 'steaming-bowl', 'teal', [sweets, coins]),
  game('Benteng Kerikil', 'castle', 'forest', [diamonds, accounts]),
  game('Panah Purnama', 'bow-and-arrow', 'indigo', [scrolls, boosting], REALMS),
  game('Dino Dermaga', 't-rex', 'amber', [stars, chests]),
  game('Dendang Neon', 'guitar', 'violet', [stars, passes]),
  game('Serigala Salju', 'wolf', 'ocean', [crystals, coins], REALMS),
  game('Smes Bintang', 'badminton', 'indigo', [stars, gameVouchers]),
  game('Mancing Subuh', 'tropical-fish', 'rose', [sweets, coins]),
  game('Legenda Rubah Sembilan Lentera: Kebangkitan Negeri Awan', 'fox', 'steel', [scrolls, skins]),
  service('Dompet Piksela', 'purse', 'indigo', shelf.walletCredit),
  service('Gerbang Gim', 'video-game', 'lime', shelf.walletCredit),
  service('Konsolia Plus', 'joystick', 'ocean', shelf.walletCredit),
  service('Awan Arkade', 'alien-monster', 'amber', shelf.walletCredit),
  service('Kartu Lumirta', 'unicorn', 'violet', shelf.walletCredit),
  service('Roketaria Play', 'rocket', 'steel', shelf.walletCredit),
  service('Layarloka', 'clapper-board', 'crimson', streaming(49_000), gameVouchers),
  service('Nadaria Musik', 'headphone', 'teal', streaming(35_000), gameVouchers),
  service('Komikara', 'open-book', 'ember', streaming(19_000)),
  service('Siarsiar Live', 'microphone', 'rose', streaming(25_000), stars),
  service('Tribun Maya', 'stadium', 'ocean', streaming(59_000)),
  service('Dongeng Malam', 'owl', 'indigo', streaming(15_000)),
  service('Selulara', 'antenna-bars', 'crimson', shelf.airtime, shelf.dataPlans),
  service('Gelombang Biru', 'spouting-whale', 'violet', shelf.airtime, shelf.dataPlans),
  service('Kabar Nuri', 'parrot', 'amber', shelf.airtime, shelf.dataPlans),
  service('Sinyal Lebah', 'honeybee', 'teal', shelf.airtime, shelf.dataPlans),
  service('Kuas Kilau', 'artist-palette', 'violet', software(42_000)),
  service('Lumbung Awan', 'cloud', 'ocean', software(27_000)),
  service('Tameng Maya VPN', 'shield', 'steel', software(33_000)),
  service('Cendekio Kelas', 'books', 'forest', software(65_000)),
]
