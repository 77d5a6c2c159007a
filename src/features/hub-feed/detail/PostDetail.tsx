/*
 * Draws the page of a post that is already loaded, and decides when it scrolls to the end. It
 * scrolls in two cases: after the member has sent a comment, and after a notification has brought
 * in new ones. Both must wait until the new rows have been laid out, since `scrollToEnd` goes to
 * the end as it is at that moment. Posts that are read-only get no comment field.
 */
import {useRef} from 'react'
import {ScrollView, type ScrollViewInstance} from 'react-native'

import {useOnNotified} from '@/core/navigation/openNotified'
import {runTask} from '@/core/tasks/runTask'
import {delay} from '@/core/timing'
import {PullToRefresh} from '@/ui/list/PullToRefresh'

import {isReadOnly} from '../state/posts'
import {timelineDetailTask} from '../state/timelineState'
import type {TimelinePost} from '../state/types'
import {CommentInput} from './comments/CommentInput'
import {CommentList} from './comments/CommentList'
import {ModerationNotice} from './notices'
import {PostDetailHeader} from './PostDetailHeader'
import {catchUpCommentsTask, DoRefreshComments} from './state/commentList'

/**
 * A pause between the arrival of comments and the scroll, to give their rows time to be drawn.
 */
const ROWS_DRAWN_MS = 100

/** The post and its comments scroll; the comment field stays below them. */
export function PostDetail({post}: {post: TimelinePost}) {
  const refreshComments = DoRefreshComments()
  const page = useRef<ScrollViewInstance>(null)
  // A ref, since setting it needs no redraw. `onSent` sets it, and the next change of the
  // content's height uses it up.
  const isAwaitingNewRow = useRef(false)

  // The two loads run side by side. The pull indicator follows only the comments.
  function refresh() {
    void runTask(timelineDetailTask, post.id)
    void refreshComments.execute(post.id)
  }

  // Scrolls only if the task reports a result. The page may have closed during the pause, so the
  // ref may be null by then.
  useOnNotified(async () => {
    if (!(await runTask(catchUpCommentsTask, post.id))) return
    await delay(ROWS_DRAWN_MS)
    page.current?.scrollToEnd()
  })

  // The height also changes when older comments load. Only a change after a sending may move the
  // page, and it does so once.
  function showNewRow() {
    if (isAwaitingNewRow.current) page.current?.scrollToEnd()
    isAwaitingNewRow.current = false
  }

  return (
    <>
      <ModerationNotice post={post} />
      <ScrollView
        ref={page}
        testID="postDetailTI"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showNewRow}
        refreshControl={<PullToRefresh refreshing={refreshComments.loading} onRefresh={refresh} />}
      >
        <PostDetailHeader post={post} />
        <CommentList feedId={post.id} total={post.comment_count} />
      </ScrollView>
      {!isReadOnly(post) && (
        <CommentInput feedId={post.id} onSent={() => (isAwaitingNewRow.current = true)} />
      )}
    </>
  )
}
