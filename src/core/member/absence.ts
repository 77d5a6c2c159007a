import {readLocal} from '@/platform/keyValueStore/localValues'

import {holdAnswers} from '../api/clients'
import {putServerCacheAway} from '../query/queryClient'
import {setMemberAside} from '../state/cells'
import {asyncStorage, type StorageKey} from '../storage/asyncStorage'
import type {Customer} from './types'

// After the server has ended a session, its member is "absent". Their data is hidden until they
// sign in again, and deleted if somebody else does.

/**
 * These keys are written anew at every sign-in, so they need not be kept for the member's return.
 */
const SESSION_KEYS: StorageKey[] = ['INTRODUCTION', 'TOKEN', 'CUSTOMER', 'FCM_TOKEN']

const MEMBER_KEYS = Object.values(asyncStorage.name).filter(key => !SESSION_KEYS.includes(key))

/**
 * These values are deleted before another member uses the app. The language isn't, since guests
 * choose it too.
 */
export const BELONGING_KEYS = MEMBER_KEYS.filter(key => key !== 'LANGUAGE')

type Absence = {
  memberCode?: string
  cells: ReturnType<typeof setMemberAside>
  stored: ReturnType<typeof asyncStorage.gets>
  /**
   * Copies of the member's saved values, in case another browser tab empties the shared storage.
   */
  known: ReturnType<typeof asyncStorage.knownPairs>
  emptying: ReturnType<typeof setTimeout>
  showAnswers?: () => void
  releases: (() => void)[]
}

/**
 * When the server has ended a session, the app first hides the member's screens. It clears their
 * data this much later.
 */
const PUT_AWAY_AFTER_MS = 100

let absence: Absence | undefined

export function beginAbsence(token: string, memberCode = '') {
  // Without this, the answer to a payment could arrive while the member is still away.
  const releases = isAway({member_code: memberCode}) ? (absence?.releases.splice(0) ?? []) : []
  endAbsence()
  const cells = setMemberAside()
  const known = asyncStorage.knownPairs(MEMBER_KEYS)
  const stored = asyncStorage.gets(isOtherSessionStored(token) ? [] : MEMBER_KEYS)
  if (token) holdAnswers(token, new Promise(resolve => releases.push(resolve)))

  const emptying = setTimeout(() => {
    cells.empty()
    if (absence) absence.showAnswers = putServerCacheAway()
  }, PUT_AWAY_AFTER_MS)
  absence = {memberCode, cells, stored, known, emptying, releases}
}

/**
 * Whether another browser tab's session owns the shared storage, so that this tab must not change
 * it.
 */
export function isOtherSessionStored(token: string) {
  const stored = readLocal('TOKEN')
  return Boolean(stored) && stored !== token
}

/** Whether this is the member whose session was refused. */
export const isAway = ({member_code}: Pick<Customer, 'member_code'>) =>
  Boolean(member_code) && member_code === absence?.memberCode

/** Restores the data of a member who has signed in again. */
export function returnFromAbsence() {
  if (!absence) return
  clearTimeout(absence.emptying)
  absence.cells.giveBack()
  absence.showAnswers?.()
  asyncStorage.sets(absence.known)
  absence.stored.then(storeAgain, () => {})
}

const storeAgain = (stored: [StorageKey, string | null][]) =>
  asyncStorage.sets(stored.flatMap(([key, text]) => (text === null ? [] : [[key, text]])))

export function endAbsence() {
  clearTimeout(absence?.emptying)
  absence?.releases.forEach(release => release())
  absence = undefined
}
