/*
 * Shows a product's pictures as a carousel with thumbnails, dots and a full viewer. The carousel
 * owns the position: thumbnails and dots ask it to move, and it reports the new index back, which
 * then marks the thumbnail and the dot and sets where the viewer starts. When the viewer closes,
 * it hands over its last slide and the carousel is moved there. Thumbnails, dots and viewer are
 * drawn only once `hasPainted` is true, so the first paint has just the carousel to draw.
 */
import {useEffect, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import {InstantBadge, KilatBadge} from '@/shared/product/badges'
import {isInstantProduct} from '@/shared/product/productFacts'
import {PressArea} from '@/ui/buttons/PressArea'
import {Carousel, type CarouselHandle} from '@/ui/carousel/Carousel'
import {Dots} from '@/ui/carousel/Dots'
import {useVisibleFirst} from '@/ui/carousel/SidewaysRow'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {display, percentOfHeight} from '@/ui/theme/metrics'
import {View} from '@/ui/View'
import {ImageViewer} from '@/ui/viewer/ImageViewer'

import type {ProductDetailRecord} from '../productDetailApi'
import {hasKilatLabel, isOnWishlist} from '../rules'
import {useWishlisted} from '../useWishlisted'
import {SIDE_IMAGE_HEIGHT, SideImage} from './SideImage'
import {ViewerWishlistButton} from './ViewerWishlistButton'

type Props = {product: ProductDetailRecord; hasPainted: boolean}

/** The product's pictures: slides, thumbnails, and the viewer that a tap opens. */
export function ProductGallery({product, hasPainted}: Props) {
  const pictures = product.product_image
  const slides = useVisibleFirst(pictures, display.screenWidth)
  const carousel = useRef<CarouselHandle>(null)
  const [index, setIndex] = useState(0)
  const [isViewing, setViewing] = useState(false)
  // An object and not a bare number, so that each closing makes a new value. Closing on slide 2
  // twice in a row would leave a number unchanged, and the effect below would not run the second
  // time.
  const [lastSeen, setLastSeen] = useState<{slide: number}>()
  // The wishlist state is kept here and not in the viewer's button, which is unmounted when the
  // viewer closes.
  const wishlisted = useWishlisted(product.variation_id, isOnWishlist(product))

  // Leaves `index` alone, because it changes through `onIndexChange` once the carousel reports a
  // move.
  const show = (slide: number) => carousel.current?.snapTo(slide)

  function closeViewer(slide: number) {
    setViewing(false)
    setLastSeen({slide})
  }

  // An effect, because a browser first scrolls back to the tapped slide when the viewer closes.
  useEffect(() => {
    // The test is on the object, so slide 0 is restored too, and only the first render, with
    // nothing seen yet, is skipped.
    if (lastSeen) carousel.current?.snapTo(lastSeen.slide)
  }, [lastSeen])

  // `isQuiet` stops the picture from fading when it is touched, since every swipe begins with a
  // touch.
  const renderSlide = (uri: string, slide: number) => (
    <PressArea isQuiet aria-label={`Perbesar gambar ${slide + 1}`} onPress={() => setViewing(true)}>
      <Image source={{uri}} resizeMode="cover" style={styles.picture} />
      <InstantBadge isFastShipping={isInstantProduct(product)} style={styles.badge} />
      <KilatBadge isKilat={hasKilatLabel(product)} style={styles.badge} />
    </PressArea>
  )

  // Must stay below the hooks, which have to run in the same order on every render.
  if (pictures.length === 0) return null

  // The thumbnails' strip takes its full height before they are drawn, so the content below does
  // not jump when they appear. A single picture gets no strip.
  return (
    <View>
      <Carousel
        ref={carousel}
        testID="productGalleryTI"
        items={slides}
        renderItem={renderSlide}
        dots={false}
        onIndexChange={setIndex}
      />
      {pictures.length > 1 && (
        <View height={SIDE_IMAGE_HEIGHT}>
          {hasPainted && (
            <SideImage productImage={pictures} selectedIndex={index} setSelectedIndex={show} />
          )}
        </View>
      )}
      {hasPainted && (
        <>
          <Dots
            count={pictures.length}
            index={index}
            onPick={show}
            style={styles.dots}
            other={styles.fullSize}
          />
          <ImageViewer
            visible={isViewing}
            images={pictures}
            startIndex={index}
            onClose={closeViewer}
            footer={<ViewerWishlistButton wishlisted={wishlisted} />}
          />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: {
    width: display.screenWidth,
    height: percentOfHeight(41),
    backgroundColor: colors.backgroundPicture,
  },
  badge: {width: display.halfScreenWidth * 0.45, height: display.halfScreenWidth * 0.15},
  dots: {position: 'absolute', top: percentOfHeight(34)},
  fullSize: {transform: [{scale: 1}]},
})
