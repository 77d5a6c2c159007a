/*
 * Describes the buyer's complaint list to the paging code, with the member's id in both key and
 * request, and disabled while that id is empty.
 */
import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'

import {getComplaintList, type ComplaintRecord} from './api'

/** The buyer's own complaints. */
export const fetchComplaintList = (memberId: string): PagedListSource<ComplaintRecord> => ({
  key: ['fetchComplaintList', sToken, memberId],
  enabled: memberId !== '',
  fetchPage: page => getComplaintList({page, memberId}),
})
