import type {Member} from '../account/member.ts'
import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'

/** For an id that came with a request. */
export const knownMember = (state: State, id: string) =>
  state.account.members.find(member => member.id === id) ?? refuse('Member tidak ditemukan')

export const holds = (text: string, search: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase())

export const answersTo = (member: Member, search: string) =>
  holds(member.name, search) || holds(member.username, search)
