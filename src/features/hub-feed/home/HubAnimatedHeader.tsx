import type {ComponentProps} from 'react'
import {Animated} from 'react-native'

import {Header} from '@/shared/header/Header'
import {useInsets} from '@/ui/layout/useInsets'

type Props = {
  animatedStyle?: ComponentProps<typeof Animated.View>['style']
  haveArrowBack?: boolean
}

/**
 * The hub's top bar. Its search box opens the member search, and its colour continues under the
 * status bar.
 */
export function HubAnimatedHeader({animatedStyle, haveArrowBack}: Props) {
  const {top} = useInsets()

  return (
    <Animated.View style={[{paddingTop: top}, animatedStyle]}>
      <Header isTimeline disabled haveArrowBack={haveArrowBack} />
    </Animated.View>
  )
}
