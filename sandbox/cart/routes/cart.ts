/*
 * Shows and changes the cart of the signed-in member, and turns it into a quote that can be paid.
 * Handlers change the stored basket in place, after the checks that could refuse the request, and
 * then build the answer from that same basket. The checkout stores the lines as the request gives
 * them and quotes exactly those, because the payment later compares the quote with the stored
 * lines.
 */
import {createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {readCount} from '../../frame/paging.ts'
import {bodyOfKind, oneOf, readMultipart, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {productOf, purchasesOf, storeOfLine, type Basket} from '../basket.ts'
import {quote, readEntries} from '../checkout.ts'
import {checkMinOrder, checkOnSale, checkOrderable, productWithId} from '../rules.ts'
import {sortedCart, storeGroups} from '../views.ts'

const MAX_STORES = 10

export const cartRoutes = createArea().basePath('/marketplace/cart')

const ownCart = (c: Call) => c.var.state.cart.of(requireMember(c).id)

/**
 * An unknown id ends the request here, so callers can rely on getting a line.
 */
const lineWithId = (cart: Basket, id: string) =>
  cart.lines.find(line => line.id === id) ?? refuse('Produk tidak ada di keranjang')

cartRoutes.post('/add', c => {
  const {state} = c.var
  const cart = ownCart(c)
  const form = readMultipart(c, ['id', 'qty'])
  const product = productWithId(state, form.id)
  const held = cart.lines.find(line => line.productId === product.id)
  // With a minimum order of 5 and 2 in the cart, adding 1 gives max(5, 3) = 5. With 5 in the cart
  // it gives 6.
  const qty = Math.max(product.minOrder, (held?.qty ?? 0) + readCount(form, 'qty'))
  checkOnSale(state, cart.memberId, product, qty)

  const storeIds = new Set(cart.lines.map(line => storeOfLine(state, line).id))
  // A store that is already in the cart doesn't make the set larger, so a full cart still accepts
  // more from its ten stores. An eleventh store is refused.
  if (storeIds.add(product.storeId).size > MAX_STORES) {
    refuse(`Produk anda telah melebihi ${MAX_STORES} toko`)
  }

  const line = held ?? state.cart.newLine({productId: product.id})
  // A product that is already in the cart keeps its line, with its note and place, but is ticked
  // again.
  Object.assign(line, {qty, isChecked: true})
  if (!held) cart.lines.unshift(line)
  return ok(c, {id: line.id, qty}, 'Berhasil ditambahkan ke keranjang')
})

cartRoutes.get('/indexnew', c => list(c, storeGroups))
cartRoutes.get('/list', c => list(c, sortedCart))

function list(c: Call, view: (c: Call, cart: Basket) => unknown) {
  const cart = ownCart(c)
  readQuery(c, [])
  return ok(c, view(c, cart))
}

/**
 * The keys are the paths, so renaming one changes the route.
 */
const CHANGES = {
  updatemobile: update,
  updatechecked: tickAll,
  deletemobile: (c: Call, cart: Basket) => remove(cart, [readMultipart(c, ['id']).id]),
  deletemobilemany: (c: Call, cart: Basket) => remove(cart, readIds(c)),
}

// Each change has two paths. The one that ends in "data" answers with the cart as the newer cart
// screen reads it, the other as the older screen reads it.
for (const [path, change] of Object.entries(CHANGES)) {
  for (const [ending, view] of [
    ['', storeGroups],
    ['data', sortedCart],
  ] as const) {
    cartRoutes.post(`/${path}${ending}`, c => {
      const cart = ownCart(c)
      change(c, cart)
      return ok(c, view(c, cart))
    })
  }
}

/**
 * NoInfer makes the compiler take the name from the second argument alone, so a form without that
 * field is a type error.
 */
const tickIn = <Name extends string>(form: Record<NoInfer<Name>, string>, name: Name) =>
  oneOf(form, name, ['0', '1']) === '1'

function update(c: Call, cart: Basket) {
  // The same path also ticks a whole store. The presence of this field tells the two requests
  // apart.
  if ('store_id' in c.var.body.fields) return tickStore(c, cart)

  const form = readMultipart(c, ['id', 'qty', 'note'], ['check_status'])
  const {check_status} = form
  const qty = readCount(form, 'qty')
  const line = lineWithId(cart, form.id)
  // Without the optional field the line keeps its tick.
  const isChecked =
    check_status === undefined ? line.isChecked : tickIn({check_status}, 'check_status')

  // Stock is only checked when the quantity changes, so that a line can still be unticked, or get a
  // note, when its stock has run low.
  if (qty !== line.qty) {
    const product = productOf(c.var.state, line)
    checkOnSale(c.var.state, cart.memberId, product, qty)
    checkMinOrder(product, qty)
  }
  // Comes last, so that a refused quantity leaves the note and the tick as they were too.
  Object.assign(line, {qty, isChecked, note: form.note})
}

function tickStore(c: Call, cart: Basket) {
  const form = readMultipart(c, ['id', 'qty', 'note', 'store_id', 'store_status'])
  oneOf(form, 'id', ['0'])
  const isChecked = tickIn(form, 'store_status')
  const lines = cart.lines.filter(line => storeOfLine(c.var.state, line).id === form.store_id)
  if (lines.length === 0) refuse('Toko tidak ada di keranjang')
  for (const line of lines) line.isChecked = isChecked
}

function tickAll(c: Call, cart: Basket) {
  const form = readMultipart(c, ['status'])
  const isChecked = tickIn(form, 'status')
  for (const line of cart.lines) line.isChecked = isChecked
}

/** Reads the fields "id[0]", "id[1]" and so on. A gap is refused. */
function readIds(c: Call) {
  // Expects as many ids as the body has fields. Two fields named "id[0]" and "id[2]" give the
  // names "id[0]" and "id[1]", and the second isn't there.
  const names = Object.keys(bodyOfKind(c, 'multipart')).map((_, index) => `id[${index}]`)
  return Object.values(readMultipart(c, names))
}

function remove(cart: Basket, ids: string[]) {
  // Finds all the lines before removing any, so one unknown id leaves the cart whole.
  const gone = ids.map(id => lineWithId(cart, id))
  cart.lines = cart.lines.filter(line => !gone.includes(line))
}

// The quantities, notes and ticks in the request replace the stored ones. A line that the request
// leaves out is unticked.
cartRoutes.post('/checkoutmobile', c => {
  const {state} = c.var
  const cart = ownCart(c)
  const entries = readEntries(c, 'number')
  for (const {id} of entries) lineWithId(cart, id)

  // Works on copies, so a refusal by the check below leaves the stored cart unchanged.
  const lines = cart.lines.map(line => ({
    ...line,
    ...(entries.find(({id}) => id === line.id) ?? {isChecked: false}),
  }))
  const purchases = purchasesOf(state, lines)
  checkOrderable(state, cart.memberId, purchases)
  // The stored lines must be the ones that are quoted, or the payment would be refused as changed.
  cart.lines = lines
  return ok(c, quote(c, cart, purchases))
})
