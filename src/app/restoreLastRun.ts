/*
 * Reads the saved values in one go and writes them into the cells. Searches and language are
 * restored for guests too, while the member's values are used only if a token was stored. Each
 * value is parsed on its own, so a damaged one falls back to an empty list, null or undefined and
 * the others survive.
 */
import {id, list, type Shape} from '@/core/api/shape'
import {setLocale} from '@/core/i18n/translator'
import {aCustomer, aLanguage} from '@/core/member/cells'
import {activateSession} from '@/core/member/session'
import {customerShape} from '@/core/member/types'
import {writeCell} from '@/core/state/cells'
import {asyncStorage, type StorageKey} from '@/core/storage/asyncStorage'
import {aDeliveredLines} from '@/features/seller-products/store-orders/deliveredLines'
import {memberShape} from '@/shared/hub/search/memberSearchApi'
import {aWelcomeHubPlaceholder} from '@/shared/hub/welcome'
import {aSearchHistory, aSearchHistoryTimelineUser} from '@/shared/search/searchCells'

const KEYS = [
  'LANGUAGE',
  'TOKEN',
  'CUSTOMER',
  'SEARCH_HISTORY',
  'SEARCH_HISTORY_TIMELINE',
  'WELCOME_HUB',
  'DELIVERED_LINES',
] as const satisfies StorageKey[]

type Stored = Partial<Record<(typeof KEYS)[number], string | null>>

/** Restores what the app saved in its last run, such as the session and the language. */
export async function restoreLastRun() {
  // A failed read counts as an empty store: the app then starts as a guest with empty histories.
  const stored: Stored = Object.fromEntries(await asyncStorage.gets([...KEYS]).catch(() => []))

  writeCell(aSearchHistory, parseList(id, stored.SEARCH_HISTORY))
  writeCell(aSearchHistoryTimelineUser, parseList(memberShape, stored.SEARCH_HISTORY_TIMELINE))
  restoreLanguage(stored.LANGUAGE)
  if (stored.TOKEN) restoreMember(stored.TOKEN, stored)
}

function restoreLanguage(storedLanguage?: string | null) {
  // Anything but exactly "EN", including a missing value, becomes "ID".
  const language = storedLanguage === 'EN' ? 'EN' : 'ID'
  writeCell(aLanguage, language)
  setLocale(language)
  // Stores the default at a first start, so that the next run finds a language.
  if (!storedLanguage) asyncStorage.set('LANGUAGE', language)
}

/**
 * The token alone makes the session. A customer record that can't be read leaves null in its cell,
 * and the member stays signed in.
 */
function restoreMember(token: string, stored: Stored) {
  activateSession(token)
  writeCell(aCustomer, parse(customerShape, stored.CUSTOMER) ?? null)
  writeCell(aWelcomeHubPlaceholder, stored.WELCOME_HUB === 'true')
  writeCell(aDeliveredLines, parseList(id, stored.DELIVERED_LINES))
}

/** Undefined if the value has the wrong shape, for example from an older version of the app. */
function parse<Value>(shape: Shape<Value>, json?: string | null) {
  // Catches both broken JSON and a shape that refuses the value. A missing or empty string is
  // never parsed.
  try {
    return json ? shape.read(JSON.parse(json)) : undefined
  } catch {
    return undefined
  }
}

/** Leaves out items that don't fit their shape. */
const parseList = <Row>(row: Shape<Row>, json?: string | null) => parse(list(row), json) ?? []
