import {ScrollView, StyleSheet} from 'react-native'

import {useBackBehave} from '@/core/hooks/useBackBehave'
import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {HubAnimatedHeader} from './HubAnimatedHeader'
import {useHeaderFade} from './useHeaderFade'

/** For a part of the hub that has not been launched. */
export function ComingSoon() {
  const fade = useHeaderFade()
  // The Back key does nothing. Members leave by the tab bar.
  useBackBehave(() => true)

  return (
    <Screen edges={[]}>
      <HubAnimatedHeader animatedStyle={fade.style} />
      <ScrollView
        onScroll={fade.onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.page}
      >
        <Image source={images.finishOnboardHub} style={styles.picture} />
        <Text>Coming Soon</Text>
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacings.space16},
  picture: {width: spacings.space225, height: spacings.space230},
})
