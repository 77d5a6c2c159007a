import {useFetched} from '@/core/query/useFetched'
import {fetchLabelStanding} from '@/features/seller-store/labels/labelState'

import {labelRightOf} from '../rules'

/** Whether the store may use a label, and if not, why. */
export function useLabelRight(label: 'instant' | 'kilat') {
  // No reload: the list of variations has just loaded this answer.
  const {data} = useFetched({...fetchLabelStanding(label), freshForMs: Infinity})
  return {right: labelRightOf(data?.status), reason: data?.rejectReason ?? ''}
}
