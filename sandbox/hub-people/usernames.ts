/*
 * Decides whether a member may take a username, records the change and suggests a free name.
 * `checkUsername` writes nothing and `changeUsername` checks nothing, so the check has to come
 * first. The two are tied together by the time of the last change, which is kept in the member's
 * hub profile.
 */
import type {Member} from '../account/member.ts'
import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'

const FOURTEEN_DAYS_MS = 14 * 24 * 60 * 60_000

/**
 * Ignores case, so "Budi" and "budi" count as the same name. Skipping the member lets them change
 * just the case of their own.
 */
const isTaken = (state: State, member: Member, username: string) =>
  state.account.members.some(
    other => other !== member && other.username.toLowerCase() === username.toLowerCase(),
  )

/** Refuses a username that the member can't have now. Their present one is always accepted. */
export function checkUsername(state: State, member: Member, username: string) {
  if (username === member.username) return
  if (username.length < 3) refuse('Username minimal 3 karakter')
  if (username.length > 30) refuse('Username maksimal 30 karakter')
  if (/^[._]/.test(username)) refuse('Username tidak boleh diawali titik (.) dan garis bawah (_)')
  if (!/^[\w.]+$/.test(username)) refuse('Username hanya boleh berisi huruf, angka, . dan _')
  if (isTaken(state, member, username)) refuse('Username sudah digunakan user lain')

  // Before the first change no time is stored. The default makes the difference `Infinity`, so the
  // wait can't apply.
  const {usernameChangedAt = -Infinity} = state.hubPeople.of(member.id)
  if (Date.now() - usernameChangedAt < FOURTEEN_DAYS_MS) {
    refuse('Username hanya bisa diganti sekali dalam 14 hari')
  }
}

export function changeUsername(state: State, member: Member, username: string) {
  // Saving the same name again must not restart the 14 days.
  if (username === member.username) return
  member.username = username
  state.hubPeople.of(member.id).usernameChangedAt = Date.now()
}

export function suggestUsername(state: State, member: Member) {
  // Takes the first run of at least three plain letters: "Al Budiman" with id 7 gives "budiman7",
  // or "budiman8" if that is taken. A name without such a run gives "gamer".
  const [firstName = ''] = member.name.toLowerCase().match(/[a-z]{3,20}/) ?? ['gamer']
  let number = Number(member.id)
  while (isTaken(state, member, firstName + number)) number += 1
  return firstName + number
}
