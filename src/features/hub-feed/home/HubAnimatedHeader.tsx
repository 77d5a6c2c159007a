import type {ComponentProps} from 'react'
import {Animated} from 'react-native'

import {Header} from '@/shared/header/Header'
import {useInsets} from '@/ui/layout/useInsets'

type Props = {
  animatedStyle?: ComponentProps<typeof Animated.View>['style']
  haveArrowBack?: boolean
}

/** The hub's top bar, with a box that opens the member search. */
export function HubAnimatedHeader({animatedStyle, haveArrowBack}: Props) {
  const {top} = useInsets()

  return (
    <Animated.View style={[{paddingTop: top}, animatedStyle]}>
      <Header isTimeline disabled haveArrowBack={haveArrowBack} />
    </Animated.View>
  )
}
