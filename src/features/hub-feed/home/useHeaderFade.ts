import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {useAnimatedNumber} from '@/ui/useAnimatedNumber'

/** Fades a header from blue to the page's colour as the page scrolls. */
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
