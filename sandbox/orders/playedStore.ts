import type {State} from '../state.ts'
import {deliverCodes, newCode} from './codeStock.ts'
import {moveItem} from './items.ts'
import {needsCodes, STATUS, type Sale} from './model.ts'
import {announce} from './notices.ts'
import {isStorePlayed} from './parties.ts'

/** Long enough to open the new order and see it being processed. */
const SENDING_TAKES_MS = 12_000

/**
 * Tells the store that an item has been paid for. If the sandbox acts for this store, it also sends
 * the item after a while.
 */
export function passToStore(state: State, sale: Sale) {
  state.otherSide.later(() => announce(state, sale, 'store'), 0)
  if (sale.item.isInstant) state.otherSide.later(() => announce(state, sale, 'member'))
  else if (isStorePlayed(state, sale)) {
    state.otherSide.later(() => send(state, sale), SENDING_TAKES_MS)
  }
}

function send(state: State, sale: Sale) {
  const {item} = sale
  if (item.status !== STATUS.processing) return
  if (needsCodes(state, item)) {
    deliverCodes(state, item, Array.from({length: item.qty}, newCode))
  }
  moveItem(item, STATUS.sent)
  announce(state, sale, 'member')
}
