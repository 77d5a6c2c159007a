/*
 * Builds the three requests of the report flow: categories, the reasons of one category, and the
 * report itself. Each names the shape it expects, and the item types are derived from those
 * shapes, so the two can't drift apart.
 */
import {apiClient} from '@/core/api/clients'
import {REPORT, REPORT_LIST, REPORT_REASON} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {id, list, record, text, type Shaped} from '@/core/api/shape'

const categoryShape = record({id: text, keterangan: text})
export type ReportCategoryItem = Shaped<typeof categoryShape>

const reasonShape = record({id_content_report_detail: id, keterangan: text})
export type ReportReasonItem = Shaped<typeof reasonShape>

export type ReportRequest = {idReportDetail: string; feedId: string; reportOther?: string}

export const getListReport = () =>
  send(apiClient, {path: REPORT_LIST, expects: list(categoryShape)})

export const getReportReason = (idReport: string) =>
  send(apiClient, {path: REPORT_REASON, query: {id_report: idReport}, expects: list(reasonShape)})

/**
 * Spreading an undefined or empty `reportOther` adds no key, so a listed reason is sent with just
 * the two ids.
 */
export const postReport = ({idReportDetail, feedId, reportOther}: ReportRequest) =>
  send(apiClient, {
    path: REPORT,
    form: {
      id_report_detail: idReportDetail,
      report_feed_id: feedId,
      ...(reportOther && {report_other_reason: reportOther}),
    },
    expects: record({nu_report_feed_id: id}),
    onFailure: 'serverBody',
  })
