import {useFetched} from '@/core/query/useFetched'
import {fetchLabelStanding} from '@/features/seller-store/labels/labelState'

import {labelRightOf} from '../rules'

/**
 * Whether the store may use a label, and if not, why. The list of variations has just loaded this,
 * so the cached answer is used.
 */
export function useLabelRight(label: 'instant' | 'kilat') {
  const {data} = useFetched({...fetchLabelStanding(label), freshForMs: Infinity})
  return {right: labelRightOf(data?.status), reason: data?.rejectReason ?? ''}
}
