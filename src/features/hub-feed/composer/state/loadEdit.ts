import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runsHaveEnded} from '@/core/tasks/runs'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {afPostingTimelineData} from '../../state/posts'
import {timelineDetailTask} from '../../state/timelineState'
import {afPostDraft} from './postDraft'
import {sendingKey} from './postingTasks'
import {renewedDraft, replacesNews} from './rules'

// By another device, or by an earlier try of this draft whose answer was lost.
const REPLACES_NEWS = 'Isi postingan ini sudah berubah. Tulisanmu akan menggantikannya.'

/** A slow network keeps nobody from writing for longer than this. */
const LOAD_LIMIT_MS = 5000

/** Before an edit's fields go live: a save on its way ends, and the post comes from the server. */
const loadEditTask: Task<[postId: string], 'loaded' | 'gone' | 'failed'> =
  cells => async postId => {
    await runsHaveEnded(sendingKey(postId))
    const outcome = await timelineDetailTask(cells)(postId, LOAD_LIMIT_MS)
    const post = readCell(afPostingTimelineData(postId))
    if (outcome !== 'loaded' || !post) return outcome

    const draft = readCell(afPostDraft(postId))
    const renewed = renewedDraft(draft, post)
    cells.set(afPostDraft(postId), renewed)
    if (replacesNews(draft, renewed)) showSnackbar(REPLACES_NEWS, SNACKBAR_LONG_MS)
    return outcome
  }

export const DoLoadEdit = () => useTask(loadEditTask)
