import type {Member} from '../account/member.ts'
import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'

/** Finds a member by an id from a request, and refuses the request if there is none. */
export const knownMember = (state: State, id: string) =>
  state.account.members.find(member => member.id === id) ?? refuse('Member tidak ditemukan')

export const containsSearch = (text: string, search: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase())

export const matchesSearch = (member: Member, search: string) =>
  containsSearch(member.name, search) || containsSearch(member.username, search)
