/*
 * Shows recommended members in a paged list, with an invitation above it, a shimmer while it loads
 * and a picture when there is nobody to recommend. The rows and the refreshing both come from
 * `useRecommendations`.
 */
import {Empty} from '@/ui/feedback/Empty'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {PeopleShimmer} from '../PersonRow'
import {FollowRecommendationRow} from './FollowRecommendationRow'
import {useRecommendations} from './useRecommendations'

export function AllFollowRecommendation() {
  // The list gets `refresh` and not `list.reload`, so that a manual refresh also loads the
  // viewer's own profile again.
  const {list, refresh} = useRecommendations()

  return (
    <Screen edges={['bottom']}>
      <ListView
        list={list}
        header={
          <Text
            type="fs16fw500White"
            paddingHorizontal={spacings.space16}
            paddingVertical={spacings.space8}
          >
            Mulai berteman, berkenalan, dan saling berinteraksi dalam Rovado Zuv
          </Text>
        }
        renderItem={item => <FollowRecommendationRow item={item} />}
        loading={<PeopleShimmer />}
        empty={<Empty picture="pobmonOops" title="Ups, belum ada rekomendasi" />}
        onRefresh={refresh}
      />
    </Screen>
  )
}
