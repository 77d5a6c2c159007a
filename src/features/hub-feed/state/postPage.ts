import {memberCell, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {openHubRoute} from '@/shared/hub/hubRoutes'

/** The comment field on this post's page should have the focus. */
export const afCommentTimelineFocus = memberCellFamily<string, boolean>(
  'commentTimelineFocus',
  false,
)

/** The photo on which the next carousel opens. */
export const aIndicatorTimelineImage = memberCell('indicatorTimelineImage', 0)

export function openPost(timelineId: string, {toComment = false, photoIndex = 0} = {}) {
  writeCell(aIndicatorTimelineImage, photoIndex)
  writeCell(afCommentTimelineFocus(timelineId), toComment)
  openHubRoute('Comment', {timelineId})
}
