import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/** Ids of order lines whose codes were delivered, but which are not marked as sent yet. */
export const aDeliveredLines = memberCell<string[]>('deliveredLines', [])

function keep(lineIds: string[]) {
  writeCell(aDeliveredLines, lineIds)
  // Kept on the phone, so that no voucher code is sent twice after a restart.
  asyncStorage.setObject('DELIVERED_LINES', lineIds)
}

export const rememberDelivery = (lineId: string) => keep([...readCell(aDeliveredLines), lineId])

/**
 * Call it for order lines that are no longer "processing". They get no more codes, so their
 * delivery needn't be remembered.
 */
export function forgetDeliveries(lineIds: string[]) {
  const known = readCell(aDeliveredLines)
  const left = known.filter(id => !lineIds.includes(id))
  if (left.length < known.length) keep(left)
}
