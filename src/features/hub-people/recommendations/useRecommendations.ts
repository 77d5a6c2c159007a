import {useOnReturn} from '@/core/hooks/useOnReturn'
import {sMemberId} from '@/core/member/cells'
import {usePagedList, type PagedListSource} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {DoGetMemberProfile} from '@/shared/hub/memberProfileState'

import {getFollowRecommendation, type FollowRecommendation} from './recommendationApi'

const fetchFollowRecommendationList = (
  memberid: string,
): PagedListSource<FollowRecommendation> => ({
  key: [`fetchFollowRecommendation-${memberid}`],
  fetchPage: page => getFollowRecommendation({page, memberid}),
})

/** Whom the viewer might follow, asked for anew each time the screen comes to the front. */
export function useRecommendations() {
  const viewerId = useCellValue(sMemberId)
  const list = usePagedList(fetchFollowRecommendationList(viewerId))
  const loadViewer = DoGetMemberProfile()
  useOnReturn(list.reload)

  function refresh() {
    void list.reload()
    void loadViewer.execute(viewerId)
  }

  return {list, refresh}
}
