/*
 * Finds the post for the route's `timelineId` and hands the address of its first medium to the
 * player. A post that is already in the shared cell needs no request; otherwise the task fills
 * that cell, which draws the screen again.
 */
import {useEffect} from 'react'

import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'

import {afPostingTimelineData} from '../state/posts'
import {DoGetTimelineDetail} from '../state/timelineState'
import {VideoPlayer} from './VideoPlayer'

/** Plays the video of a post. When opened from the gallery, it may have to load the post first. */
export function VideoDetail({route, navigation}: ScreenProps<'VideoDetail'>) {
  const postId = route.params?.timelineId ?? ''
  const post = useCellValue(afPostingTimelineData(postId))
  const {execute: loadPost, data: verdict} = DoGetTimelineDetail()

  useEffect(() => {
    // The cell is read here rather than watched, so a later change of the post starts no new load.
    if (postId && !readCell(afPostingTimelineData(postId))) void loadPost(postId)
  }, [postId, loadPost])

  function leave() {
    // The player calls this from a timer. If another screen is on top by then, going back would
    // close that one.
    if (navigation.isFocused()) goBack()
  }

  return (
    <Screen edges={['bottom']}>
      {post || !postId || verdict === 'gone' ? (
        <VideoPlayer url={post?.media_list[0]?.url ?? ''} onLeave={leave} />
      ) : verdict === 'failed' ? (
        <LoadFailure onRetry={() => loadPost(postId)} />
      ) : (
        <Spinner color={colors.primaryPurple} />
      )}
    </Screen>
  )
}
