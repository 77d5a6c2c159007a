/*
 * Finds a member's store and a store's owner through `ownerId`. A member may have no store, which
 * gives undefined, but a store without an owner throws.
 */
import type {Member} from '../account/member.ts'
import type {Store} from '../catalogue/model.ts'
import type {State} from '../state.ts'

export const storeOf = (state: State, member: Member) =>
  Array.from(state.catalogue.stores.values()).find(store => store.ownerId === member.id)

export function ownerOf(state: State, store: Store): Member {
  const owner = state.account.members.find(member => member.id === store.ownerId)
  if (!owner) throw new Error(`Nobody owns the store "${store.name}"`)
  return owner
}
