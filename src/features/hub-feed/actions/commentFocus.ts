import {writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {openHubRoute} from '@/shared/hub/hubRoutes'

/** The comment field on this post's page should have the focus. */
export const afCommentTimelineFocus = memberCellFamily<string, boolean>(
  'commentTimelineFocus',
  false,
)

export function openPost(timelineId: string, {toComment = false} = {}) {
  writeCell(afCommentTimelineFocus(timelineId), toComment)
  openHubRoute('Comment', {timelineId})
}
