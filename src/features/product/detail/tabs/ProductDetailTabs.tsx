/*
 * Joins the tab bar, a shortened preview of the selected tab and one sheet with the full content.
 * The selected tab picks the preview, the sheet's title and the sheet's body, so these stay in
 * step. The reviews are fetched here and feed both views, while the two texts come with the
 * product.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useFetched} from '@/core/query/useFetched'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ProductDetailRecord} from '../productDetailApi'
import {fetchProductReview} from '../productDetailState'
import {wholeRating} from '../rules'
import {FullSheet} from './FullSheet'
import {HtmlPreview, ReviewsPreview} from './previews'
import {ReviewItem} from './ReviewItem'
import {TabBar, type Tab} from './TabBar'
import {WholeHtml} from './WholeHtml'

const SHEET_TITLES: Record<Tab, string> = {
  description: 'Deskripsi Produk',
  reviews: 'Ulasan Produk',
  trading: 'Cara Trading',
}

/**
 * Description, reviews and trading guide. Each is shortened on the page, and a sheet shows it in
 * full.
 */
export function ProductDetailTabs({product}: {product: ProductDetailRecord}) {
  const reviews = useFetched(fetchProductReview(product.variation_id))
  const [tab, setTab] = useState<Tab>('description')
  const [isSheetOpen, setSheetOpen] = useState(false)
  // Tabs whose preview has reported that it was cut. Entries are added but not taken out, so the
  // link is there at once when the user returns to a tab.
  const [overflows, setOverflows] = useState<Partial<Record<Tab, boolean>>>({})

  const html = tab === 'trading' ? product.trading_description : product.description
  const openSheet = () => setSheetOpen(true)

  // `key={tab}` remounts the preview when the text changes. Without it, two texts that both fill
  // the capped height would cause no second layout event, and the second would get no link.
  return (
    <View>
      <TabBar selected={tab} rating={wholeRating(product)} onSelect={setTab} />
      <View style={styles.content}>
        {tab === 'reviews' ? (
          <ReviewsPreview reviews={reviews} onMore={openSheet} />
        ) : (
          <HtmlPreview
            key={tab}
            html={html}
            onOverflow={() => setOverflows(known => ({...known, [tab]: true}))}
            onMore={overflows[tab] ? openSheet : undefined}
          />
        )}
      </View>
      <FullSheet
        title={SHEET_TITLES[tab]}
        visible={isSheetOpen}
        onClose={() => setSheetOpen(false)}
      >
        {tab === 'reviews' ? (
          reviews.data?.map((review, index) => (
            <ReviewItem key={`${index}-${review.review_id}`} review={review} />
          ))
        ) : (
          <WholeHtml html={html} />
        )}
      </FullSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
    backgroundColor: colors.backgroundProduct,
  },
})
