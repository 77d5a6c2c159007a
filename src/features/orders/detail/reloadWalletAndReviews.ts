import {agreed} from '@/core/api/envelope'
import {getListReview} from '@/core/member/api'
import {aDashboardData, aListReview, sToken} from '@/core/member/cells'
import {dashboardTask} from '@/core/member/tasks'
import type {Task} from '@/core/tasks/runTask'

/**
 * Call it after a refund, a confirmed receipt or a review: they change the wallet and the list of
 * items to review. The screens that show these may be open below the order's page, and don't load
 * again when the member returns to them.
 */
export const reloadWalletAndReviews: Task = cells => async () => {
  const {set, snapshot} = cells
  if (snapshot(aDashboardData)) void dashboardTask(cells)()
  if (!snapshot(aListReview)) return

  // This doesn't run `getListReviewTask`, which shows a snackbar when the request fails. The buyer
  // would think that the refund or the review had failed.
  const reviews = await getListReview({token: snapshot(sToken)})
  if (agreed(reviews) && reviews.data) set(aListReview, reviews.data)
}
