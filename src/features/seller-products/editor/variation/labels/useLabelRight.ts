import {useFetched} from '@/core/query/useFetched'
import {fetchLabelStanding} from '@/features/seller-store/labels/labelState'

import {labelRightOf} from '../rules'

/**
 * Whether the store may use a label for a variation, and if not, why. The list of variations, from
 * which the variation's form is opened, has just loaded this, so the cached answer is used.
 */
export function useLabelRight(label: 'instant' | 'kilat') {
  const {data} = useFetched({...fetchLabelStanding(label), freshForMs: Infinity})
  return {right: labelRightOf(data?.status), reason: data?.rejectReason ?? ''}
}
