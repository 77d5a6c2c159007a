import {agreed} from '@/core/api/envelope'
import {getListReview} from '@/core/member/api'
import {aDashboardData, aListReview, sToken} from '@/core/member/cells'
import {dashboardTask} from '@/core/member/tasks'
import type {Task} from '@/core/tasks/runTask'

/**
 * Call it after an item was refunded, received or reviewed: screens under the order's page may show
 * the old balance or reviews.
 */
export const reloadWalletAndReviews: Task = cells => async () => {
  const {set, snapshot} = cells
  if (snapshot(aDashboardData)) void dashboardTask(cells)()
  if (!snapshot(aListReview)) return

  // Not `getListReviewTask`: it would show a snackbar if this load fails, as if the refund or the
  // review had failed.
  const reviews = await getListReview({token: snapshot(sToken)})
  if (agreed(reviews) && reviews.data) set(aListReview, reviews.data)
}
