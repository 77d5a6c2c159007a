/**
 * Derives the message type and the empty message from one object, so a text field added here
 * appears in both. An empty string, not null, stands for a text that is absent, and the chat's
 * rules compare with `''` accordingly.
 */
const EMPTY_TEXTS = {
  id: '',
  code: '',
  trans_code: '',
  sender_code: '',
  sender_name: '',
  sender_photo: '',
  receiver_id: '',
  receiver_code: '',
  receiver_name: '',
  receiver_photo: '',
  admin_name: '',
  user_receiver_name: '',
  title: '',
  reason: '',
  date: '',
  resolusi_time: '',
  is_read_member: '',
  is_read_store: '',
  is_read_user: '',
  member_close_status: '',
  store_close_status: '',
  status: '',
  url: '',
  is_message: '',
  resolusi: '',
  type: '',
  resolusi_created: '',
  sender_id: '',
  resolusi_image: '',
}

/** One message of a complaint chat; its text is `resolusi`. */
export type ComplaintMessage = typeof EMPTY_TEXTS & {
  transaction_detail: object | null
  product_detail?: object | null
  admin_id: string | null
  user_receiver_id: string | null
}

/**
 * Spread it into a new object to fill in fields, since this one is shared.
 */
export const EMPTY_COMPLAINT_MESSAGE: ComplaintMessage = {
  ...EMPTY_TEXTS,
  transaction_detail: null,
  admin_id: null,
  user_receiver_id: null,
}
