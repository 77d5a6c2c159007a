import {each, flag, record, type Shaped} from '@/core/api/shape'

/** The numbers on the app's badges. "razur" is the hub, "videdevo" the marketplace. */
export const countersShape = record(
  each(
    flag,
    'counter_buyer_message',
    'counter_seller_message',
    'counter_buyer_moderation',
    'counter_seller_moderation',
    'counter_razur',
    'counter_videdevo',
    'counter_videdevo_buyer',
    'counter_videdevo_seller',
    'counter_update',
    'counter_event_market',
    'counter_cart',
    'counter_wishlist',
  ),
)
export type Counters = Shaped<typeof countersShape>
