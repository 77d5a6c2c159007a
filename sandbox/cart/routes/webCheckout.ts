/*
 * Serves the checkout page for a basket that the app hands over in the URL, and takes the payment
 * from its form. Both routes first find the basket by its signature and check the digest over its
 * current price. A successful purchase leads to the bill, and a refused one shows the page again
 * with the reason. The buyer is the member who owns the basket.
 */
import {html} from 'hono/html'
import {memberWithId} from '../../account/state.ts'
import type {Call} from '../../frame/area.ts'
import {Refusal, refuse} from '../../frame/envelope.ts'
import {rupiah} from '../../frame/formats.ts'
import {oneOf, readQuery, readUrlEncoded} from '../../frame/read.ts'
import {priceOf, type Purchase} from '../../orders/book.ts'
import {billPath} from '../../payment/bills.ts'
import {digestOf, HAND_OFF_KEY} from '../../payment/keys.ts'
import {METHODS, needsPhone, needsPin, type Method} from '../../payment/methods.ts'
import {logoPath} from '../../payment/pictures.ts'
import type {State} from '../../state.ts'
import {createPageArea, showPrivately} from '../../web/notice.ts'
import {page} from '../../web/page.ts'
import {contentsOf, purchasesOf, type Basket} from '../basket.ts'
import {buy} from '../checkout.ts'
import {discountOf} from '../promos.ts'
import {costOf, serviceFeeOf} from '../rules.ts'

/**
 * The web marketplace's checkout. With the switch WEB_PAYMENT on, the app opens it instead of its
 * own.
 */
export const webCheckoutRoutes = createPageArea()

/**
 * The form has a field for a PIN but none for a phone number, so methods that need a phone are
 * left out.
 */
const WEB_METHODS = METHODS.filter(method => method.isActive && !needsPhone(method))
const STALE = 'Tautan pembayaran ini tidak berlaku. Silakan ulangi dari aplikasi.'

webCheckoutRoutes.get('/checkoutmobile', async c =>
  showPrivately(c, checkoutPage(c.var.state, await handedBasket(c))),
)

webCheckoutRoutes.post('/checkoutmobile', async c => {
  const {state} = c.var
  // Nothing may be awaited between this check and the purchase. Of two payments sent together, the
  // first then finishes before the second looks at the basket again.
  const basket = await handedBasket(c)
  const {id, pin} = readUrlEncoded(c, ['id', 'pin'])
  // The form sends its PIN field whatever the method. The PIN is only passed on for a method that
  // uses it, as a payment by QRIS with a PIN is refused.
  const asksForPin = WEB_METHODS.some(method => method.id === id && needsPin(method))
  try {
    const choice = {id, pin: asksForPin ? pin : undefined}
    // Status 303 makes the browser fetch the bill with GET, so reloading that page doesn't send
    // the payment again.
    return c.redirect(billPath(buy(c, memberWithId(state, basket.memberId), basket, choice)), 303)
  } catch (error) {
    // Only a refusal has a message meant for the buyer. Other errors are passed on.
    if (!(error instanceof Refusal)) throw error
    return showPrivately(c, checkoutPage(state, basket, {id, message: error.message}))
  }
})

/**
 * Finds the basket that the URL names. The URL also has a digest, which includes the price: if the
 * price has changed since, the request is refused.
 */
async function handedBasket(c: Call) {
  const {state} = c.var
  const query = readQuery(c, ['product', 'detail', 'type'])
  const kind = oneOf(query, 'type', ['cart', 'buyNow'])
  const basket =
    state.cart.baskets.find(
      each => each.kind === kind && each.handOff.signature === query.product,
    ) ?? refuse(STALE, 404)

  const purchases = purchasesOf(state, basket.lines)
  if (purchases.length === 0) refuse('Pesanan ini sudah diproses.', 410)
  const contents = contentsOf(purchases)
  const {id, date} = basket.handOff
  // The price here is the subtotal, without fees or promo. An applied promo therefore doesn't make
  // the URL stale.
  const digest = await digestOf(id, priceOf(purchases), HAND_OFF_KEY, date)
  // Computing the digest takes time, in which another request may have paid or changed the lines.
  // The contents are compared again for that reason.
  const isUnchanged = contents === contentsOf(purchasesOf(state, basket.lines))
  return query.detail === digest && isUnchanged ? basket : refuse(STALE, 403)
}

const row = (label: string, value: string) =>
  html`<dt>${label}</dt>
    <dd>${value}</dd>`

const methodChoice = (method: Method, total: number, isChosen: boolean) =>
  html`<label class="card choice">
    <input type="radio" name="id" value="${method.id}" required ${isChosen && 'checked'} />
    <img src="${logoPath(method)}" alt="" />
    <b>${method.name}</b>
    <span class="price">${rupiah(total)}</span>
  </label>`

/**
 * Shows the fee and the promo only when they are above zero. The admin fee depends on the method,
 * so it appears only in the totals of the choices.
 */
function summary(purchases: Purchase[], discount: number) {
  const {fee} = serviceFeeOf(purchases)
  return html`<dl class="card amounts">
    ${purchases.map(({product, qty}) => row(`${qty} × ${product.name}`, rupiah(product.price * qty)))}
    ${fee > 0 && row('Fitur Layanan', rupiah(fee))}
    ${discount > 0 && row('Promo', `-${rupiah(discount)}`)}
  </dl>`
}

/**
 * After a refusal, the method that was tried stays selected.
 */
function checkoutPage(state: State, basket: Basket, refused?: {id: string; message: string}) {
  const purchases = purchasesOf(state, basket.lines)
  const discount = discountOf(state, basket, purchases)
  const choices = WEB_METHODS.map(method =>
    methodChoice(method, costOf(purchases, method).total - discount, method.id === refused?.id),
  )
  // The form has no action, so it posts to the page's own URL. That keeps the query which names
  // the basket.
  return page({
    title: 'Checkout',
    content: html`${refused && html`<p class="card problem" role="alert">${refused.message}</p>`}
      <section>
        <h2>Pesananmu</h2>
        ${summary(purchases, discount)}
      </section>
      <form class="actions" method="post">
        <h2>Metode Pembayaran <small>(total termasuk biaya admin)</small></h2>
        ${choices}
        <input
          class="card"
          type="password"
          name="pin"
          inputmode="numeric"
          maxlength="6"
          autocomplete="off"
          aria-label="PIN"
          placeholder="PIN, untuk Do Zevi dan Di Vevir"
        />
        <button class="button">Bayar Sekarang</button>
      </form>`,
  })
}
