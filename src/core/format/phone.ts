export const INDONESIA_CALLING_CODE = '62'

/**
 * Puts the country code before a number that begins with 8, as the registration asks for it. "" for
 * any other number.
 */
export const isPhoneNumberValidID = (phone: string | null | undefined) =>
  phone?.startsWith('8') ? INDONESIA_CALLING_CODE + phone : ''

/** Puts the code before a local number ("812…" or "0812…"); any other stays as it is. */
export function changePhoneNumberToCountryCode(code: string, phone: string | null | undefined) {
  if (phone?.startsWith('8')) return code + phone
  if (phone?.startsWith('0')) return code + phone.slice(1)
  return phone ?? ''
}
