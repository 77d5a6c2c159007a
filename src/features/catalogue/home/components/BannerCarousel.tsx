import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import {copy} from '@/core/copy'
import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {ageOfAnswerMs, useFetched} from '@/core/query/useFetched'
import {delay} from '@/core/timing'
import {Pressable} from '@/ui/buttons/Pressable'
import {Carousel} from '@/ui/carousel/Carousel'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Image} from '@/ui/picture/Image'
import {prefetchPicture} from '@/ui/picture/Picture'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'

import type {HomeBannerItem} from '../../api/types'
import {openBanner} from '../../openBanner'
import {fetchBanner} from '../../state/home'

const HEIGHT = percentOfWidth(25.4)
/**
 * The placeholder stays for this long after the banners have loaded, so that the sections below are
 * drawn first.
 */
const SETTLE_MS = 500
const SLIDE_MS = 5000
const LAST_SLIDE_MS = 10_000
/**
 * A banner's link that can't be opened is copied to the clipboard instead. Before that, the failure
 * message shows for this long.
 */
const COPY_DELAY_MS = 1000

/** The strip of banners at the top of the home. */
export function BannerCarousel() {
  const {data: banners = [], status} = useFetched(fetchBanner())
  return status === 'loading' ? <Placeholder /> : <Slides banners={banners} />
}

const Placeholder = () => <Shimmer height={HEIGHT} borderRadius={0} style={styles.strip} />

function Slides({banners}: {banners: HomeBannerItem[]}) {
  // The banners wait for `SETTLE_MS` after their load, so that the sections below are drawn first.
  const [waitMs] = useState(() => Math.max(SETTLE_MS - ageOfAnswerMs(fetchBanner()), 0))
  const hasSettled = useHasElapsed(waitMs)
  const [index, setIndex] = useState(0)

  const firstPicture = banners[0]?.image
  useEffect(() => {
    if (firstPicture) prefetchPicture({uri: firstPicture})
  }, [firstPicture])

  if (!hasSettled) return <Placeholder />
  if (!banners.length) return null

  return (
    <Carousel
      testID="bannerCarouselTI"
      items={banners}
      renderItem={renderBanner}
      autoplayMs={index === banners.length - 1 ? LAST_SLIDE_MS : SLIDE_MS}
      onIndexChange={setIndex}
      dots={{style: styles.dots, current: styles.currentDot, other: styles.otherDot}}
      style={styles.strip}
    />
  )
}

const renderBanner = (banner: HomeBannerItem, index: number) => (
  <Pressable
    testID="homeBannerTI"
    aria-label={`Banner ${index + 1}`}
    disabled={!banner.link}
    onPress={() => void copy(linkUnlessOpened(banner), 'Link tersalin!')}
  >
    <Image source={{uri: banner.image ?? ''}} resizeMode="stretch" style={styles.picture} />
  </Pressable>
)

async function linkUnlessOpened(banner: HomeBannerItem) {
  if (await openBanner(banner, banner.link)) return
  await delay(COPY_DELAY_MS)
  return banner.link
}

const styles = StyleSheet.create({
  strip: {marginBottom: spacings.space16},
  picture: {width: '100%', height: HEIGHT, backgroundColor: colors.backgroundImage},
  dots: {position: 'absolute', bottom: 0},
  currentDot: {backgroundColor: colors.white},
  otherDot: {
    width: spacings.space12,
    height: spacings.space12,
    backgroundColor: colors.white,
    opacity: 0.6,
  },
})
