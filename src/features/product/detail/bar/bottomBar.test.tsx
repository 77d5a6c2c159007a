/*
 * Runs the bottom bar of the product page inside the whole app, against a sandbox server. Each
 * test opens a product through `open`, presses buttons by their accessible name, and then checks
 * the route, the message on screen or the requests that the sandbox recorded. Faults are
 * registered with `sandbox.fail` after the page has opened and before the press they are meant
 * for. A fault with `hold` keeps its answer back until `release`, which lets a test leave the page
 * in between.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {MP_BUY_NOW_ADD, MP_CART_ADD} from '@/core/api/endpoints'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {aProductDetailChat} from '@/features/chat/attachments'
import {currentRoute, perform, renderApp, routeOpens, type Visitor} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {demoAccounts} from '../../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../../sandbox/cart/seed.ts'
import type {Product} from '../../../../../sandbox/catalogue/model.ts'

const sandbox = setUpSandbox()
const ADD = 'Tambah ke keranjang'
const BUY = 'Beli Langsung'

/**
 * Looks once and gives null when there is no such button, so it suits checks of absence. `press`
 * below waits for its button instead.
 */
const button = (name: string) => screen.queryByRole('button', {name})
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', {name}))
const productWith = (fits: (product: Product) => boolean) =>
  [...sandbox.state.catalogue.products.values()].find(fits)

/**
 * Waiting for the page and then for the sandbox's answers matters to the tests that expect a
 * button to be missing: checked earlier, it could be missing only because nothing was drawn yet.
 */
async function open(product: Product | undefined, as: Visitor = 'buyer') {
  await renderApp({as})
  await perform(() => pushRoute('ProductDetail', {slug: product?.slug}))
  await screen.findByTestId('productPageTI')
  await answersDrawn(sandbox)
}

test('a sold-out product can only be asked about', async () => {
  await open(demoGoods.soldOut)
  expect(button('Stok Habis')).toBeDisabled()
  expect(button(ADD)).toBeNull()
  await press('Chat penjual')
  await routeOpens('ChatDetail', {memberid: demoAccounts.buyer.id, type: 'member'})
})

test("a seller's own product has no bar", async () => {
  const {stores} = sandbox.state.catalogue
  await open(
    productWith(({storeId}) => stores.get(storeId)?.ownerId === demoAccounts.seller.id),
    'seller',
  )
  expect(button('Chat penjual')).toBeNull()
})

test('a guest takes the product along into the chat, by way of the sign-in', async () => {
  await open(demoGoods.kilat, 'guest')
  await press('Chat penjual')
  // A guest has no id yet, so the chat route is kept with an empty `memberid`, and the product
  // travels in a cell.
  await routeOpens('Signin', {prevRoute: {screen: 'ChatDetail', params: {memberid: ''}}})
  expect(readCell(aProductDetailChat)).toMatchObject({id: demoGoods.kilat.id})
})

test('the cart gets the minimum order', async () => {
  const {stores} = sandbox.state.catalogue
  // The stock must cover the minimum order of 3 and the store must be open, so that nothing else
  // stands in the way of the purchase.
  const isOnSale = ({stock, storeId}: Product) => stock >= 3 && stores.get(storeId)?.isOpen === true
  await open(productWith(product => product.minOrder === 3 && isOnSale(product)))
  await press(ADD)
  await screen.findByText('Berhasil ditambahkan ke Keranjang!')
  expect(sandbox.requestsTo(MP_CART_ADD)[0]?.body.qty).toBe('3')
})

const refusal = (message: string) => ({body: {status: false, message, data: []}})

// A refusal's own message is shown, except that the one with MELEBIHI gets a fuller text and an
// empty one gets a fallback. The last row answers with status true but null data, which must still
// count as a failure.
test.each([
  [ADD, {path: MP_CART_ADD, ...refusal('MELEBIHI batas')}, /telah melebihi 10 toko/],
  [ADD, {path: MP_CART_ADD, ...refusal('Toko libur')}, 'Toko libur'],
  [ADD, {path: MP_CART_ADD, ...refusal('')}, 'Gagal menambahkan produk ke keranjang.'],
  [BUY, {path: MP_BUY_NOW_ADD, ...refusal('Toko libur')}, 'Toko libur'],
  [BUY, {path: MP_BUY_NOW_ADD, cut: true}, 'Gagal menambahkan produk ke keranjang'],
  [
    BUY,
    {path: MP_BUY_NOW_ADD, body: {status: true, message: 'Berhasil', data: null}},
    'Gagal menambahkan produk ke keranjang',
  ],
])('%s with %j says so', async (name, fault, text) => {
  await open(demoGoods.kilat)
  sandbox.fail(fault)
  await press(name)
  await screen.findByText(text)
  expect(currentRoute().name).toBe('ProductDetail')
})

test('an addition is told, and not made twice, when its page was left and opened again', async () => {
  await open(demoGoods.kilat)
  const answer = sandbox.fail({path: MP_CART_ADD, hold: true})
  await press(ADD)
  await perform(goBack)
  await perform(() => pushRoute('ProductDetail', {slug: demoGoods.kilat.slug}))
  await press(ADD)
  answer.release()

  await screen.findByText('Berhasil ditambahkan ke Keranjang!')
  // The message must appear on the reopened page, but without this text.
  expect(screen.queryByText('Lihat Keranjang')).toBeNull()
  expect(sandbox.requestsTo(MP_CART_ADD)).toHaveLength(1)
})

test('two presses are one order, whose checkout does not follow a member who has left', async () => {
  await open(demoGoods.kilat)
  const answer = sandbox.fail({path: MP_BUY_NOW_ADD, hold: true})
  await press(BUY)
  await press(BUY)
  await perform(goBack)
  answer.release()
  // Lets the released answer take effect first; a wrong jump to the checkout would otherwise come
  // after the checks and go unnoticed.
  await answersDrawn(sandbox)

  expect(sandbox.requestsTo(MP_BUY_NOW_ADD)).toHaveLength(1)
  expect(currentRoute().name).toBe('Marketplace')
})
