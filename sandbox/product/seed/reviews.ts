/*
 * Makes up the reviews that a seeded product starts with, so that they agree with its rating. The
 * product's sales decide how many there are, and the rating times that number gives the stars to
 * hand out. One random generator, seeded with the product id, first deals the stars and then
 * spreads the dates, so a change in how often the first step draws also shifts the dates.
 */
import {slugOf, tableOf} from '../../catalogue/model.ts'
import {cycle, seededRandom} from '../../catalogue/random.ts'
import {firstReviewCount, products} from '../../catalogue/seed/products.ts'
import {minutesAgo} from '../../frame/formats.ts'
import type {Review} from '../model.ts'

const NAMES = [
  'Dimas Prakoso',
  'Ayu Lestari',
  'Rizky Ramadhan',
  'Nadia Putri',
  'Gilang',
  'Wulan Sari',
  'Kevin Tanjaya',
  'Siti Aminah',
  'Bagas Adi',
  'Raden Mas Aryo Wicaksono Hadiningrat',
  'Maya Anggraini',
]

/** By the number of stars, from one to five. */
const WORDS = [
  ['Lama banget, chat tidak dibalas.', 'Kecewa, harus komplain dulu baru dikirim.'],
  ['Masuk sih, tapi nunggu hampir tiga jam.', 'Penjual kurang responsif.'],
  ['Lumayan, agak lama dari biasanya.', 'Sesuai pesanan, tapi harus diingatkan dulu.', 'Oke'],
  ['Bagus, cuma nunggu sebentar.', 'Harga bersaing, proses cukup cepat.', 'Aman, makasih min.'],
  [
    'Mantap, langsung masuk!',
    'Cepat dan amanah. Bakal langganan di sini 👍',
    'Paling murah dibanding toko sebelah, penjualnya ramah.',
    'Awalnya ragu karena baru pertama beli di sini, ternyata belum lima menit sudah masuk. Penjualnya sabar jawab pertanyaan satu per satu. Recommended!',
    'Sudah order ketiga kali, selalu lancar.',
    'Top',
  ],
]

const MINUTES_IN_A_WEEK = 7 * 24 * 60

const seededProducts = tableOf(products)

/**
 * Deals out whole stars that add up to `total`: each review starts with five, and random ones lose
 * stars until the sum is right.
 */
function dealStars(count: number, total: number, random: () => number) {
  const stars = Array.from({length: count}, () => 5)
  // Four reviews that must add up to 18 stars have 20 - 18 = 2 to lose. `total` must be at least
  // `count`: below that, the reviews would be stuck at one star and the loop would not end.
  for (let missing = 5 * count - total; missing > 0;) {
    const buyer = Math.floor(random() * count)
    const given = cycle(stars, buyer)
    // A review keeps at least one star. The draw is repeated without lowering `missing`, so the
    // sum still comes out right.
    if (given === 1) continue
    stars[buyer] = given - 1
    missing -= 1
  }
  return stars
}

/** The reviews behind the rating that a product starts with, the latest first. */
export function firstReviewsOf(productId: string): Review[] {
  const product = seededProducts.get(productId)
  // Products outside the seed, such as those added later, start without reviews.
  if (!product) return []

  const random = seededRandom(Number(productId))
  const count = firstReviewCount(product.sold)

  return dealStars(count, Math.round(product.rating * count), random).map((stars, index) => {
    const name = cycle(NAMES, Number(productId) + index)
    // The latest review gets the highest number: with five reviews, product "12" starts at
    // "12005". Review `index` is dated between `index` and `index + 1` weeks ago, which keeps the
    // list in order of date.
    return {
      id: `${productId}${String(count - index).padStart(3, '0')}`,
      productId,
      stars,
      text: cycle(cycle(WORDS, stars - 1), Number(productId) + index),
      author: {name, photo: `/uploads/avatars/${slugOf(name)}.svg`},
      created: minutesAgo(Math.ceil((index + random()) * MINUTES_IN_A_WEEK)),
    }
  })
}
