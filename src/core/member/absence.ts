import {readLocal} from '@/platform/keyValueStore/localValues'

import {holdAnswers} from '../api/clients'
import {putServerCacheAway} from '../query/queryClient'
import {setMemberAside} from '../state/cells'
import {asyncStorage, type StorageKey} from '../storage/asyncStorage'
import type {Customer} from './types'

// The server can refuse a session in the middle of a word. Nobody sees anything of the member then,
// but it is all kept until somebody signs in: the same member goes on where they were.

/** Each session brings its own of these. */
const SESSION_KEYS: StorageKey[] = ['INTRODUCTION', 'TOKEN', 'CUSTOMER', 'FCM_TOKEN']

const MEMBER_KEYS = Object.values(asyncStorage.name).filter(key => !SESSION_KEYS.includes(key))

/** What no other member may find. The language is also a guest's. */
export const BELONGINGS = MEMBER_KEYS.filter(key => key !== 'LANGUAGE')

type Absence = {
  memberCode?: string
  cells: ReturnType<typeof setMemberAside>
  stored: ReturnType<typeof asyncStorage.gets>
  /** For a storage that another tab has emptied, whose session ended first. */
  known: ReturnType<typeof asyncStorage.knownPairs>
  emptying: ReturnType<typeof setTimeout>
  showAnswers?: () => void
  /** Each lets the held answers of one session go. */
  releases: (() => void)[]
}

/** The member's screens must sleep by then, or they would be drawn with empty cells. */
const PUT_AWAY_AFTER_MS = 100

let absence: Absence | undefined

export function beginAbsence(token: string, memberCode = '') {
  // Refused again while they sign in, the member has still to learn what became of earlier writes.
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
 * All tabs of a browser share one storage: in another one, somebody may have signed in since. What is
 * stored is theirs then, and this tab leaves it alone. A phone has no tabs, and nothing in this place.
 */
export function isOtherSessionStored(token: string) {
  const stored = readLocal('TOKEN')
  return Boolean(stored) && stored !== token
}

/** Is it this member whose session was refused? */
export const isAway = ({member_code}: Pick<Customer, 'member_code'>) =>
  Boolean(member_code) && member_code === absence?.memberCode

/** Gives the member everything back. */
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

/** What the member had sent gets its answer, which counts only if they are back. */
export function endAbsence() {
  clearTimeout(absence?.emptying)
  absence?.releases.forEach(release => release())
  absence = undefined
}
