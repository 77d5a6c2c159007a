import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'

import {getComplaintList, type ComplaintRecord} from './api'

/** The buyer's own complaints. No request is sent until the member's id is known. */
export const fetchComplaintList = (memberId: string): PagedListSource<ComplaintRecord> => ({
  key: ['fetchComplaintList', sToken, memberId],
  enabled: memberId !== '',
  fetchPage: page => getComplaintList({page, memberId}),
})
