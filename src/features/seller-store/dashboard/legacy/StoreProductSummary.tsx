/*
 * Shows two product shortcuts beside two product counters, the second of which blinks while
 * something needs restocking. The figures come from the page and may be missing, in which case the
 * shortcuts and rows still work. The blinking runs on a timer of its own, which lives only while
 * the mark is mounted and on screen.
 */
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import {figureText} from '@/core/format/money'
import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {openRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {labelWithCount} from '@/ui/feedback/CountBadge'
import {Icon} from '@/ui/picture/Icon'
import {Image, type ImageSource} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openProductsToRestock} from '../actions'
import type {storeDashboardTransactionDetail} from '../storeDashboardApi'
import {myStoreStyles} from './myStoreStyles'

/**
 * The time between two flips, so a full cycle of lit and unlit takes 1 second.
 */
const BLINK_MS = 500

export function StoreProductSummary({figures}: {figures?: storeDashboardTransactionDetail}) {
  // Opens the products unfiltered. The restock row uses `openProductsToRestock` instead, which
  // opens the same route with a stock filter.
  const openProducts = () => openRoute('Product')

  return (
    <View row style={styles.card}>
      <View row flex justifyContent="space-between">
        <StoreIconTile text="Produk Ku" img={images.iconPaper} onPress={openProducts} />
        <StoreIconTile
          text="Tambah Produk"
          img={images.iconPlusWhite}
          onPress={() => openRoute('AddProduct')}
        />
      </View>
      <View style={myStoreStyles.divider} />
      <View flex>
        <ProductCounterRow
          isActive
          text="Produk Aktif"
          count={figures?.produk_aktif}
          onPress={openProducts}
        />
        <ProductCounterRow
          text="Perlu Restock"
          count={figures?.produk_habis}
          onPress={openProductsToRestock}
        />
      </View>
    </View>
  )
}

type TileProps = {text: string; img: ImageSource; onPress: () => void}

function StoreIconTile({text, img, onPress}: TileProps) {
  return (
    <Pressable onPress={onPress} style={styles.tile}>
      <Image source={img} style={myStoreStyles.icon} />
      <Text center type="fs14fw400White">
        {text}
      </Text>
    </Pressable>
  )
}

type RowProps = {text: string; count?: number; isActive?: boolean; onPress: () => void}

/**
 * `Number(count) > 0` covers every case: a missing count becomes NaN and shows no mark, 0 shows
 * none, and a count that arrives as the string "7" does. The active row never gets the mark,
 * however high its count. The label carries text and count together, so that a screen reader hears
 * them as one.
 */
function ProductCounterRow({text, count, isActive, onPress}: RowProps) {
  return (
    <Pressable aria-label={labelWithCount(text, count)} onPress={onPress} style={styles.counter}>
      <Icon
        name="iconCube"
        size={spacings.space14}
        color={isActive ? colors.statusSuccess : undefined}
      />
      <Text wrap type="fs14fw400White">
        {text}
      </Text>
      <View row alignItems="center" gap={spacings.space2}>
        <Text type="fs16fw700White">{figureText(count)}</Text>
        {!isActive && Number(count) > 0 && <BlinkingMark />}
      </View>
    </Pressable>
  )
}

function BlinkingMark() {
  const [isLit, setLit] = useState(true)
  const isOnScreen = useIsOnScreen()

  // Off screen the timer is cleared, so a page lower in the stack does not keep rendering. The
  // mark then stays as it was, lit or not, until the first flip after the return.
  useEffect(() => {
    if (!isOnScreen) return
    // The updater form is needed, since the effect does not run again on a flip and `isLit` would
    // keep its old value in here.
    const timer = setInterval(() => setLit(wasLit => !wasLit), BLINK_MS)
    return () => clearInterval(timer)
  }, [isOnScreen])

  // Unlit means transparent, not removed, so the mark keeps its space and the count beside it does
  // not jump twice a second.
  return (
    <View testID="restockMarkTI" style={!isLit && styles.unlit}>
      <Image source={images.iconExclamationMark} style={styles.mark} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingHorizontal: spacings.space25,
    paddingVertical: spacings.space12,
    backgroundColor: colors.backgroundProduct,
  },
  tile: {flexShrink: 1, alignItems: 'center', gap: spacings.space8},
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space32,
  },
  mark: {width: spacings.space10, height: spacings.space18},
  unlit: {opacity: 0},
})
