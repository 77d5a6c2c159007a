import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {TransactionStatus} from '@/shared/order/records'

import {updateGTMStats, type detailTransaction} from './transactionDetailApi'

/**
 * The orders whose payment was reported to analytics. Without this, an order that reloads before
 * the server has marked it (`gtm`) would be reported twice.
 */
const aReportedOrderIds = memberCell<string[]>('reportedOrderIds', [])

const awaitsReport = (order: detailTransaction) =>
  Number(order.status_code) >= Number(TransactionStatus.processing) &&
  order.gtm === 0 &&
  !readCell(aReportedOrderIds).includes(order.id_pesanan)

/** Reports an order's payment to analytics, the first time that the order loads as paid. */
export async function trackPayment(order: detailTransaction) {
  if (!awaitsReport(order)) return
  writeCell(aReportedOrderIds, ids => [...ids, order.id_pesanan])

  await updateGTMStats(order.id_pesanan)
  // `logEvent` removes the delivered codes, the notes and the account to pay to.
  await AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.paymentComplete, {
    ...order,
    value: order.total,
    first_transaction: order.first_transaction === 1 ? 'yes' : 'no',
    voucher_code: order.voucher_name,
  })
}
