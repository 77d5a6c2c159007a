import {StyleSheet} from 'react-native'

import type {ProductListItem} from '@/core/catalogue/ProductListItem'
import {sIsMember} from '@/core/member/cells'
import {useCell, useCellValue} from '@/core/state/useCell'
import {Empty} from '@/ui/Empty'
import {PressArea} from '@/ui/PressArea'
import {RevampProductCard} from '@/ui/product/cards'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfHeight, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {GRID_GAP, GRID_MARGIN} from '../../components/Grid'
import {CardsShimmer} from '../../components/shimmers'
import {useFailureSnackbar} from '../../components/useFailureSnackbar'
import {aSelectedOtherChips, otherChips} from '../../state/home'
import {SidewaysRow} from './SidewaysRow'

/** Chooses the products that end the home. */
export function OtherChipsRow() {
  const [chosen, choose] = useCell(aSelectedOtherChips)

  return (
    <SidewaysRow role="tablist" contentContainerStyle={styles.chips}>
      {otherChips.map(name => (
        <PressArea
          key={name}
          role="tab"
          aria-selected={name === chosen}
          onPress={() => choose(name)}
          style={[styles.chip, name === chosen && styles.chosenChip]}
        >
          <Text type={name === chosen ? 'fs14fw600MarketplaceHeader' : 'fs14fw600DarkGrey'}>
            {name}
          </Text>
        </PressArea>
      ))}
    </SidewaysRow>
  )
}

export function ProductPair({products: [left, right]}: {products: ProductListItem[]}) {
  return (
    <View size="plain" style={styles.pair}>
      <View flex size="plain">
        {left && <RevampProductCard item={left} />}
      </View>
      <View flex size="plain">
        {right && <RevampProductCard item={right} />}
      </View>
    </View>
  )
}

type Props = {status: 'loading' | 'failed' | 'ready'; onRetry: () => void}

/** Stands under the chips while the chosen one has no products to show. */
export function NoOtherProducts({status, onRetry}: Props) {
  const words = useEmptyWords()
  useFailureSnackbar(status === 'failed')

  return (
    <View size="plain" style={styles.room}>
      {status === 'loading' ? (
        <CardsShimmer columns={2} />
      ) : (
        <Empty {...words} onRetry={status === 'failed' ? onRetry : undefined} />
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
  chips: {gap: spacings.space8, paddingHorizontal: GRID_MARGIN, paddingBottom: spacings.space8},
  chip: {
    height: spacings.space40,
    justifyContent: 'center',
    paddingHorizontal: spacings.space14,
    borderRadius: radius.round13,
    borderWidth: 1,
    borderColor: colors.backgroundImage,
  },
  chosenChip: {backgroundColor: colors.otherBlue, borderColor: colors.otherBlue},
  pair: {
    flexDirection: 'row',
    gap: GRID_GAP,
    paddingHorizontal: GRID_MARGIN,
    paddingVertical: GRID_GAP / 2,
    backgroundColor: colors.backgroundProduct,
  },
  // High enough that the page need not scroll back, and the chips stay under the finger.
  room: {minHeight: percentOfHeight(65), backgroundColor: colors.backgroundProduct},
})
