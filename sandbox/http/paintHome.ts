import {BEST_SELLING, sortProducts} from '../catalogue/listing.ts'
import {PICTURES_PATH} from '../catalogue/pictures/paths.ts'
import {createSandbox} from '../createSandbox.ts'

/**
 * The picture paths in an answer. "product-slide" is left out: cards show only the first picture.
 */
const PICTURE = new RegExp(`${PICTURES_PATH}/(?!product-slide)[^"]+`, 'g')
const RAIL_LENGTH = 10

/**
 * How many pictures are painted at once. More would leave no worker threads for a browser's
 * requests.
 */
const PAINTERS = 2

/**
 * Paints the pictures of the home screen in advance, from top to bottom. It requests them from a
 * sandbox of its own, which keeps them out of the real one's request log. All sandboxes of a
 * process share the painted pictures.
 */
export async function paintHome() {
  const {app, state} = createSandbox()
  async function picturesIn(path: string) {
    const answer = await app.request(`/api/marketplace${path}`)
    return (await answer.text()).match(PICTURE) ?? []
  }

  const bestSellers = sortProducts(Array.from(state.catalogue.products.values()), BEST_SELLING)
  const badgedRails = [
    ...bestSellers.filter(product => product.isInstant).slice(0, RAIL_LENGTH),
    ...bestSellers.filter(product => product.isKilat).slice(0, RAIL_LENGTH),
  ]
  const [firstBanner = '', ...otherBanners] = await picturesIn('/homepages')
  const waiting = new Set([
    firstBanner,
    ...(await picturesIn(`/section/mobile?page=1&limit=20&detlimit=${RAIL_LENGTH}`)),
    ...otherBanners,
    ...badgedRails.flatMap(product => product.pictures.slice(0, 1)),
    ...(await picturesIn(`/products/rekomendasi?page=1&limit=${RAIL_LENGTH}`)),
  ]).values()

  // The painters share one iterator, so each takes the next picture that nobody has taken.
  async function paint() {
    for (const path of waiting) await app.request(path)
  }
  await Promise.all(Array.from({length: PAINTERS}, paint))
}
