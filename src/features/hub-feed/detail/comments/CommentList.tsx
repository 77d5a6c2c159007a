/*
 * Joins two sources into one list: the comments loaded for a post, and the member's own that have
 * not gone through yet. The unsent ones come last, where a new comment is expected. The footer
 * below gets the numbers of both sources and decides what to say about loading.
 */
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {afTimelineCommentList, visitComments} from '../state/commentList'
import {afUnsentComments} from '../state/commentSending'
import {CommentListFooter} from './CommentListFooter'
import {CommentListTimelineItem} from './CommentListTimelineItem'

/** The loaded comments of a post, then the member's own that are being sent or have failed. */
export function CommentList({feedId, total}: {feedId: string; total: number}) {
  const comments = useCellValue(afTimelineCommentList(feedId))
  const unsent = useCellValue(afUnsentComments(feedId))
  // Runs again when the post changes. If `visitComments` returns a function, React calls it before
  // the next visit and when the list goes away.
  useEffect(() => visitComments(feedId), [feedId])

  // Keys come from the ids, so an id must not occur in both sources at once. `shownComments`
  // leaves out the unsent ones, because the footer compares it with `total`.
  return (
    <View style={styles.list}>
      {[...comments, ...unsent].map(comment => (
        <CommentListTimelineItem key={comment.id} item={comment} feedId={feedId} />
      ))}
      <CommentListFooter
        feedId={feedId}
        shownComments={comments.length}
        total={total}
        isSending={unsent.some(({sending}) => sending === 'sending')}
      />
    </View>
  )
}

const styles = StyleSheet.create({list: {gap: spacings.space10, padding: spacings.space16}})
