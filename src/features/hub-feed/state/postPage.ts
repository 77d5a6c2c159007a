import {memberCell, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {openHubRoute} from '@/shared/hub/hubRoutes'

/** Whether the comment field on this post's page should take the focus. */
export const afCommentTimelineFocus = memberCellFamily<string, boolean>(
  'commentTimelineFocus',
  false,
)

/** The index of the photo that was tapped in a feed. The post's page opens with that photo. */
export const aIndicatorTimelineImage = memberCell('indicatorTimelineImage', 0)

export function openPost(timelineId: string, {toComment = false, photoIndex = 0} = {}) {
  writeCell(aIndicatorTimelineImage, photoIndex)
  writeCell(afCommentTimelineFocus(timelineId), toComment)
  openHubRoute('Comment', {timelineId})
}
