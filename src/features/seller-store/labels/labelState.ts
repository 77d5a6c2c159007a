import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {reloadFetched, type FetchSource} from '@/core/query/useFetched'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {getLabelStanding, postLabelRequest, type LabelStanding, type ServiceLabel} from './labelApi'
import {stageOf} from './rules'
import {LABEL_TEXTS} from './texts'

/** For the request pages, the dashboard's banners and the switches of a variation. */
export const fetchLabelStanding = (label: ServiceLabel): FetchSource<LabelStanding> => ({
  key: ['labelStanding', label],
  fetch: () => getLabelStanding(label),
})

export type RequestResult = {title: string; text: string}

/** Sends the request, and gives `tell` the words for what became of it. */
const applyForLabelTask: ExclusiveTask<[ServiceLabel, tell: (result: RequestResult) => void]> =
  ({hasMemberLeft}) =>
  async (label, tell) => {
    const answer = await postLabelRequest(label)
    const isSent = agreed(answer) || (outcomeOf(answer) === 'unknown' && (await hasRequest(label)))
    if (hasMemberLeft()) return

    const {sentTitle, notSent} = LABEL_TEXTS[label]
    tell(
      isSent
        ? {title: sentTitle, text: answer?.message ?? ''}
        : {title: 'Request gagal', text: failureMessage(answer, notSent)},
    )
    await reloadFetched(fetchLabelStanding(label))
    return isSent
  }

/** Where a lost answer may have been a yes, the store's standing tells. */
async function hasRequest(label: ServiceLabel) {
  const answer = await getLabelStanding(label)
  return stageOf(answer?.data?.status) !== undefined
}

export const DoApplyForLabel = (label: ServiceLabel) =>
  useExclusiveTask(`applyForLabel/${label}`, applyForLabelTask)
