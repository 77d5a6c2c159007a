/*
 * Builds the records that answers carry for conversations, messages and market events. The
 * functions look up the ids they are given in `c.var.state`, through the call, so they hold no
 * data themselves. A conversation row includes the record of its two parties, and a message row
 * carries an order and a product attachment, each null when nothing is found.
 */
import {memberWithId} from '../account/state.ts'
import {outsideLink, targetFields} from '../catalogue/homeViews.ts'
import {rowOf} from '../catalogue/model.ts'
import {homeBanners} from '../catalogue/seed/promotions.ts'
import {pictureUrl, productListItem, productPhoto} from '../catalogue/views.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {findItem, STATUS_TEXT} from '../orders/model.ts'
import {storeOf} from '../seller-store/ownership.ts'
import {
  memberIdOn,
  type Conversation,
  type MarketEvent,
  type Message,
  type Parties,
  type Side,
} from './model.ts'

/**
 * The buyer is always the sender here, whoever wrote last. Name and logo fall back separately to
 * the owner's own, so a store that lacks only a logo keeps its name.
 */
export function partiesRecord(c: Call, {buyerId, ownerId}: Parties) {
  const buyer = memberWithId(c.var.state, buyerId)
  const owner = memberWithId(c.var.state, ownerId)
  const store = storeOf(c.var.state, owner)

  return {
    sender_id: buyer.id,
    sender_name: buyer.name,
    sender_photo: addressOf(c, buyer.photo),
    sender_code: buyer.memberCode,
    receiver_id: owner.id,
    receiver_code: owner.memberCode,
    store_name: store?.name ?? owner.name,
    store_logo: addressOf(c, store?.logo ?? owner.photo),
  }
}

/**
 * `side` picks whose unread count is sent. Without messages the last two fields are undefined, so
 * JSON leaves them out.
 */
export const conversationRow = (c: Call, conversation: Conversation, side: Side) => ({
  id: conversation.id,
  ...partiesRecord(c, conversation),
  unread_count: String(conversation.unread[side]),
  last_message: conversation.messages.at(-1)?.text,
  message_created: conversation.messages.at(-1)?.created,
})

/**
 * Unlike in `partiesRecord`, `sender_id` follows the side that wrote this message.
 */
export const messageRow = (c: Call, parties: Parties, message: Message) => ({
  id: message.id,
  chat: message.text,
  chat_created: message.created,
  type: message.side,
  sender_id: memberIdOn(message.side, parties),
  transaction_detail: orderAttachment(c, message.orderItemId),
  product_detail: productAttachment(c, message.productId),
})

/**
 * Takes the price texts from the product's list item, so that both show the same prices.
 */
function productAttachment(c: Call, productId = '') {
  const product = c.var.state.catalogue.products.get(productId)
  if (!product) return null
  const listed = productListItem(c, product)

  return {
    id: product.id,
    brand_name: listed.brand_name,
    product_name: product.name,
    product_photo: productPhoto(c, product),
    product_price_text: listed.variation_price_text,
    master_price_text: listed.master_price_text,
    master_percentage: listed.master_percentage,
  }
}

/**
 * An item whose product has left the catalogue keeps its code and status, and only its photo
 * becomes empty.
 */
function orderAttachment(c: Call, itemId = '') {
  const found = findItem(c.var.state, itemId)
  if (!found) return null
  const {order, item} = found
  const product = c.var.state.catalogue.products.get(item.productId)

  return {
    id: item.id,
    transaction_code: order.code,
    transaction_status: item.status,
    transaction_status_text: STATUS_TEXT[item.status],
    product_photo: product ? productPhoto(c, product) : '',
  }
}

/**
 * An event has one id, and its row in the list has another. So a request in which the app sends the
 * wrong one fails, and a test notices it.
 */
export const rowIdOf = (event: MarketEvent) => `9${event.id}`

/**
 * Headline, banner and link come from the promotion, the rest from the event. Clicks and unread
 * state are kept per member: one who never clicked gets "0".
 */
export function eventRow(c: Call, event: MarketEvent, memberId: string) {
  const promotion = rowOf(homeBanners, event.bannerId)

  return {
    id: rowIdOf(event),
    event_id: event.id,
    event_title: promotion.headline,
    event_description: event.description,
    event_banner: pictureUrl(c, 'event', promotion.id),
    event_url: outsideLink(c, promotion),
    event_date: event.date,
    event_clicks: String(event.clicks.get(memberId) ?? 0),
    unread_count: event.unreadBy.has(memberId) ? '1' : '0',
    ...targetFields(promotion),
  }
}
