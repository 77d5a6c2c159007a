/*
 * Draws the shortened forms of a tab's content: a text cut at a fixed height, or the first two
 * reviews. The text preview can't tell beforehand whether it fits, so it measures itself after
 * layout and tells its parent, which answers by passing `onMore`. The reviews preview decides from
 * the length of its list.
 */
import {StyleSheet, type LayoutChangeEvent} from 'react-native'

import type {Fetched} from '@/core/query/useFetched'
import {TextLink} from '@/ui/buttons/TextLink'
import {Spinner} from '@/ui/feedback/Spinner'
import {HtmlView} from '@/ui/html/HtmlView'
import {NextPageFailure} from '@/ui/list/ListView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ReviewRecord} from '../productDetailApi'
import {ReviewItem} from './ReviewItem'

/**
 * Rounded down, so that a rounded measurement can reach it: if 26.9 percent comes to 188.3, the
 * cap is 188, and a measured 187.6 rounds to 188 and counts as full.
 */
const PREVIEW_HEIGHT = Math.floor(percentOfHeight(26.9))
/** The preview never has room for more paragraphs than this. */
const PREVIEW_PARAGRAPHS = Math.ceil(PREVIEW_HEIGHT / spacings.space16)
const PREVIEW_REVIEWS = 2

type HtmlProps = {
  html: string
  /** Called when the text needs more room than the preview has. */
  onOverflow: () => void
  /** The link to the full text is drawn only when this is given. */
  onMore?: () => void
}

/**
 * `maxHeight` hides how much was cut, so reaching the cap is the only sign of overflow. A text
 * that fills it exactly gets the link too.
 */
export function HtmlPreview({html, onOverflow, onMore}: HtmlProps) {
  function measure({nativeEvent}: LayoutChangeEvent) {
    // A phone rounds the height to whole pixels, so it can be a little less than `PREVIEW_HEIGHT`.
    if (Math.round(nativeEvent.layout.height) >= PREVIEW_HEIGHT) onOverflow()
  }

  return (
    <>
      <View testID="htmlPreviewTI" onLayout={measure} style={styles.capped}>
        <HtmlView html={html} maxParagraphs={PREVIEW_PARAGRAPHS} />
      </View>
      {onMore && <MoreLink onPress={onMore} />}
    </>
  )
}

type ReviewsProps = {reviews: Fetched<ReviewRecord[]>; onMore: () => void}

/**
 * Undefined data counts as an empty list, and `status` then tells loading, failure and no reviews
 * apart. Reviews that are already there are drawn whatever the status is.
 */
export function ReviewsPreview({reviews: {data = [], status, reload}, onMore}: ReviewsProps) {
  if (data.length === 0) {
    return (
      <View style={styles.nothing}>
        {status === 'loading' ? (
          <Spinner size="small" />
        ) : status === 'failed' ? (
          <NextPageFailure onRetry={reload} />
        ) : (
          <>
            <Image source={images.emptyReview} style={styles.picture} />
            <Text type="fs16fw700White">Belum ada ulasan produk</Text>
          </>
        )}
      </View>
    )
  }

  // Two reviews show without a link, and a third brings it up.
  return (
    <>
      {data.slice(0, PREVIEW_REVIEWS).map((review, index) => (
        <ReviewItem key={`${index}-${review.review_id}`} review={review} />
      ))}
      {data.length > PREVIEW_REVIEWS && <MoreLink onPress={onMore} />}
    </>
  )
}

function MoreLink({onPress}: {onPress: () => void}) {
  return (
    <TextLink
      text="Tampilkan lebih banyak"
      type="fs14fw700Primary"
      onPress={onPress}
      style={styles.more}
    />
  )
}

const styles = StyleSheet.create({
  capped: {maxHeight: PREVIEW_HEIGHT, overflow: 'hidden'},
  nothing: {
    height: PREVIEW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
  },
  picture: {width: '100%', height: PREVIEW_HEIGHT * 0.6},
  more: {alignItems: 'center', marginTop: spacings.space8},
})
