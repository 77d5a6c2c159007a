import {useRoute} from '@react-navigation/native'

import {sIsMember} from '@/core/member/cells'
import {signInFirst} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'

/**
 * Returns `asMember(action)`, which runs the action for a member. A guest signs in instead, and
 * comes back to this product.
 */
export function useAsMember() {
  const {params} = useRoute()

  return (action: () => void) => {
    if (readCell(sIsMember)) action()
    else signInFirst({stack: 'MarketplaceStack', screen: 'ProductDetail', params})
  }
}
