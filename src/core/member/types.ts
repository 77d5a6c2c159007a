/*
 * Describes the records about members, their stores, games and purchases, and derives a TypeScript
 * type from nearly every shape with `Shaped<typeof …>`. A field is therefore added or loosened in
 * the shape, and its type follows. Fields declared with `optionalText` or `optional` may be
 * missing, so code that reads them needs a fallback. `UserType` and `ProfileForm` have no shape
 * behind them and are written by hand.
 */
import type {FormPicture} from '../format/files'
import {
  each,
  flag,
  id,
  idOrNone,
  list,
  number,
  optional,
  optionalText,
  record,
  text,
  type Shaped,
} from '../api/shape'

/**
 * Both kinds carry a token, so having one doesn't tell a guest from a user: `type` does.
 */
export type UserType = {type: 'guest' | 'user'; token: string}

/**
 * The member's data in the answer to a sign-in. The app saves all of its fields, but reads only
 * these.
 */
export const customerShape = record({
  token: id,
  ...each(optionalText, 'member_code', 'name', 'id'),
})
export type Customer = Shaped<typeof customerShape>

export const profileShape = record({
  member_id: id,
  ...each(optionalText, 'member_code', 'member_uuid', 'member_name', 'member_username'),
  ...each(optionalText, 'member_email', 'member_phone', 'member_photo', 'member_cover'),
  ...each(optionalText, 'member_category', 'member_status', 'member_status_text'),
  ...each(optionalText, 'member_city_id', 'member_birth_date', 'member_country', 'member_gender'),
  store_id: optional(idOrNone),
  store_status: optionalText,
  ...each(flag, 'pin_activated', 'had_onboarding'),
})
export type Profile = Shaped<typeof profileShape>

/** The wallet summary: `saldo` is the Do Zevi balance, `point` the Di Vevir balance. */
export const dashboardShape = record({
  ...each(number, 'saldo', 'point'),
  ...each(text, 'saldo_text', 'point_text', 'withdraw_text'),
  ...each(text, 'transaksi_selesai', 'jumlah_transaksi'),
  /** "1" while top-up is open. */
  topup_stat: text,
})
export type DashboardData = Shaped<typeof dashboardShape>

/**
 * Shared by the store and the hub profiles, so a network added here appears in both.
 */
const socialMediaShape = record(each(optionalText, 'website', 'instagram', 'telegram', 'facebook'))

export const ownStoreShape = record({
  ...each(text, 'store_name', 'store_url'),
  ...each(optionalText, 'store_slogan', 'store_address', 'store_phone'),
  ...each(optionalText, 'store_photo', 'store_cover', 'store_status_code', 'store_base_url'),
  social_media: optional(socialMediaShape),
})
export type OwnStoreProfile = Shaped<typeof ownStoreShape>

export const gamePreferenceShape = record({game_id: id, game_name: text})
export type GamePreference = Shaped<typeof gamePreferenceShape>

/**
 * Kept as plain fields, not as a `record`, so that the two shapes below can spread them. A field
 * added here reaches both.
 */
const hubProfileFields = {
  member_id: id,
  ...each(optionalText, 'member_name', 'member_username', 'member_biodata'),
  ...each(optionalText, 'member_photo', 'member_cover', 'member_category', 'member_created'),
  ...each(optionalText, 'member_city_id', 'member_website', 'store_status', 'store_slug'),
  /**
   * `member_follow`: whether the viewer follows the member. `member_we_followed`: whether the
   * member follows the viewer.
   */
  ...each(optionalText, 'member_follow', 'member_we_followed'),
  /**
   * `member_followed`: how many follow the member. `member_following`: how many the member follows.
   */
  ...each(optionalText, 'member_followed', 'member_following'),
  member_fav_games: optional(list(gamePreferenceShape)),
  social_media: optional(socialMediaShape),
}

export const hubProfileShape = record(hubProfileFields)

export const ownHubProfileShape = record({
  ...hubProfileFields,
  ...each(optionalText, 'member_birth_date', 'member_country'),
  ...each(optionalText, 'member_email', 'member_phone', 'member_private'),
  had_onboarding: flag,
})
/**
 * Derived from the wider, own shape. It therefore also has fields such as `member_email` and
 * `had_onboarding`, which `hubProfileShape` doesn't declare.
 */
export type HubMemberProfile = Shaped<typeof ownHubProfileShape>

export const unreviewedShape = record({
  transaction_code: id,
  ...each(text, 'variation_thumbnail', 'variation_name', 'brand_name'),
})
export type UnreviewedTransaction = Shaped<typeof unreviewedShape>

/**
 * Here the pictures are `FormPicture` values, while `profileShape` has them as text, so a loaded
 * profile can't be passed on as a form unchanged.
 */
export type ProfileForm = {
  member_address?: string
  member_gender?: string
  member_photo?: FormPicture
  member_cover?: FormPicture
}
