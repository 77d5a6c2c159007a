/*
 * Shows a brand's banners in a looping carousel that moves on by itself, and opens the banner that
 * is tapped. The carousel gets its banners from `useBrandBanners`, the same hook that pages call
 * early, so both go through the same fetch. A tap may also send a delayed click report.
 */
import {StyleSheet} from 'react-native'

import {sIsMember} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {useSwitch} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {Pressable} from '@/ui/buttons/Pressable'
import {Carousel} from '@/ui/carousel/Carousel'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import type {BrandBanner} from '../api/types'
import {openBanner} from '../openBanner'
import {fetchBannerByBrand, postBannerClickedTask} from '../state/brands'
import {BRAND_BANNER_HEIGHT} from './shimmers'

const AUTOPLAY_MS = 10_000
const REPORT_DELAY_MS = 500

/** Pages call this hook when they open, so that the banners load before the carousel is drawn. */
export function useBrandBanners(brandId: string | undefined): BrandBanner[] {
  const isOn = useSwitch('SHOW_BRAND_BANNER')
  // The fetch is asked for even when the switch is off. The switch only decides whether the result
  // is handed out.
  const {data} = useFetched(fetchBannerByBrand(brandId))
  return isOn && data ? data : []
}

export function BrandBannerCarousel({brandId}: {brandId: string | undefined}) {
  const banners = useBrandBanners(brandId)
  if (banners.length === 0) return null

  return (
    <Carousel
      loop
      testID="brandBannerCarouselTI"
      items={banners}
      renderItem={renderBanner}
      autoplayMs={AUTOPLAY_MS}
      dots={{style: styles.dots, dot: styles.dot, current: styles.currentDot}}
      style={styles.carousel}
    />
  )
}

/**
 * It stands outside the component, so the carousel gets the same function on each render. `styles`
 * is declared further down, which works because the function first runs after the module has
 * loaded.
 */
const renderBanner = (banner: BrandBanner) => (
  <Pressable
    testID="brandBannerTI"
    aria-label={banner.name ?? 'Banner'}
    onPress={() => follow(banner)}
  >
    <Image
      source={{uri: banner.cover_banner_app ?? ''}}
      resizeMode="cover"
      style={styles.picture}
    />
  </Pressable>
)

/** A member's click that leads out of the app is reported to the server. */
function follow(banner: BrandBanner) {
  void openBanner(banner, banner.target_url)
  // A banner with `banner_screen_name` isn't reported, and neither is a guest's tap. For example,
  // a member who taps banner 7 with only a `target_url` causes a report for 7 after 500 ms, when
  // the opening has already begun.
  if (!banner.banner_screen_name && readCell(sIsMember)) {
    setTimeout(() => void runTask(postBannerClickedTask, banner.id), REPORT_DELAY_MS)
  }
}

const styles = StyleSheet.create({
  carousel: {marginVertical: spacings.space12},
  picture: {width: '100%', height: BRAND_BANNER_HEIGHT, backgroundColor: colors.backgroundImage},
  dots: {position: 'absolute', bottom: spacings.space2},
  dot: {width: spacings.space22, height: spacings.space6},
  currentDot: {backgroundColor: colors.white},
})
