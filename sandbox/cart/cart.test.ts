/*
 * Tests the cart, buy-now, checkout and promo checks through the API, with a shopper that acts as
 * a demo member. The demo goods cover the cases a cart must tell apart, such as sold out or from a
 * closed store.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {products} from '../catalogue/seed/products.ts'
import {shopper} from '../testing/shopper.ts'
import {demoGoods} from './seed.ts'
import type {sortedCart, storeGroups} from './views.ts'

type Groups = ReturnType<typeof storeGroups>
type Sorted = ReturnType<typeof sortedCart>

const {instant, kilat, plain, soldOut, ofClosedStore} = demoGoods
const CART = '/marketplace/cart'

const linesIn = (groups: Groups) => groups.flatMap(group => group.products)
const idsIn = (groups: Groups) => linesIn(groups).map(line => line.product_variation_id)
const subtotalIn = (groups: Groups) => groups.reduce((sum, group) => sum + group.store_total, 0)

test('the newer list sets apart what cannot be bought, and charges for what is ticked', async () => {
  const {api} = shopper()

  const {data} = await api.get<Sorted>(`${CART}/list`)
  expect([data.ready_stock, data.out_of_stock, data.store_closed].map(idsIn)).toEqual([
    [instant.id, plain.id, kilat.id],
    [soldOut.id],
    [ofClosedStore.id],
  ])
  // plain is in the ready group but missing from this sum: its line isn't ticked, so it isn't
  // charged.
  expect(subtotalIn(data.ready_stock)).toBe(instant.price + 2 * kilat.price)
  expect(data.layanan_fee).toEqual([{layanan_fee: 2_000, layanan_streak_fee: 4_000}])

  // With id '0' the request names a store instead of a line. Unticking the store of instant leaves
  // the two kilat, and layanan_fee falls from 2,000 to 1,000.
  const store = {store_id: instant.storeId, store_status: '0'}
  const unticked = await api.multipart<Sorted>(`${CART}/updatemobiledata`, {
    id: '0',
    qty: '1',
    note: '',
    ...store,
  })
  expect(subtotalIn(unticked.data.ready_stock)).toBe(2 * kilat.price)
  expect(unticked.data.layanan_fee[0]?.layanan_fee).toBe(1_000)
})

test('a line is added to, changed and deleted, and a refused change leaves it', async () => {
  const {api} = shopper('newcomer')
  await api.multipart(`${CART}/add`, {id: plain.id, qty: '1'})
  const {id = ''} = (await api.multipart(`${CART}/add`, {id: plain.id, qty: '2'})).data
  // The default note differs from the one saved first, so a refused update that was partly applied
  // would show up as 'lain' in the final list.
  const update = (fields: Record<string, string>) =>
    api.multipart<Groups>(`${CART}/updatemobile`, {id, qty: '3', note: 'lain', ...fields})

  await update({note: 'ID 12345', check_status: '0'})
  expect((await update({qty: String(plain.stock + 1)})).message).toMatch(/Stok/)
  expect((await update({qty: '2.5'})).httpStatus).toBe(400)
  // The keys must count from 0, so a lone 'id[1]' is refused and the line is still there in the
  // next step.
  expect((await api.multipart(`${CART}/deletemobilemany`, {'id[1]': id})).httpStatus).toBe(400)
  expect(linesIn((await api.get<Groups>(`${CART}/indexnew`)).data)).toMatchObject([
    {product_qty: 3, notes: 'ID 12345', checked: '0'},
  ])

  expect((await api.multipart(`${CART}/deletemobilemany`, {'id[0]': id})).data).toEqual([])
})

/**
 * Picks a product with stock to spare, so that a refusal comes from the store and not from the
 * quantity.
 */
const soldBy = (store: number) => ({
  id: products.find(({storeId, stock}) => storeId === String(store) && stock > 5)?.id ?? '',
})

test.each([
  ['buyer', soldOut, /habis/],
  ['buyer', ofClosedStore, /tutup/],
  ['seller', soldBy(1), /tokomu sendiri/],
] as const)('the %s cannot add or buy what is not on sale (%#)', async (role, {id}, message) => {
  const {api} = shopper(role)

  expect((await api.multipart(`${CART}/add`, {id, qty: '1'})).message).toMatch(message)
  expect((await api.multipart('/marketplace/buynow/add', {id, qty: '1'})).message).toMatch(message)
})

test('a cart holds the goods of ten stores at most', async () => {
  const {api} = shopper('newcomer')
  const answers = []
  for (let store = 1; store <= 11; store++) {
    const {id} = soldBy(store)
    answers.push(await api.multipart(`${CART}/add`, {id, qty: '1'}))
  }

  // The answers count from 0, so answers[10] belongs to the eleventh store. It has to be the only
  // failure, which means the ten before it went in.
  expect(answers.filter(answer => !answer.status)).toEqual([answers[10]])
  expect(answers[10]?.message).toContain('melebihi')
})

test('a checkout asks for the note of a ticked line, unless it is a voucher', async () => {
  const {state, checkOut} = shopper()
  // Neither line is given a note, and instant comes first, so the checkout has to pass over it and
  // name plain.
  state.cart.fill(demoAccounts.buyer.id, [{productId: instant.id}, {productId: plain.id}])

  expect((await checkOut()).message).toBe(`Catatan untuk ${plain.name} wajib diisi`)
})

test.each([
  ['TIDAKADA', 'Kode promo tidak ditemukan'],
  ['LEBARAN', 'Kode promo sudah berakhir'],
  ['HABIS', 'Kuota kode promo sudah habis'],
  ['SULTAN', 'Minimal belanja untuk promo ini Rp 1.000.000'],
])('the promo %s is refused', async (promocode, message) => {
  const form = {promocode, productid: instant.id}
  const answer = await shopper().api.multipart('/marketplace/promo/vouchercheck', form)

  expect(answer).toMatchObject({status: false, message})
})
