import {agreed, type Answer} from '@/core/api/envelope'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'

import {wordsOf} from '../../mentions/markup'
import {afPostingTimelineData} from '../../state/posts'
import {isWhatWasSent} from '../../state/isWhatWasSent'
import {getListsTimeline} from '../../state/timelineApi'
import {timelineDetailTask} from '../../state/timelineState'
import {hasMediaOf, type Draft} from './rules'

// After a lost answer: has the server stored what was sent?

export async function findNewPost(draft: Draft, sentAt: number): Promise<Answer> {
  const newest = await getListsTimeline({page: 1, memberid: readCell(sMemberId)})
  if (!agreed(newest)) return undefined

  const {description} = wordsOf(draft.text)
  const isThere = newest.data?.some(
    post =>
      isWhatWasSent({...post, created: post.feed_created}, description, sentAt) &&
      hasMediaOf(draft, post),
  )
  return isThere ? {status: true, message: 'Postingan berhasil dibuat'} : {status: false}
}

export async function findEdit(draft: Draft, postId: string): Promise<Answer<undefined>> {
  if ((await runTask(timelineDetailTask, postId)) !== 'loaded') return undefined

  const post = readCell(afPostingTimelineData(postId))
  const isThere =
    post &&
    wordsOf(post.description).description === wordsOf(draft.text).description &&
    hasMediaOf(draft, post)
  return isThere ? {status: true, message: 'Postingan berhasil diubah'} : {status: false}
}
