import {apiClient} from '@/core/api/clients'
import {
  STORE_APPLY_INSTANT,
  STORE_APPLY_KILAT,
  STORE_PERFORMANCE,
  STORE_PERFORMANCE_KILAT,
} from '@/core/api/endpoints'
import type {Answer} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {each, number, record, text, yesNo} from '@/core/api/shape'

export type ServiceLabel = 'instant' | 'kilat'

/** A store's request for a label, and the sales that the store has reached so far. */
export type LabelStanding = {
  /** "0" no request, "1" and "2" waiting, "3" granted, "4" rejected, "5" switched off. */
  status: string
  rejectReason: string
  transactions: number
  successPercent: number
  /** Decided by the server, whatever the two figures say. */
  isEligible: boolean
}

const LABELS = {
  instant: {read: STORE_PERFORMANCE, apply: STORE_APPLY_INSTANT, field: 'instant'},
  kilat: {read: STORE_PERFORMANCE_KILAT, apply: STORE_APPLY_KILAT, field: 'tenmin'},
} as const

const performanceShape = (field: 'instant' | 'tenmin') =>
  record({
    ...each(text, `${field}_status`, `${field}_reject_reason`),
    ...each(number, 'jumlah_transaksi', 'persentase_sukses'),
    iseligible: yesNo,
  })

export async function getLabelStanding(label: ServiceLabel): Promise<Answer<LabelStanding>> {
  const {read, field} = LABELS[label]
  const answer = await send(apiClient, {path: read, expects: performanceShape(field)})
  const sent = answer?.data
  const data = sent && {
    status: sent[`${field}_status`],
    rejectReason: sent[`${field}_reject_reason`],
    transactions: sent.jumlah_transaksi,
    successPercent: sent.persentase_sukses,
    isEligible: sent.iseligible,
  }
  return answer && {...answer, data}
}

export const postLabelRequest = (label: ServiceLabel) =>
  send(apiClient, {path: LABELS[label].apply, method: 'POST'})
