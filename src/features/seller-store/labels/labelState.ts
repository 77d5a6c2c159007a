import {agreed, failureMessage} from '@/core/api/envelope'
import {reloadFetched, type FetchSource} from '@/core/query/useFetched'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {getLabelStanding, postLabelRequest, type LabelStanding, type ServiceLabel} from './labelApi'
import {LABEL_TEXTS} from './texts'

/** For the request pages, the dashboard's banners and the switches of a variation. */
export const fetchLabelStanding = (label: ServiceLabel): FetchSource<LabelStanding> => ({
  key: ['labelStanding', label],
  fetch: () => getLabelStanding(label),
})

export type RequestResult = {title: string; text: string}

/** Sends the request. `onResult` is given the words for the page's dialog. */
const applyForLabelTask: ExclusiveTask<[ServiceLabel, onResult: (result: RequestResult) => void]> =
  () => async (label, onResult) => {
    const answer = await postLabelRequest(label)
    const {sentTitle, notSent} = LABEL_TEXTS[label]
    onResult(
      agreed(answer)
        ? {title: sentTitle, text: answer.message ?? ''}
        : {title: 'Request gagal', text: failureMessage(answer, notSent)},
    )
    await reloadFetched(fetchLabelStanding(label))
    return agreed(answer)
  }

export const DoApplyForLabel = (label: ServiceLabel) =>
  useExclusiveTask(`applyForLabel/${label}`, applyForLabelTask)
