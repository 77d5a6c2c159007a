import type {Member} from '../account/member.ts'
import type {Store} from '../catalogue/model.ts'
import type {Call} from '../frame/area.ts'

/** The store that a member runs, if any. Stores live in the catalogue's table, and only there. */
export const storeOf = (c: Call, member: Member) =>
  Array.from(c.var.state.catalogue.stores.values()).find(store => store.ownerId === member.id)

export function ownerOf(c: Call, store: Store): Member {
  const owner = c.var.state.account.members.find(member => member.id === store.ownerId)
  if (!owner) throw new Error(`Nobody owns the store "${store.name}"`)
  return owner
}
