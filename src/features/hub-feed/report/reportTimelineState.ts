import {agreed, failureMessage, SHORT_FAILURE} from '@/core/api/envelope'
import type {FetchSource} from '@/core/query/useFetched'
import {memberCellFamily} from '@/core/state/families'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {changePost} from '../state/posts'
import {
  getListReport,
  getReportReason,
  postReport,
  type ReportCategoryItem,
  type ReportReasonItem,
  type ReportRequest,
} from './reportTimelineApi'

/**
 * The picked category with its reasons. They are one value, so that a category never shows the
 * reasons of another.
 */
export type PickedReport = {category: ReportCategoryItem; reasons: ReportReasonItem[]}

export const afPickedReportTimeline = memberCellFamily<string, PickedReport | null>(
  'pickedReport',
  null,
)

/** What the member is told after reporting a post. */
export const afPostedReportTimeline = memberCellFamily<
  string,
  {isFiled: boolean; text: string} | null
>('postedReport', null)

/**
 * The typed reason for reporting a post, kept until the report is accepted or the member drops it.
 */
export const afReportWords = memberCellFamily<string, string>('reportWords', '')

const THANKS = 'Terima kasih atas laporannya \nNuvexa akan menindaklanjuti laporan kamu'

export const fetchReportList = (): FetchSource<ReportCategoryItem[]> => ({
  key: ['reportList'],
  fetch: getListReport,
  failsOnRefusal: true,
})

/**
 * Loads the reasons of a report's category. Without any, the next step says that there are no
 * options.
 */
export const reportReasonTask: ExclusiveTask<[feedId: string, ReportCategoryItem]> =
  ({set, reset}) =>
  async (feedId, category) => {
    const answer = await getReportReason(category.id)
    reset(afPostedReportTimeline(feedId))
    set(afPickedReportTimeline(feedId), {category, reasons: answer?.data ?? []})
    return true
  }

export const addReportTask: ExclusiveTask<[ReportRequest]> =
  ({set, reset}) =>
  async request => {
    const answer = await postReport(request)
    const aOutcome = afPostedReportTimeline(request.feedId)
    if (!agreed(answer)) {
      set(aOutcome, {isFiled: false, text: failureMessage(answer, SHORT_FAILURE)})
      return false
    }

    set(aOutcome, {isFiled: true, text: THANKS})
    reset(afReportWords(request.feedId))
    const reportedId = answer.data?.nu_report_feed_id
    if (reportedId) changePost(set, reportedId, {reported: true, is_report: true})
    return true
  }

export const DoGetReportReasonTimeline = (feedId: string) =>
  useExclusiveTask(`reportReasons/${feedId}`, reportReasonTask, {leavesScreen: true})

export const DoAddReportTimeline = (feedId: string) =>
  useExclusiveTask(`report/${feedId}`, addReportTask)
