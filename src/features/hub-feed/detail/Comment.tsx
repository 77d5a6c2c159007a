import {useEffect} from 'react'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {sMemberId} from '@/core/member/cells'
import type {ScreenProps} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'

import {TimelinePostPlaceholder} from '../post/TimelinePostPlaceholder'
import {afPostGoneAt, afPostingTimelineData} from '../state/posts'
import {DoGetTimelineDetail} from '../state/timelineState'
import {DeletedPostPlaceholder, PostNotFoundView} from './notices'
import {PostDetail} from './PostDetail'
import {isWithheldFrom} from './rules'

const ARRIVAL_WAIT_MS = 2000

/** The page of one post, with its comments. */
export function Comment({route}: ScreenProps<'Comment'>) {
  const postId = route.params?.timelineId ?? ''

  return (
    <Screen edges={['bottom']}>
      <PostOrNotice key={postId} postId={postId} isRequest={Boolean(route.params?.isRequest)} />
    </Screen>
  )
}

function PostOrNotice({postId, isRequest}: {postId: string; isRequest: boolean}) {
  const held = useCellValue(afPostingTimelineData(postId))
  const isGone = useCellValue(afPostGoneAt(postId)) > 0
  const viewerId = useCellValue(sMemberId)
  const isOnScreen = useIsOnScreen()
  const hasWaited = useHasElapsed(ARRIVAL_WAIT_MS)
  const {execute: load, data: outcome} = DoGetTimelineDetail()
  // A notification opens this page with `isRequest`. Its post may still be in memory although it
  // has been deleted.
  const post = isRequest && outcome === 'gone' ? undefined : held

  useEffect(() => {
    // A post that was opened from a feed is loaded already, but not after a browser's reload.
    if (postId && (isRequest || !readCell(afPostingTimelineData(postId)))) void load(postId)
  }, [load, postId, isRequest])

  if (isRequest && !hasWaited) return <Spinner />
  if (post && isWithheldFrom(viewerId, post)) return <DeletedPostPlaceholder />
  if (post) return <PostDetail post={post} />
  // When the member deletes the post, this page closes. `PostNotFoundView` should not appear while
  // the page slides away.
  if (!postId || isGone || outcome === 'gone') return isOnScreen ? <PostNotFoundView /> : null
  if (outcome === 'failed') return <LoadFailure onRetry={() => load(postId)} />
  return <TimelinePostPlaceholder />
}
