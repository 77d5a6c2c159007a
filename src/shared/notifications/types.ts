type CounterName =
  | 'counter_buyer_message'
  | 'counter_seller_message'
  | 'counter_buyer_moderation'
  | 'counter_seller_moderation'
  | 'counter_razur'
  | 'counter_videdevo'
  | 'counter_videdevo_buyer'
  | 'counter_videdevo_seller'
  | 'counter_update'
  | 'counter_event_market'
  | 'counter_cart'
  | 'counter_wishlist'

/** What every badge of the app shows. "razur" is the hub, "videdevo" the market. */
export type Counters = Partial<Record<CounterName, number | string>>

type Notice = {
  id: string
  description_mobile: string
  created: string
  /** 1 when read. */
  read_status: number | string
}

export type MarketNotification = Notice & {
  member_name: string
  /** "store" for a sale, "general" for a purchase. */
  activity_type: string
  clickable_type: string
  clickable_id: string
}

export type HubNotification = Notice & {
  name_razur: string
  pic_profile: string
  reason_delete?: string | null
  clickable_type: string
  clickable_id: string
}

export type Announcement = Notice & {title: string; description?: string}

export type NotificationRows = {'nu-market': MarketNotification; 'nu-hub': HubNotification}
export type NotificationType = keyof NotificationRows
