import {useFetched} from '@/core/query/useFetched'
import {fetchLabelStanding} from '@/features/seller-store/labels/labelState'

import {labelRightOf} from '../rules'

/**
 * Whether the store may use a label. The list of variations, from which this form is opened, has
 * just loaded the answer, so the cached one is used.
 */
export function useLabelRight(label: 'instant' | 'kilat') {
  const {data} = useFetched({...fetchLabelStanding(label), freshForMs: Infinity})
  return {right: labelRightOf(data?.status), reason: data?.rejectReason ?? ''}
}
