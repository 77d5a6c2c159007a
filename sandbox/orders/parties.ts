import {isRealPerson, memberWithId} from '../account/state.ts'
import {rowOf} from '../catalogue/model.ts'
import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'
import {findItem, type Sale, type Side} from './model.ts'

export const otherThan = (side: Side): Side => (side === 'member' ? 'store' : 'member')

export const storeOfSale = (state: State, {item}: Sale) =>
  rowOf(state.catalogue.stores, item.storeId)

/** The member on one side of a sale, with the name and picture that the other side sees. */
export function partyOf(state: State, sale: Sale, side: Side) {
  if (side === 'member') {
    const member = memberWithId(state, sale.order.buyerId)
    return {member, name: member.name, photo: member.photo}
  }
  const {ownerId, name, logo} = storeOfSale(state, sale)
  return {member: memberWithId(state, ownerId), name, photo: logo}
}

export function sideOf(state: State, sale: Sale, memberId: string): Side | undefined {
  if (sale.order.buyerId === memberId) return 'member'
  return storeOfSale(state, sale).ownerId === memberId ? 'store' : undefined
}

/**
 * The sale of this item. Refused as "not found" unless the member is its buyer (`side` is "member")
 * or owns its store (`side` is "store").
 */
export function requireSale(state: State, itemId: string, memberId: string, side: Side) {
  const sale = findItem(state, itemId)
  return sale && sideOf(state, sale, memberId) === side ? sale : refuse('Pesanan tidak ditemukan')
}

/**
 * Whether the sandbox acts for the store of a sale. It never does for the demo seller's store, or
 * once the owner has signed in.
 */
export const isStorePlayed = (state: State, sale: Sale) =>
  !isRealPerson(memberWithId(state, storeOfSale(state, sale).ownerId))
