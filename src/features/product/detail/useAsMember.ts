import {useRoute} from '@react-navigation/native'

import {sIsMember} from '@/core/member/cells'
import {signInFirst} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'

/** `asMember(action)` runs it for a member; a guest signs in and comes back to this product. */
export function useAsMember() {
  const {params} = useRoute()

  return (action: () => void) => {
    if (readCell(sIsMember)) action()
    else signInFirst({stack: 'MarketplaceStack', screen: 'ProductDetail', params})
  }
}
