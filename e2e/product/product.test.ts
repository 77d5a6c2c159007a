/*
 * Follows a product's page through reading, the wishlist, the gallery, the browser's history and
 * loading in advance. Most tests pick a product from the sandbox by a property they need, open it
 * by its slug, and compare the page and the recorded requests with that same object. Answers are
 * held back where a test must look at the page before its data is there, and released once that
 * state has been checked.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import type {Product} from '../../sandbox/catalogue/model.ts'
import {withThousands} from '../../sandbox/frame/formats.ts'
import {reviewsOf} from '../../sandbox/product/reviews.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import type {ServedSandbox} from '../support/serveSandbox.ts'
import {expect, test} from '../support/test.ts'

const MORE = 'Tampilkan lebih banyak'
const ADD = '/marketplace/wishlist/addmobile'

/**
 * Finds the first product that fits, and throws if the seed has none, so that a test stops with a
 * clear message and not on an undefined product. The result is the sandbox's own object: raising
 * its price in a test changes the stored product.
 */
function productThat(sandbox: ServedSandbox, fits: (product: Product) => boolean) {
  const product = Array.from(sandbox.state.catalogue.products.values()).find(fits)
  if (!product) throw new Error('The sandbox has no such product')
  return product
}

const pathOf = ({slug}: Product) => `/?screen=ProductDetail&slug=${slug}`

/**
 * The gallery has more than one list of tabs, so the name tells them apart: 'Gambar 2' is a
 * thumbnail, 'Slide 4 dari 5' belongs to the slides.
 */
const selectedTab = (app: AppDriver, name: RegExp) =>
  app.visible(app.page.getByRole('tablist').getByRole('tab', {name, selected: true}))

test('a guest reads a product', async ({app, sandbox}) => {
  // Exactly three reviews are needed below: the page shows two of them, and the dialog behind the
  // 'more' button shows all three.
  const product = productThat(sandbox, one => reviewsOf(sandbox.state, one).length === 3)
  const {id, slug} = product
  await app.open({path: pathOf(product)})

  await app.sees('Detail Produk', `Rp ${withThousands(product.price)},-`, `Terjual ${product.sold}`)
  await app.sees(
    'Informasi Produk :',
    'Transaksi Terjamin 100% Aman.',
    'Kunjungi Toko',
    'Product relevan',
  )
  expect(sandbox.requestsTo('/marketplace/products').map(({query}) => query)).toContainEqual({
    id: '',
    slug,
  })
  expect((await app.sent('/marketplace/product/lastproduct')).body).toEqual({productid: id})
  expect((await app.sent('/marketplace/products/relevan')).query).toEqual({limit: '6', id})
  expect((await app.sent('/marketplace/reviews')).query).toEqual({
    productid: id,
    page: '1',
    limit: '10',
  })
  // The report isn't tied to an answer the test has awaited, so this polls for it.
  await expect.poll(() => sandbox.reported('viewContent').length).toBeGreaterThan(0)

  await app.press('Ulasan')
  await expect(app.testId('reviewTI')).toHaveCount(2)
  await app.press(MORE)
  await expect(app.page.getByRole('dialog').getByTestId('reviewTI')).toHaveCount(3)
  await app.press('Menu ulasan')
  await app.press('Laporkan')
  await app.sees('Masuk')
})

test('a finger on a card asks for its product, and a scroll leaves no visit', async ({
  app,
  sandbox,
}) => {
  await app.open()
  const card = app.testId('productCardTI').first()
  await card.hover()
  await app.page.mouse.down()
  // The request has to come while the button is still down. Requests to the same path without a
  // slug, such as those for lists, are left out of the count.
  await expect
    .poll(() => sandbox.requestsTo('/marketplace/products').filter(({query}) => query.slug))
    .toHaveLength(1)

  // The pointer leaves the card before the button goes up, so the press never becomes a click.
  await app.page.mouse.move(5, 5)
  await app.page.mouse.up()
  // A visit that should not happen can't be awaited, so this gives a wrong one 300 ms to show up.
  await app.page.waitForTimeout(300)
  expect(sandbox.requestsTo('/marketplace/product/lastproduct')).toEqual([])
  await app.doesNotSee('Detail Produk')
})

test('a guest who wants to keep a product signs in and is brought back', async ({app, sandbox}) => {
  const product = productThat(sandbox, one => one.id === '10001')
  await app.open({path: pathOf(product)})
  await app.press('Perbesar gambar 1')
  await app.press('Tambahkan ke wishlist')
  await app.sees('Silakan login terlebih dahulu.')
  await app.page.keyboard.press('Escape')

  // Inside the viewer a guest is only told to log in, while the page's own button leads to the
  // sign-in and back to the product.
  await app.press('Simpan ke Wishlist')
  await app.signIn()
  await app.sees('Informasi Produk :')
  // Signing in does not finish the interrupted wish: nothing is added until the member presses
  // again.
  expect(sandbox.requestsTo(ADD)).toEqual([])

  await app.press('Simpan ke Wishlist')
  expect((await app.sent(ADD)).body).toEqual({id: product.id, qty: '1'})
  // The heart ignores a second tap that follows too soon, so this presses until the dialog appears.
  await expect(async () => {
    await app.press('Hapus dari Wishlist')
    await expect(app.text('Yakin untuk menghapus item ini dari Wishlist?')).toBeVisible({
      timeout: 1000,
    })
  }).toPass()
  await app.press('Ya, Hapus')
  expect((await app.sent('/marketplace/wishlist/deletemobile')).body).toEqual({id: product.id})
  await expect(app.button('Simpan ke Wishlist')).toBeVisible()
})

test("a browser's Forward opens a product on its present price and heart", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await app.tap(app.testId('productCardTI').first())
  await expect(app.button('Simpan ke Wishlist')).toBeVisible()
  const {query} = await app.sent('/marketplace/products')
  await page.goBack()
  await app.doesNotSee('Detail Produk')
  // Nobody presses Forward before the app has removed the page.
  await page.waitForTimeout(500)

  // Price and wishlist change while the page is closed, so anything it remembered from the first
  // visit is now out of date. The slug of the earlier request tells which product the first card
  // opened.
  const product = productThat(sandbox, ({slug}) => slug === query.slug)
  product.price += 5000
  sandbox.state.product.wishlists.get(demoAccounts.buyer.id)?.push(product.id)
  // Holding the answer leaves time to look at the page before the new data arrives.
  const slow = sandbox.fail({path: '/marketplace/products', hold: true})
  // Counted before going forward, so that the wait below is for a new request and not for one from
  // the first visit.
  const count = sandbox.requestsTo('/marketplace/products').length + 1
  await page.goForward()
  await app.sent('/marketplace/products', {count})
  // While the answer is out, the page must not offer to sell at the old price.
  await expect(app.button('Beli Langsung')).toHaveCount(0)
  slow.release()
  await app.sees(`Rp ${withThousands(product.price)},-`)
  await expect(app.button('Hapus dari Wishlist')).toBeVisible()
})

test('slides, thumbnails and the viewer follow each other', async ({app, sandbox}) => {
  await app.open({path: pathOf(productThat(sandbox, one => one.pictures.length === 5))})
  await app.button('Perbesar gambar 1').waitFor()

  await app.page.mouse.move(300, 200)
  await app.page.mouse.down()
  await app.page.mouse.move(200, 200, {steps: 5})
  // The pointer went from 300 to 200, so the slides must have moved by exactly 100 pixels. This is
  // read before the button goes up, because the release lets the gallery settle on a whole
  // picture.
  expect(await app.testId('productGalleryTI').evaluate(slides => slides.scrollLeft)).toBe(100)
  await app.page.mouse.up()
  await expect(selectedTab(app, /^Gambar/)).toHaveAccessibleName('Gambar 2')

  await app.press('Gambar 3')
  // A ratio of 0.99 asks for the whole picture, so a slide that stopped halfway doesn't count.
  await expect(app.button('Perbesar gambar 3')).toBeInViewport({ratio: 0.99})
  await app.press('Perbesar gambar 3')
  await app.sees('3 / 5')
  await app.page.keyboard.press('ArrowRight')
  await app.sees('4 / 5')
  await app.press('Tutup')
  // The viewer was opened on picture 3 and moved on to 4, and closing it must leave the page on 4
  // as well.
  await expect(selectedTab(app, /^Slide/)).toHaveAccessibleName('Slide 4 dari 5')
  await expect(app.button('Perbesar gambar 4')).toBeInViewport({ratio: 0.99})
})

test('late pictures, reviews and relevant products move nothing on the page', async ({
  app,
  sandbox,
}) => {
  // Reviews, relevant products and, further down, each picture of the product are held, so the
  // page is first laid out without them.
  const late = ['/marketplace/reviews', '/marketplace/products/relevan'].map(path =>
    sandbox.fail({path, hold: true}),
  )
  const product = productThat(sandbox, one => one.sold > 9)
  late.push(...product.pictures.map(path => sandbox.fail({path, hold: true})))
  await app.open({path: pathOf(product)})
  await app.sent('/marketplace/reviews')
  const places = () =>
    Promise.all([
      app.testId('productPriceTI').boundingBox(),
      app.text('Kunjungi Toko').boundingBox(),
    ])
  // Measured once the reviews have been asked for but not answered, which is the state the late
  // content must not disturb.
  const before = await places()

  for (const answer of late) answer.release()
  // Six cards match the limit of 6 in the request for relevant products, so by now the late
  // content is on the page.
  await expect(app.testId('productCardTI')).toHaveCount(6)
  expect(await places()).toEqual(before)
})

test('what a member has looked at leads the home’s "Pencarian Terakhir"', async ({
  app,
  sandbox,
}) => {
  const product = productThat(sandbox, one => one.name.length > 80)
  await app.open({as: 'buyer', path: pathOf(product)})
  // The visit has to reach the sandbox before the member leaves, or the home would have nothing to
  // show for it.
  await app.sent('/marketplace/product/lastproduct')
  await app.press('Kembali')

  await app.sees('Game Populer')
  await app.page.mouse.move(200, 400)
  // The section lies further down the home and may not exist yet, so the wheel turns again until
  // it is visible.
  await expect(async () => {
    await app.page.mouse.wheel(0, 600)
    await expect(app.text('Pencarian Terakhir')).toBeVisible({timeout: 300})
  }).toPass()
  await app.press('Pencarian Terakhir')
  await app.sees(product.name)
})

test('the page’s code comes while the home is idle, and opens without another download', async ({
  app,
  page,
}) => {
  // Recognises the script by a test id in its text, since the page's code has no address of its
  // own to look for. The wait begins before the app opens, so an early download is not missed.
  const code = page.waitForResponse(
    async response =>
      /\.js$/.test(response.url()) && (await response.text()).includes('productPriceTI'),
  )
  await app.open()
  await code
  // From here on a second download of the screens would fail, so the product can open only with
  // code that is already loaded.
  await page.route('**/screens-*.js', route => route.abort())

  await app.tap(app.testId('productPictureTI').first())
  await app.sees('Informasi Produk :')
})
