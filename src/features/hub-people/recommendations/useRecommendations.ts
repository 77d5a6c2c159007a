/*
 * Supplies the recommendations as a paged list and passes on what the answers say about who
 * follows whom. The list loads again on each return to the screen, while `refresh` reloads the
 * viewer's profile too.
 */
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {sMemberId} from '@/core/member/cells'
import {usePagedList, type PagedListSource} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {DoGetMemberProfile} from '@/shared/hub/memberProfileState'
import {expectRelations} from '@/shared/hub/relations'

import {getFollowRecommendation, type FollowRecommendation} from './recommendationApi'

/**
 * The viewer's id is part of the key, so that two accounts don't share one list.
 */
const fetchFollowRecommendationList = (
  memberid: string,
): PagedListSource<FollowRecommendation> => ({
  key: [`fetchFollowRecommendation-${memberid}`],
  async fetchPage(page) {
    // Called before the request goes out, not when its answer is there. Keep this order.
    const learn = expectRelations()
    const answer = await getFollowRecommendation({page, memberid})
    for (const {member_id, status} of answer?.data ?? []) {
      // A row without a status teaches nothing: unknown must not be stored as "not followed".
      if (status) learn(member_id, {isFollowed: status === 'Following'})
    }
    return answer
  },
})

/** Members whom the viewer might follow. */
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
