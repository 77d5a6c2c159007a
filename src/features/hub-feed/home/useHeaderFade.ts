import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {useAnimatedNumber} from '@/ui/useAnimatedNumber'

/** A header that is blue above the top of its page, and takes the page's colour as that scrolls. */
export function useHeaderFade() {
  const offset = useAnimatedNumber(0)
  const backgroundColor = offset.interpolate({
    inputRange: [0, spacings.space150],
    outputRange: [colors.blueHub, colors.background],
    extrapolate: 'clamp',
  })

  return {
    style: {backgroundColor},
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) =>
      offset.setValue(event.nativeEvent.contentOffset.y),
  }
}
