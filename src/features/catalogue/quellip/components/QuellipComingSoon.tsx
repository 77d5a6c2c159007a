/*
 * Draws a fixed announcement page from pictures and text, with no state, no props and nothing to
 * press.
 */
import {StyleSheet} from 'react-native'

import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function QuellipComingSoon() {
  return (
    <Screen edges={['top']}>
      <Image source={images.comingSoonArenaBadges} style={styles.sign} />
      <View flex style={styles.pitch}>
        <Image source={images.comingSoonQuellipBadges} style={styles.logo} />
        <Text center type="fs18fw700OtherBlue">
          {"Beli ini itu jadi 'SAT SET SAT SET!'"}
        </Text>
        <Text center role="heading" type="fs20fw700White">
          Pakai Fitur Quellip
        </Text>
        <Image source={images.comingSoonQuellipInfo} style={styles.steps} />
      </View>
    </Screen>
  )
}

/**
 * The top picture gets its height from its width through the ratio, so a width of 360 gives a
 * height of 190. The other two have set heights, and `pitch` fills the rest of the screen and
 * centres its contents there.
 */
const styles = StyleSheet.create({
  sign: {width: '100%', aspectRatio: 36 / 19},
  pitch: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingBottom: spacings.space40,
  },
  logo: {width: spacings.space220, height: spacings.space90, marginBottom: spacings.space8},
  steps: {width: '100%', height: spacings.space120, marginTop: spacings.space16},
})
