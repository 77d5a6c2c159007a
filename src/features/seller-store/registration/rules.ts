import {GENERAL_FAILURE, type Answer} from '@/core/api/envelope'

const COOLDOWN_MS = 120_000

/**
 * When the member may ask for another verification code, in milliseconds since the epoch. 0 means
 * at once.
 */
export function cooldownEnd(storedSendTime: string | null, now: number) {
  const sentAt = Number(storedSendTime)
  // Ignores a send time in the future, which comes from a wrong clock.
  return sentAt > 0 && sentAt <= now ? sentAt + COOLDOWN_MS : 0
}

/** A keyboard's delete key may leave half an emoji, on which `encodeURIComponent` throws. */
const isWholeCharacter = (character: string) => !/^[\ud800-\udfff]$/.test(character)

/** "Toko Ku 99" gives "toko-ku-99". */
export const slugOf = (text: string) =>
  encodeURIComponent([...text].filter(isWholeCharacter).join(''))
    .replaceAll('%20', '-')
    .toLowerCase()

export function banksMatching<Bank extends {name: string}>(banks: Bank[], search: string) {
  return banks.filter(bank => bank.name.toLowerCase().includes(search.toLowerCase()))
}

/**
 * Why the store can't be registered: the server's messages about its name, URL and payout account.
 */
export function checksMessage(checks: Answer[]) {
  if (!checks.some(check => check?.message)) return GENERAL_FAILURE
  return checks.map(check => (check ? (check.message ?? '') : GENERAL_FAILURE)).join('\n')
}
