/*
 * The follower and following lists, each joining a paged source to the shared layout and its own
 * kind of row. The follower list also owns the removal: a row picks the follower, the dialog
 * confirms it, and the list is then refilled. Follower rows on the viewer's own list are filtered
 * by the current relations, while another member's list shows everything loaded.
 */
import {useState} from 'react'

import {RecommendationBanner} from '@/shared/hub/RecommendationBanner'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {FollowList} from './FollowList'
import type {FollowListItem} from './followListApi'
import {fetchFollowerList, fetchFollowingList, useRemainingFollowers} from './followListState'
import {RemoveFollowerDialog} from './RemoveFollowerDialog'
import {FollowerRow, FollowingRow} from './rows'
import {useFollowList} from './useFollowList'

type Props = {memberId?: string; isDashboard?: boolean}

/** On their own list, members can remove followers. */
export function FollowerList({memberId, isDashboard}: Props) {
  const state = useFollowList(fetchFollowerList, memberId)
  const remaining = useRemainingFollowers(state.list.rows)
  // Also decides whether the dialog is shown: undefined means closed.
  const [toRemove, setToRemove] = useState<FollowListItem>()

  function refill() {
    // `remaining` dates from the render of the press and may still contain the removed follower,
    // so testing for an empty array would miss the last removal. With only follower 7 left and 7
    // removed, every row matches and the list starts over. With 7 and 8, the removal is only
    // noted.
    if (remaining.every(row => row.follower_id === toRemove?.follower_id)) state.startOver()
    else state.noteRemoval()
  }

  return (
    <>
      <FollowList
        name="Follower"
        state={state}
        rows={state.isOwn ? remaining : undefined}
        renderItem={item => (
          <FollowerRow item={item} onRemove={state.isOwn ? setToRemove : undefined} />
        )}
        isDashboard={isDashboard}
      />
      {toRemove && (
        <RemoveFollowerDialog
          follower={toRemove}
          onRemoved={refill}
          onClose={() => setToRemove(undefined)}
        />
      )}
    </>
  )
}

export function FollowingList({memberId, isDashboard, hidesBanner}: Props & {hidesBanner?: true}) {
  const state = useFollowList(fetchFollowingList, memberId)
  // The banner is left out during a search and on an empty list, where the empty view offers
  // recommendations itself.
  const hasBanner = !hidesBanner && state.isOwn && !state.search && state.list.rows.length > 0

  return (
    <FollowList
      name="Following"
      state={state}
      renderItem={renderFollowing}
      header={hasBanner ? <Banner /> : null}
      isDashboard={isDashboard}
    />
  )
}

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderFollowing = (item: FollowListItem) => <FollowingRow item={item} />

const Banner = () => (
  <View paddingHorizontal={spacings.space16} paddingVertical={spacings.space8}>
    <RecommendationBanner />
  </View>
)
