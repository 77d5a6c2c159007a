import {useEffect, useImperativeHandle, useRef, type Ref} from 'react'
import type {FlashListRef} from '@shopify/flash-list'
import type {ScrollViewProps} from 'react-native'

import {sMemberId} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {DoGetMemberProfile} from '@/shared/hub/memberProfileState'
import {aWelcomeHubPlaceholder} from '@/shared/hub/welcome'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {TimelinePostCard} from '../post/TimelinePostCard'
import {TimelinePostPlaceholder} from '../post/TimelinePostPlaceholder'
import {fetchReactionKinds} from '../state/timelineState'
import type {SentPost} from '../state/types'
import {CreatePostPrompt} from './CreatePostPrompt'
import {ProfileTimelineHeader} from './ProfileTimelineHeader'
import {useFeed} from './useFeed'
import {WelcomeHubPlaceholder} from './WelcomeHubPlaceholder'

export type TimelineHandle = {startOver: () => void}

type Props = {
  /** The member whose posts are listed. Without it, the posts of all members. */
  profileId?: string
  /** Shows the member's cover, counters and name above the posts. */
  hasProfileHeader?: boolean
  onScroll?: ScrollViewProps['onScroll']
  ref?: Ref<TimelineHandle>
}

/** A scrolling feed of posts, which fills its parent. */
export function Timeline({profileId = '', hasProfileHeader = false, onScroll, ref}: Props) {
  const feed = useFeed(profileId)
  const {execute: loadMember, loading, taskId} = DoGetMemberProfile()
  const list = useRef<FlashListRef<SentPost>>(null)
  const isViewers = useCellValue(sMemberId) === profileId || profileId === ''
  const isWelcome = useCellValue(aWelcomeHubPlaceholder) && (isViewers || !hasProfileHeader)

  // Preloads the kinds of reaction.
  useFetched(hasProfileHeader ? undefined : fetchReactionKinds())
  useEffect(() => {
    if (hasProfileHeader) void loadMember(profileId)
  }, [loadMember, hasProfileHeader, profileId])

  function refresh() {
    if (hasProfileHeader) void loadMember(profileId)
    void feed.reload()
  }

  useImperativeHandle(ref, () => ({
    startOver() {
      list.current?.scrollToOffset({offset: 0, animated: true})
      refresh()
    },
  }))

  return (
    <ListView
      ref={list}
      testID="timelineTI"
      list={feed}
      renderItem={renderPost}
      keyExtractor={idOf}
      getItemType={layoutOf}
      header={
        hasProfileHeader ? (
          <ProfileTimelineHeader
            memberId={profileId}
            isLoading={loading || taskId === 0}
            // If the posts failed to load as well as this header, the list below already has a
            // retry button.
            failure={feed.status === 'failed' ? null : <LoadFailure onRetry={refresh} />}
          />
        ) : (
          <CreatePostPrompt isUser={isViewers} />
        )
      }
      loading={<FeedPlaceholder />}
      loadingMore={<TimelinePostPlaceholder />}
      empty={isWelcome ? <WelcomeHubPlaceholder /> : <NoPosts />}
      failed={<LoadFailure onRetry={refresh} />}
      onRefresh={refresh}
      onScroll={onScroll}
    />
  )
}

const renderPost = ({id}: SentPost) => <TimelinePostCard id={id} />
const idOf = ({id}: SentPost) => id

/** The list reuses a row only for a post with the same kind and number of media. */
const layoutOf = ({media_list = []}: SentPost) => `${media_list[0]?.type}${media_list.length}`

const FeedPlaceholder = () => (
  <>
    <TimelinePostPlaceholder />
    <TimelinePostPlaceholder />
    <TimelinePostPlaceholder />
  </>
)

const NoPosts = () => (
  <Text center type="fs20fw700White" paddingVertical={spacings.space150}>
    Tidak ada posting
  </Text>
)
