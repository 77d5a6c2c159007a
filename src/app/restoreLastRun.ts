import {setLocale} from '@/core/i18n/translator'
import {aCustomer, aLanguage, aUserFcmToken} from '@/core/member/cells'
import {activateSession} from '@/core/member/session'
import type {Customer} from '@/core/member/types'
import {writeCell} from '@/core/state/cells'
import {asyncStorage, type StorageKey} from '@/core/storage/asyncStorage'
import {aDeliveredLines} from '@/features/seller-products/orders/deliveredLines'
import {aWelcomeHubPlaceholder} from '@/shared/hub/welcome'
import {aSearchHistory, aSearchHistoryTimelineUser} from '@/shared/search/searchCells'

const KEYS = [
  'LANGUAGE',
  'TOKEN',
  'CUSTOMER',
  'SEARCH_HISTORY',
  'SEARCH_HISTORY_TIMELINE',
  'FCM_TOKEN',
  'WELCOME_HUB',
  'DELIVERED_LINES',
] as const satisfies StorageKey[]

type Stored = Partial<Record<(typeof KEYS)[number], string | null>>

/** Brings back what the last run left in storage. A value that can't be read counts as absent. */
export async function restoreLastRun() {
  const stored: Stored = Object.fromEntries(await asyncStorage.gets([...KEYS]).catch(() => []))

  writeCell(aSearchHistory, parseList(stored.SEARCH_HISTORY))
  writeCell(aSearchHistoryTimelineUser, parseList(stored.SEARCH_HISTORY_TIMELINE))
  restoreLanguage(stored.LANGUAGE)
  if (stored.TOKEN) restoreMember(stored.TOKEN, stored)
  if (stored.FCM_TOKEN) writeCell(aUserFcmToken, stored.FCM_TOKEN)
}

function restoreLanguage(storedLanguage?: string | null) {
  const language = storedLanguage === 'EN' ? 'EN' : 'ID'
  writeCell(aLanguage, language)
  setLocale(language)
  if (!storedLanguage) asyncStorage.set('LANGUAGE', language)
}

function restoreMember(token: string, stored: Stored) {
  const customer = parse<Customer>(stored.CUSTOMER)
  activateSession(token)
  writeCell(aCustomer, customer)
  writeCell(aWelcomeHubPlaceholder, stored.WELCOME_HUB === 'true')
  writeCell(aDeliveredLines, parseList(stored.DELIVERED_LINES))
}

function parse<T>(json?: string | null): T | null {
  try {
    return json ? JSON.parse(json) : null
  } catch {
    return null
  }
}

function parseList<Item>(json?: string | null) {
  const list = parse<Item[]>(json)
  return Array.isArray(list) ? list : []
}
