import {useBackBehave} from '@/core/hooks/useBackBehave'

import {BackArrow} from './BackArrow'

/** A screen's back arrow. The phone's back key does the same, unless the screen handles it. */
export function HeaderBackButton({onPress}: {onPress: () => void}) {
  useBackBehave(() => {
    onPress()
    return true
  }, 'arrow')

  return <BackArrow onPress={onPress} />
}
