import type {ReportReasonItem} from './reportTimelineApi'
import type {PickedReport} from './reportTimelineState'

const FREE_TEXT_CATEGORY = '4'
const FREE_TEXT_REASON = 'Lainnya'

/**
 * The reason that is sent together with the member's own words. Undefined if the report asks for no
 * such words.
 */
export function freeTextReason({category, reasons}: PickedReport, chosen?: ReportReasonItem) {
  if (category.id === FREE_TEXT_CATEGORY) return reasons.at(-1)
  return chosen?.keterangan === FREE_TEXT_REASON ? chosen : undefined
}
