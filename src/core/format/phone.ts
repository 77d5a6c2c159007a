export const INDONESIA_CALLING_CODE = '62'

/**
 * Despite its name, returns a phone number: the given one with its country code, or "" if it
 * doesn't begin with 8.
 */
export const isPhoneNumberValidID = (phone: string | null | undefined) =>
  phone?.startsWith('8') ? INDONESIA_CALLING_CODE + phone : ''

/**
 * Puts the country code before a local number ("812…" or "0812…"). Any other number stays as it is.
 */
export function changePhoneNumberToCountryCode(code: string, phone: string | null | undefined) {
  if (phone?.startsWith('8')) return code + phone
  if (phone?.startsWith('0')) return code + phone.slice(1)
  return phone ?? ''
}
