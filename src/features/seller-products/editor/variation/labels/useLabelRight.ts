import {useFetched} from '@/core/query/useFetched'
import {fetchLabelStanding} from '@/features/seller-store/labels/labelState'

import {labelRightOf} from '../rules'

/** The store's right to a label, from the answer that the list of variations has just loaded. */
export function useLabelRight(label: 'instant' | 'kilat') {
  const {data} = useFetched({...fetchLabelStanding(label), freshForMs: Infinity})
  return {right: labelRightOf(data?.status), reason: data?.rejectReason ?? ''}
}
