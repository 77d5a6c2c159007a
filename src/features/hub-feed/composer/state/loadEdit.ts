import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runsHaveEnded} from '@/core/tasks/runs'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {afPostingTimelineData} from '../../state/posts'
import {timelineDetailTask} from '../../state/timelineState'
import {afPostDraft} from './postDraft'
import {sendingKey} from './postingTasks'
import {renewedDraft, replacesNewerText} from './rules'

// Shown if the post has changed on another device, or by an earlier save whose answer was lost.
const REPLACES_NEWS = 'Isi postingan ini sudah berubah. Tulisanmu akan menggantikannya.'

/** After this time the member can write, even if the post has not been loaded. */
const LOAD_LIMIT_MS = 5000

/** Updates the draft of an edit from the server, once an earlier save has ended. */
const loadEditTask: Task<[postId: string], 'loaded' | 'gone' | 'failed'> =
  cells => async postId => {
    await runsHaveEnded(sendingKey(postId))
    const outcome = await timelineDetailTask(cells)(postId, LOAD_LIMIT_MS)
    const post = readCell(afPostingTimelineData(postId))
    if (outcome !== 'loaded' || !post) return outcome

    const draft = readCell(afPostDraft(postId))
    const renewed = renewedDraft(draft, post)
    cells.set(afPostDraft(postId), renewed)
    if (replacesNewerText(draft, renewed)) showSnackbar(REPLACES_NEWS, SNACKBAR_LONG_MS)
    return outcome
  }

export const DoLoadEdit = () => useTask(loadEditTask)
