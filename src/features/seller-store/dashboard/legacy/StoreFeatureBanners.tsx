import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Carousel} from '@/ui/carousel/Carousel'
import {Image} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'
import {display, spacings} from '@/ui/theme/metrics'

const AUTOPLAY_MS = 10_000
const WIDTH = display.screenWidth - spacings.space40

const banners = {
  instant: {image: 'bannerInstant', nav: 'RequestInstant', label: 'Ajukan Instant'},
  kilat: {image: 'bannerKilat', nav: 'RequestKilat', label: 'Ajukan Proses Kilat'},
} as const

type Props = {showInstant: boolean; showKilat: boolean}

/** Invites the seller to ask for the labels Instant and Proses Kilat, if the store lacks them. */
export function StoreFeatureBanners({showInstant, showKilat}: Props) {
  const shown = [...(showInstant ? [banners.instant] : []), ...(showKilat ? [banners.kilat] : [])]
  if (shown.length === 0) return null

  return (
    <Carousel
      // Starts the carousel anew when a banner comes or goes, since the current slide may be gone.
      key={shown.length}
      items={shown}
      width={WIDTH}
      autoplayMs={AUTOPLAY_MS}
      neighbourScale={0.75}
      renderItem={({image, nav, label}) => (
        <Pressable aria-label={label} onPress={() => pushRoute(nav)}>
          <Image source={images[image]} resizeMode="contain" style={styles.banner} />
        </Pressable>
      )}
    />
  )
}

const styles = StyleSheet.create({
  banner: {width: WIDTH, height: spacings.space200},
})
