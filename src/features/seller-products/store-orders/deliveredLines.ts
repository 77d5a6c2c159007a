import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/**
 * The order lines whose codes the server has accepted, and which are not marked as sent yet. They are
 * stored, so that no codes go out a second time after a restart either; the codes themselves never are.
 */
export const aDeliveredLines = memberCell<string[]>('deliveredLines', [])

function keep(lineIds: string[]) {
  writeCell(aDeliveredLines, lineIds)
  asyncStorage.setObject('DELIVERED_LINES', lineIds)
}

export const rememberDelivery = (lineId: string) => keep([...readCell(aDeliveredLines), lineId])

/** Once a line has moved on, its status says it all. */
export function forgetDeliveries(lineIds: string[]) {
  const known = readCell(aDeliveredLines)
  const left = known.filter(id => !lineIds.includes(id))
  if (left.length < known.length) keep(left)
}
