import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/**
 * Ids of the order lines whose codes the server has accepted, but which are not marked as sent yet.
 * They are saved on the phone, so that no code is sent again after a restart.
 */
export const aDeliveredLines = memberCell<string[]>('deliveredLines', [])

function keep(lineIds: string[]) {
  writeCell(aDeliveredLines, lineIds)
  asyncStorage.setObject('DELIVERED_LINES', lineIds)
}

export const rememberDelivery = (lineId: string) => keep([...readCell(aDeliveredLines), lineId])

/**
 * For order lines that are no longer "processing". The app sends no more codes for them, so it
 * needn't remember the delivery.
 */
export function forgetDeliveries(lineIds: string[]) {
  const known = readCell(aDeliveredLines)
  const left = known.filter(id => !lineIds.includes(id))
  if (left.length < known.length) keep(left)
}
