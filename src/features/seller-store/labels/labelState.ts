import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {reloadFetched, type FetchSource} from '@/core/query/useFetched'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {getLabelStanding, postLabelRequest, type LabelStanding, type ServiceLabel} from './labelApi'
import {stageOf} from './rules'
import {LABEL_TEXTS} from './texts'

/** Loads whether the store's label was requested, granted or rejected. */
export const fetchLabelStanding = (label: ServiceLabel): FetchSource<LabelStanding> => ({
  key: ['labelStanding', label],
  fetch: () => getLabelStanding(label),
})

export type RequestResult = {title: string; text: string}

/**
 * Requests the label Instant or Proses Kilat for the store. `tell` gets the texts of the result
 * dialog.
 */
const applyForLabelTask: ExclusiveTask<[ServiceLabel, tell: (result: RequestResult) => void]> =
  ({hasMemberLeft}) =>
  async (label, tell) => {
    const answer = await postLabelRequest(label)
    const isSent =
      agreed(answer) || (outcomeOf(answer) === 'unknown' && (await checkRequestArrived(label)))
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

/** After a lost answer: whether the server has received the store's request for the label. */
async function checkRequestArrived(label: ServiceLabel) {
  const answer = await getLabelStanding(label)
  return stageOf(answer?.data?.status) !== undefined
}

export const DoApplyForLabel = (label: ServiceLabel) =>
  useExclusiveTask(`applyForLabel/${label}`, applyForLabelTask)
