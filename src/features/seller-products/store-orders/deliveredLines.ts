import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/**
 * Ids of the order lines whose codes the server has accepted, but which are not marked as sent yet.
 * The ids are stored, so that the codes don't go out again after a restart. The codes themselves
 * are never stored.
 */
export const aDeliveredLines = memberCell<string[]>('deliveredLines', [])

function keep(lineIds: string[]) {
  writeCell(aDeliveredLines, lineIds)
  asyncStorage.setObject('DELIVERED_LINES', lineIds)
}

export const rememberDelivery = (lineId: string) => keep([...readCell(aDeliveredLines), lineId])

/**
 * Call it with the lines that no longer wait to be sent. Their codes can't go out again, so their
 * ids need not be kept.
 */
export function forgetDeliveries(lineIds: string[]) {
  const known = readCell(aDeliveredLines)
  const left = known.filter(id => !lineIds.includes(id))
  if (left.length < known.length) keep(left)
}
