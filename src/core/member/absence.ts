import {readLocal} from '@/platform/keyValueStore/localValues'

import {holdAnswers} from '../api/clients'
import {putServerCacheAway} from '../query/queryClient'
import {setMemberAside} from '../state/cells'
import {asyncStorage, type StorageKey} from '../storage/asyncStorage'
import type {Customer} from './types'

// The server can end a session at any moment, even while the member is typing. The member's absence
// lasts from then until the next sign-in. Meanwhile, their data is hidden but kept: the same member
// gets it back, and the sign-in of anybody else deletes it.

/**
 * These keys are written anew at every sign-in, so they need not be kept for the member's return.
 */
const SESSION_KEYS: StorageKey[] = ['INTRODUCTION', 'TOKEN', 'CUSTOMER', 'FCM_TOKEN']

const MEMBER_KEYS = Object.values(asyncStorage.name).filter(key => !SESSION_KEYS.includes(key))

/**
 * The saved values that are deleted before another member uses the app. The language stays, since a
 * guest can choose it too.
 */
export const BELONGING_KEYS = MEMBER_KEYS.filter(key => key !== 'LANGUAGE')

type Absence = {
  memberCode?: string
  cells: ReturnType<typeof setMemberAside>
  stored: ReturnType<typeof asyncStorage.gets>
  /**
   * Copies in memory of the member's saved values. They are needed if another browser tab has
   * emptied the storage, which all tabs share.
   */
  known: ReturnType<typeof asyncStorage.knownPairs>
  emptying: ReturnType<typeof setTimeout>
  showAnswers?: () => void
  /**
   * These functions deliver the answers that `holdAnswers` keeps back while the member is away: one
   * for each session that the server has ended.
   */
  releases: (() => void)[]
}

/**
 * The member's cells are emptied this long after the server has ended the session. The delay leaves
 * time to hide the member's screens, which would otherwise be drawn with empty cells.
 */
const PUT_AWAY_AFTER_MS = 100

let absence: Absence | undefined

export function beginAbsence(token: string, memberCode = '') {
  // `endAbsence` delivers the answers that were held back for the member. If the server has refused
  // the same member's new sign-in too, the answers are kept for the next sign-in, since tasks would
  // ignore them until then.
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
 * Whether another browser tab has begun its own session. The storage, which all tabs share, then
 * belongs to that session, and this tab must not change it.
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

/**
 * Delivers the answers that `beginAbsence` has held back. If the member has not signed in again,
 * the waiting tasks ignore these answers.
 */
export function endAbsence() {
  clearTimeout(absence?.emptying)
  absence?.releases.forEach(release => release())
  absence = undefined
}
