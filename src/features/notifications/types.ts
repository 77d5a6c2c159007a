/*
 * Describes the rows of the two notification lists and of the announcements as record shapes, then
 * derives the TypeScript types from those same shapes. A field added to a shape therefore reaches
 * its type too, and one added to `notice` reaches all three shapes.
 */
import {each, flag, optionalText, record, text, type Shaped} from '@/core/api/shape'

const notice = {
  ...each(text, 'id', 'description_mobile', 'created'),
  /** 1 when read. */
  read_status: flag,
}

const clickable = each(text, 'clickable_type', 'clickable_id')

export const notificationShapes = {
  'nu-market': record({
    ...notice,
    ...clickable,
    member_name: text,
    /** "store" for a sale, "general" for a purchase. */
    activity_type: text,
  }),
  'nu-hub': record({
    ...notice,
    ...clickable,
    ...each(text, 'name_razur', 'pic_profile'),
    reason_delete: optionalText,
  }),
}

export type NotificationType = keyof typeof notificationShapes
export type NotificationRows = {
  /**
   * Pairs each key with the row type of its own shape, so a lookup by `NotificationType` can't mix
   * up the two kinds of row.
   */
  [Type in NotificationType]: Shaped<(typeof notificationShapes)[Type]>
}
export type MarketNotification = NotificationRows['nu-market']
export type HubNotification = NotificationRows['nu-hub']

export const announcementShape = record({...notice, title: text, description: optionalText})
export type Announcement = Shaped<typeof announcementShape>
