import {useBackBehave} from '@/core/hooks/useBackBehave'

import {BackArrow} from './BackArrow'

/** The back arrow of a screen's header. A back key that the screen leaves alone is a tap on it. */
export function HeaderBackButton({onPress}: {onPress: () => void}) {
  useBackBehave(() => {
    onPress()
    return true
  }, 'arrow')

  return <BackArrow onPress={onPress} />
}
