/*
 * Lets product cards slide sideways over a picture that lies behind the row. The row starts with
 * an invisible button, through which the picture shows and which opens the full list. One scroll
 * handler does two jobs: it feeds the offset that fades the picture, and it asks for the cards
 * that haven't been drawn yet. Until those are drawn, an empty view holds their place.
 */
import {Animated, StyleSheet} from 'react-native'

import {RevampProductCard} from '@/shared/product/cards'
import {RAIL_CARD_WIDTH} from '@/shared/product/looks'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useScrollOffset} from '../useScrollOffset'
import {SidewaysRow, useDrawnOnDemand} from '@/ui/carousel/SidewaysRow'

/**
 * The distance from the row's start to the first card, including the gap between them.
 */
const LEAD_WIDTH = spacings.space162
const GAP = spacings.space8
/**
 * The distance from the start of one card to the start of the next.
 */
const CARD_STEP = RAIL_CARD_WIDTH + GAP
const FADE_LENGTH = 110
/**
 * Fades quickly at first and then slowly: 1 at the start, 0.6 at 40, 0.2 at 80, 0.15 at 90 and 0
 * at 110. The two lists must stay equally long.
 */
const FADE = {inputRange: [0, 80, 100, FADE_LENGTH], outputRange: [1, 0.2, 0.1, 0]}

type Props = {
  products: ProductListItem[]
  picture?: string
  /** Not drawn. A screen reader calls the picture "Lihat semua" followed by this title. */
  title: string
  onPressSeeAll: () => void
}

/**
 * A row of product cards that scrolls sideways. The cards slide over the section's picture, which
 * fades meanwhile.
 */
export function ProductSectionRail({products, picture, title, onPressSeeAll}: Props) {
  const {offset, onScroll} = useScrollOffset('x', FADE_LENGTH)
  const {drawn, drawAll} = useDrawnOnDemand(products, CARD_STEP, LEAD_WIDTH)
  // An empty space replaces the undrawn cards. Without it, a fast first swipe would stop at the
  // last drawn one.
  const undrawn = products.length - drawn.length

  // The gap is taken off the empty space once, because the row itself adds one before it. Three
  // undrawn cards need three widths and two gaps, which is `3 * CARD_STEP - GAP`, so the content
  // keeps its length when they appear. The index in each card's key keeps a product that is listed
  // twice from giving the same key twice.
  return (
    <View>
      <Animated.View
        testID="railPictureTI"
        style={[StyleSheet.absoluteFill, {opacity: offset.interpolate(FADE)}]}
      >
        {picture ? (
          <Image source={{uri: picture}} resizeMode="cover" style={styles.picture} />
        ) : (
          <Image source={images.illustration404} resizeMode="center" style={styles.noPicture} />
        )}
      </Animated.View>
      <SidewaysRow
        testID="productRailTI"
        onScroll={event => {
          // Passing `onScroll` directly would update the fade but leave the remaining cards
          // undrawn until something else asked for them.
          onScroll(event)
          drawAll()
        }}
        scrollEventThrottle={16}
        contentContainerStyle={styles.rail}
      >
        <Pressable
          aria-label={`Lihat semua ${title}`}
          onPress={onPressSeeAll}
          style={styles.lead}
        />
        {drawn.map((product, index) => (
          <RevampProductCard key={`${product.id}-${index}`} item={product} isDashboard />
        ))}
        {undrawn > 0 && <View style={{width: undrawn * CARD_STEP - GAP}} />}
        {products.length === 0 && (
          <Text center type="fs14fw600DarkGrey" style={styles.none}>
            Tidak ada produk ditemukan
          </Text>
        )}
      </SidewaysRow>
    </View>
  )
}

/**
 * `lead` is narrower than `LEAD_WIDTH` by the gap that the row adds after it, and `stretch` makes
 * its full height pressable. `none` fills what the lead and the right padding leave of the screen,
 * so its text is centred beside the picture.
 */
const styles = StyleSheet.create({
  rail: {
    minHeight: percentOfWidth(73.1),
    alignItems: 'center',
    gap: GAP,
    paddingVertical: spacings.space10,
    paddingRight: spacings.space16,
  },
  lead: {width: LEAD_WIDTH - GAP, alignSelf: 'stretch'},
  picture: {width: '100%', height: '100%', backgroundColor: colors.backgroundCard},
  noPicture: {width: percentOfWidth(35), height: '100%', marginLeft: spacings.space20},
  none: {width: percentOfWidth(100) - LEAD_WIDTH - spacings.space16},
})
