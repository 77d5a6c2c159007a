import {StyleSheet} from 'react-native'

import {sIsMember} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {GRID_GAP, GRID_MARGIN} from '@/shared/listing/Grid'
import {RevampProductCard} from '@/shared/product/cards'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {colors} from '@/ui/theme/colors'
import {percentOfHeight} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {CardsShimmer} from '../../components/shimmers'
import {aSelectedOtherChips} from '../../state/home'

export function ProductPair({products: [left, right]}: {products: ProductListItem[]}) {
  return (
    <View style={styles.pair}>
      <View flex>{left && <RevampProductCard item={left} />}</View>
      <View flex>{right && <RevampProductCard item={right} />}</View>
    </View>
  )
}

type Props = {status: 'loading' | 'failed' | 'ready'; onRetry: () => void}

/** Takes the place of missing products at the end of the home. */
export function NoOtherProducts({status, onRetry}: Props) {
  const words = useEmptyWords()

  return (
    <View style={styles.room}>
      {status === 'loading' ? (
        <CardsShimmer columns={2} />
      ) : (
        // Keeps the message at the top, since the middle of this tall area is off the screen.
        <View>
          {status === 'failed' ? <LoadFailure onRetry={onRetry} /> : <Empty {...words} />}
        </View>
      )}
    </View>
  )
}

function useEmptyWords() {
  const chip = useCellValue(aSelectedOtherChips)
  const isMember = useCellValue(sIsMember)
  if (chip !== 'Pencarian Terakhir') return {title: 'Data tidak ditemukan'}

  return {
    picture: 'variationNoData2',
    title: isMember
      ? 'Produk yang kamu cari tidak dapat ditemukan'
      : 'Belum menjelajahi produk di Nuvexa?',
    text: 'Yuk cari produk yang kamu inginkan!',
  } as const
}

const styles = StyleSheet.create({
  pair: {
    flexDirection: 'row',
    gap: GRID_GAP,
    paddingHorizontal: GRID_MARGIN,
    paddingVertical: GRID_GAP / 2,
    backgroundColor: colors.backgroundProduct,
  },
  // Keeps the page high while products load. Otherwise, the page would scroll, and a tapped chip
  // would move away.
  room: {minHeight: percentOfHeight(65), backgroundColor: colors.backgroundProduct},
})
