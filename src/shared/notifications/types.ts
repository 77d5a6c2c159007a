import {each, flag, record, type Shaped} from '@/core/api/shape'

/** What every badge of the app shows. "razur" is the hub, "videdevo" the market. */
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
