import {firestoreServices} from '../firestoreServices'
import {dateNow} from '../format/dates'
import {cell, readCell, watchCell, writeCell} from '../state/cells'
import {delay} from '../timing'
import {sMemberCode} from './cells'

/** The shortest time between two saved online statuses, since members often switch between apps. */
const REST_MS = 10_000

/** The online status that this phone last saved on the server. */
type Mark = {memberCode: string; online: boolean; hasRested: Promise<true>}
const aLastMark = cell<Mark | null>('lastOnlineMark', null)

/**
 * Counts the calls of `markOnline` and `markOffline`, so that a waiting call notices a newer one.
 */
let calls = 0

const lastMarkOf = (memberCode: string) => {
  const mark = readCell(aLastMark)
  return mark?.memberCode === memberCode ? mark : undefined
}

const addressOf = (memberCode: string) => ({
  collection: firestoreServices.collection.ONLINE_STATUS,
  doc: memberCode,
})

/** Saves the status in the member's document, if there is one. */
function write(memberCode: string, online: boolean) {
  const param = online ? {online} : {online, last_online: dateNow().toISOString()}
  writeCell(aLastMark, {memberCode, online, hasRested: delay(REST_MS)})
  firestoreServices.updateSnapshot({...addressOf(memberCode), param})
}

async function isStoredOffline(memberCode: string) {
  const status = await firestoreServices.oneTimeRead(addressOf(memberCode)).catch(() => null)
  return status !== null && status.online !== true
}

export async function markOnline(memberCode?: string) {
  const call = ++calls
  if (!memberCode) return
  const last = lastMarkOf(memberCode)
  if (last?.online) return
  const isDue = await (last ? last.hasRested : isStoredOffline(memberCode))
  if (isDue && call === calls) write(memberCode, true)
}

/**
 * Writes at once, unlike `markOnline`, since a phone stops the timers of an app in the background.
 */
export function markOffline(memberCode?: string) {
  calls += 1
  if (memberCode && lastMarkOf(memberCode)?.online !== false) write(memberCode, false)
}

/**
 * Marks members online when they sign in and offline when their session ends, until the returned
 * function is called.
 */
export function followSessions() {
  let present = readCell(sMemberCode)
  return watchCell(sMemberCode, () => {
    markOffline(present)
    present = readCell(sMemberCode)
    void markOnline(present)
  })
}
