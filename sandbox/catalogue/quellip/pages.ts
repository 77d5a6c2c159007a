/*
 * Renders the web shop's pages as HTML, from choosing an offer to the outcome of the payment. A
 * ticket travels through them in place of the member's token: the brand page puts it in each
 * offer's link, and the checkout page puts it in the form that pays. The functions only turn given
 * data into markup, so the caller has to look up the member, balance and store first. The `html`
 * template escapes the values put into it, such as a store's name, but keeps nested `html` parts
 * as markup.
 */
import {html} from 'hono/html'
import type {Member} from '../../account/member.ts'
import {rowOf, type Brand, type Group, type Product, type Store} from '../model.ts'
import {picturePath} from '../pictures/paths.ts'
import {brands, servers, variants} from '../seed/taxonomy.ts'
import {rupiah} from '../../frame/formats.ts'
import {outcomeMessage} from '../../web/notice.ts'
import {layout} from './layout.ts'

/**
 * A heading on the brand page with the products listed under it, in the order given.
 */
export type OfferGroup = {group: Group; offers: Product[]}

const nameOf = (product: Product) => rowOf(variants, product.variantId).name

/**
 * A product without a server is valid on all of them, and the buyer is told so.
 */
const serverOf = ({serverId}: Product) =>
  serverId === undefined ? 'Semua server' : `Server ${rowOf(servers, serverId).name}`

const subject = (brand: Brand, title: string, line: string) =>
  html`<div class="card subject">
    <img src="${picturePath('brand', brand.id)}" alt="" />
    <div>
      <h1>${title}</h1>
      <small>${line}</small>
    </div>
  </div>`

/**
 * The product's id stays last in the address, because the checkout test reads the digits after the
 * last equals sign. An undefined `serverId` renders as nothing, so such an offer has no server
 * line.
 */
const offerLink = (product: Product, ticket: string) =>
  html`<a class="card" href="/web/quellip/checkout?ticket=${ticket}&product=${product.id}">
    <b>${nameOf(product)}</b>
    <span class="price">${rupiah(product.price)}</span>
    ${product.serverId && html`<small>${serverOf(product)}</small>`}
  </a>`

export const brandPage = (brand: Brand, offerGroups: OfferGroup[], ticket: string) =>
  layout(
    brand.name,
    html`${subject(brand, brand.name, 'Harga terbaik dari semua toko')}
    ${offerGroups.map(
      ({group, offers}) =>
        html`<section>
          <h2>${group.name}</h2>
          <div class="offers">${offers.map(product => offerLink(product, ticket))}</div>
        </section>`,
    )}`,
    html`<a href="/web/marketplace">Ke Marketplace</a>`,
  )

/**
 * Goes back in the browser's history, so it needs no address or ticket of its own.
 */
const backButton = html`<button onclick="history.back()">Ganti Produk</button>`

type Checkout = {member: Member; balance: number; product: Product; store: Store; ticket: string}

/**
 * The form sends only the ticket and the product's id. The price and balance are there to be read,
 * so the handler of the payment must take the amount from its own data.
 */
export function checkoutPage({member, balance, product, store, ticket}: Checkout) {
  const brand = rowOf(brands, product.brandId)
  return layout(
    'Checkout',
    html`${subject(brand, nameOf(product), `${brand.name} · ${serverOf(product)}`)}
      <section>
        <h2>Ringkasan Pembayaran</h2>
        <dl class="card">
          <dt>Penjual</dt>
          <dd>${store.name}</dd>
          <dt>Dikirim ke</dt>
          <dd>${member.email}</dd>
          <dt>Saldo kamu</dt>
          <dd>${rupiah(balance)}</dd>
          <dt>Total</dt>
          <dd class="price">${rupiah(product.price)}</dd>
        </dl>
      </section>
      <form class="actions" method="post" action="/web/quellip/checkout/pay">
        <input type="hidden" name="ticket" value="${ticket}" />
        <input type="hidden" name="product" value="${product.id}" />
        <button class="button">Bayar Sekarang</button>
      </form>`,
    backButton,
  )
}

export const successPage = () =>
  layout(
    'Pembayaran Berhasil',
    html`${outcomeMessage('good', 'Pembayaran Berhasil', 'Pesananmu sedang diproses oleh penjual.')}
      <div class="actions">
        <a class="button" href="/web/profile/member/store/transaction">Lihat Transaksi</a>
        <a class="button plain" href="/web/marketplace">Ke Marketplace</a>
      </div>`,
  )

/**
 * `canGoBack` decides whether the header offers the way back to the products. Without it the
 * marketplace link is the only way on.
 */
export const refusalPage = (message: string, canGoBack: boolean) =>
  layout(
    'Ooops!',
    html`${outcomeMessage('bad', 'Ooops!', message)}
      <div class="actions">
        <a class="button plain" href="/web/marketplace">Ke Marketplace</a>
      </div>`,
    canGoBack ? backButton : undefined,
  )

/** Visible for a moment at most: the app recognises the address and opens its own screen. */
export const handOverPage = (title: string) =>
  layout(title, outcomeMessage('none', title, 'Halaman ini dibuka di aplikasi Nuvexa.'))
