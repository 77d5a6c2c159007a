import type {Member} from '../account/member.ts'
import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'

/** Finds a member by an id from a request, and refuses the request if there is none. */
export const knownMember = (state: State, id: string) =>
  state.account.members.find(member => member.id === id) ?? refuse('Member tidak ditemukan')

export const holds = (text: string, search: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase())

export const answersTo = (member: Member, search: string) =>
  holds(member.name, search) || holds(member.username, search)
