import type {FormPicture} from '../format/files'

export type UserType = {type: 'guest' | 'user'; token: string}

/** The record of the sign-in answer. It is kept whole; these are the fields that the app reads. */
export type Customer = {token: string; member_code?: string; name?: string; id?: string}

/** The server sends these as booleans, numbers or texts. */
type Flag = boolean | number | string | null

export type Profile = {
  member_id: string
  member_code?: string
  member_uuid?: string
  member_name?: string
  member_username?: string
  member_email?: string
  member_phone?: string
  member_photo?: string
  member_cover?: string
  member_category?: string
  member_status?: string
  member_status_text?: string
  member_city_id?: string
  member_birth_date?: string
  member_country?: string
  member_gender?: string
  pin_activated?: Flag
  had_onboarding?: Flag
  store_id?: string | null
  store_status?: string | null
}

/** The wallet summary: `saldo` is the Do Zevi balance, `point` the Di Vevir balance. */
export type DashboardData = {
  saldo: number
  saldo_text: string
  point: number
  point_text: string
  /** "1" while top-up is open. */
  topup_stat: string
  withdraw_text: string
  transaksi_selesai: string
  jumlah_transaksi: string
}

export type OwnStoreProfile = {
  store_name: string
  store_url: string
  store_slogan?: string
  store_address?: string
  store_phone?: string
  store_photo?: string
  store_cover?: string
  store_status_code?: string
  social_media?: {website?: string; instagram?: string; telegram?: string; facebook?: string}
}

export type HubMemberProfile = {
  member_id: string
  member_name?: string
  member_username?: string
  member_biodata?: string
  member_photo?: string
  member_cover?: string
  member_category?: string
  had_onboarding?: Flag
}

export type UnreviewedTransaction = {
  transaction_code: string
  variation_thumbnail: string
  variation_name: string
  brand_name: string
}

export type ProfileForm = {
  member_address?: string
  member_gender?: string
  member_photo?: FormPicture
  member_cover?: FormPicture
}
