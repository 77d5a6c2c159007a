// Copies profiles, orders and other data for the tracking services, without the secrets in them.
import {changePhoneNumberToCountryCode, INDONESIA_CALLING_CODE} from '@/core/format/phone'
import {camelToUnderscore} from '@/core/format/text'
import type {EventParams, TextParams} from '@/platform/tracking/contract'

/** The profile fields that the marketing service gets. */
export type TrackedProfile = {member_phone?: string | null} & Partial<
  Record<
    | 'member_email'
    | 'store_status'
    | 'member_code'
    | 'member_city_id'
    | 'member_name'
    | 'member_username'
    | 'member_status'
    | 'member_birth_date'
    | 'member_country'
    | 'member_gender',
    unknown
  >
>

/**
 * Never sent to the tracking services: tokens, passwords, PINs and e-mail codes. `pin_activated` is
 * no secret, since it only tells whether the member has a PIN.
 */
const CREDENTIAL_FIELD = /token|password|(?:^|_)(?:pin(?!_activated)|otp)(?:_|$)/
/** A note may hold a game login. `transaction_voucher` holds the voucher codes that were bought. */
const PRIVATE_ORDER_FIELD = /^(?:notes?|bank_account|transaction_voucher(?:_value)?)$/

function isSecret(key: string) {
  const field = camelToUnderscore(key)
  return CREDENTIAL_FIELD.test(field) || PRIVATE_ORDER_FIELD.test(field)
}

const entriesWithoutSecrets = (record: object) =>
  Object.entries(record)
    .filter(([key]) => !isSecret(key))
    .map(([key, value]) => [key, withoutSecrets(value)] as const)

function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets)
  if (typeof value !== 'object' || value === null || value instanceof Date) return value
  return Object.fromEntries(entriesWithoutSecrets(value))
}

/** Removes the secrets from a record, before the tracking services get it. */
export const toServiceCopy = (record: object): EventParams =>
  Object.fromEntries(
    entriesWithoutSecrets(record).filter(([, value]) => typeof value !== 'boolean'),
  )

/** For tracking services that accept only texts. */
export const toTextCopy = (serviceCopy: EventParams): TextParams =>
  Object.fromEntries(
    Object.entries(serviceCopy)
      .filter(([, value]) => typeof value === 'string' || typeof value === 'number')
      .map(([key, value]) => [key, String(value)]),
  )

export const toMarketingProfile = (profile: TrackedProfile) => ({
  MOBILE: changePhoneNumberToCountryCode(INDONESIA_CALLING_CODE, profile.member_phone),
  EMAIL: profile.member_email,
  STORE_STATUS: profile.store_status ?? '',
  MEMBER_CODE: profile.member_code ?? '',
  MEMBER_CITY_ID: profile.member_city_id ?? '',
  MEMBER_NAME: profile.member_name ?? '',
  MEMBER_USERNAME: profile.member_username ?? '',
  MEMBER_STATUS: profile.member_status ?? '',
  MEMBER_BIRTH_DATE: profile.member_birth_date ?? '',
  MEMBER_COUNTRY: profile.member_country ?? '',
  MEMBER_GENDER: profile.member_gender ?? '',
})
