import {agreed} from '@/core/api/envelope'
import {getListReview} from '@/core/member/api'
import {aDashboardData, aListReview, sToken} from '@/core/member/cells'
import {dashboardTask} from '@/core/member/tasks'
import type {Task} from '@/core/tasks/runTask'

/**
 * A refund, a receipt and a review change the wallet and the items that wait for a review. The
 * screens that show them may lie below the order's page, and do not load again on a return.
 */
export const reloadWalletAndReviews: Task = cells => async () => {
  const {set, snapshot} = cells
  if (snapshot(aDashboardData)) void dashboardTask(cells)()
  if (!snapshot(aListReview)) return

  // Not `getListReviewTask`, whose snackbar would read as a failure of the action.
  const reviews = await getListReview({token: snapshot(sToken)})
  if (agreed(reviews) && reviews.data) set(aListReview, reviews.data)
}
