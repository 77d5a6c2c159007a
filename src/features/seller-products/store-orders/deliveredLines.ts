import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/**
 * Ids of the order lines whose codes the server has accepted, but which are not marked as sent yet.
 * The ids are saved on the phone, so that the codes don't go out again after a restart. The codes
 * themselves are never saved.
 */
export const aDeliveredLines = memberCell<string[]>('deliveredLines', [])

function keep(lineIds: string[]) {
  writeCell(aDeliveredLines, lineIds)
  asyncStorage.setObject('DELIVERED_LINES', lineIds)
}

export const rememberDelivery = (lineId: string) => keep([...readCell(aDeliveredLines), lineId])

/**
 * Removes the ids of order lines that the server no longer lists as "processing". The seller can't
 * send codes for these lines again, so their ids are not needed any more.
 */
export function forgetDeliveries(lineIds: string[]) {
  const known = readCell(aDeliveredLines)
  const left = known.filter(id => !lineIds.includes(id))
  if (left.length < known.length) keep(left)
}
