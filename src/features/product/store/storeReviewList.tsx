/*
 * Turns the load of a store's page into the grid props for its reviews. The reviews arrive with
 * the page in a single answer, so there are no further pages to fetch, and a reload fetches the
 * whole page again. Each row draws one review with its author, stars, text and age.
 */
import {StyleSheet} from 'react-native'

import {toDateFromNow} from '@/core/format/relativeTime'
import {useNow} from '@/core/hooks/useNow'
import type {Fetched} from '@/core/query/useFetched'
import type {GridProps} from '@/shared/listing/Grid'
import {ReviewStar} from '@/shared/product/ReviewStar'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {UNPAGED} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ReviewRecord} from '../detail/productDetailApi'
import type {StorePage} from './storeProfileState'

export function storeReviewList(load: Fetched<StorePage>): GridProps<ReviewRecord> {
  // Undefined both before the page has loaded and when only the reviews failed; the status below
  // tells the two apart.
  const reviews = load.data?.reviews

  // Reviews that are present win over a running fetch, so a refresh keeps the rows on screen. An
  // empty array counts as present and leads to the `empty` text, whereas undefined means "loading"
  // during a fetch and "failed" after it.
  return {
    list: {
      ...UNPAGED,
      rows: reviews ?? [],
      status: reviews ? 'ready' : load.isFetching ? 'loading' : 'failed',
      isRefreshing: load.isFetching,
      reload: async () => load.reload(),
    },
    renderItem: renderReview,
    // With one column, reviews could keep the height of the product cards shown before.
    columns: 2,
    overrideItemLayout: spanBothColumns,
    empty: {picture: 'emptyReview', text: 'Belum ada ulasan produk'},
  }
}

/**
 * The span is written into the object passed in; nothing is returned.
 */
function spanBothColumns(layout: {span?: number}) {
  layout.span = 2
}

/**
 * A component of its own, because the row uses a hook and `renderItem` is a plain function.
 */
const renderReview = (review: ReviewRecord) => <StoreReviewRow review={review} />

function StoreReviewRow({review}: {review: ReviewRecord}) {
  const age = useNow(() => toDateFromNow(review.created))

  return (
    <View row separatorDarkGrey testID="storeReviewTI" style={styles.row}>
      <StoreAvatar photo={review.member_photo} />
      <View flex gap={spacings.space4}>
        <Text numberOfLines={1} type="fs16fw700White">
          {review.member_name}
        </Text>
        <ReviewStar rating={Number(review.review_rating)} />
        {review.review_description ? (
          <Text type="fs14fw500White">{review.review_description}</Text>
        ) : null}
        <Text type="fs12fw500DarkGrey">{age}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {gap: spacings.space12, paddingTop: spacings.space8, paddingBottom: spacings.space12},
})
