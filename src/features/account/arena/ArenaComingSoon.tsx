/*
 * Draws a static announcement made of layered pictures and one line of text, with no state and
 * nothing to press. Sizes are fractions of the screen height, so the composition keeps its
 * proportions on different screens.
 */
import {StyleSheet} from 'react-native'

import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function ArenaComingSoon() {
  return (
    <Screen edges={['bottom']} style={styles.page}>
      <Image source={images.bannerArena} resizeMode="cover" style={styles.ground} />
      <Image source={images.comingSoonArenaBadges} style={styles.sign} />
      <View flex justifyContent="center">
        <Image source={images.pobboArena} style={styles.picture} />
        <Text center type="fs20fw500White" style={styles.pitch}>
          Rasakan pengalaman baru berkompetisi di Nuvexa.
          <Text type="fs20fw500Red"> Ayo persiapkan tim mu!</Text>
        </Text>
        <Image source={images.comingSoonArena} style={styles.picture} />
      </View>
    </Screen>
  )
}

/**
 * Read once when the module loads, so the sizes below stay fixed afterwards.
 */
const {screenHeight} = display

/**
 * On a height of 800, `picture` is 260 high and its negative margins pull the neighbours about 33
 * closer on each side.
 */
const styles = StyleSheet.create({
  page: {overflow: 'hidden'},
  ground: {
    position: 'absolute',
    top: -screenHeight / 6,
    width: '100%',
    height: screenHeight * 1.05,
  },
  sign: {width: '100%', height: screenHeight / 4, marginTop: -screenHeight / 20},
  picture: {width: '100%', height: screenHeight * 0.325, marginVertical: -screenHeight / 24},
  pitch: {marginHorizontal: spacings.space24, marginVertical: spacings.space32},
})
