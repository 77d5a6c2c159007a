import {StyleSheet, View} from 'react-native'

import {Image, type ImageProps} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'
import {display, spacings} from '@/ui/theme/metrics'

type Labels = {isInstant: boolean; isKilat: boolean}

type CornerProps = {
  style?: ImageProps['style']
  right?: number
}

/** The "Instant" label in the top right corner of its parent. */
export function InstantBadge({
  isFastShipping,
  style = styles.instant,
  right,
}: CornerProps & {isFastShipping?: boolean}) {
  if (!isFastShipping) return null
  return (
    <Image testID="instantBadgeTI" source={images.badgeInstant} style={inCorner(style, right)} />
  )
}

/** The "Proses Kilat" label in the top right corner of its parent. */
export function KilatBadge({
  isKilat,
  style = styles.kilat,
  right,
}: CornerProps & {isKilat?: boolean}) {
  if (!isKilat) return null
  return (
    <Image testID="kilatBadgeTI" source={images.tenMinutesBlue} style={inCorner(style, right)} />
  )
}

const inCorner = (style: CornerProps['style'], right?: number) => [
  styles.corner,
  right ? {right} : undefined,
  style,
]

/** The corner has room for one label. A product with both labels gets "Proses Kilat". */
export function CornerBadge({isInstant, isKilat}: Labels) {
  if (isKilat) return <KilatBadge isKilat />
  return <InstantBadge isFastShipping={isInstant} style={styles.kilat} />
}

/**
 * The label below a product's name. A product with both labels shows "Instant" here, unlike in
 * `CornerBadge`.
 */
export function ServiceBadge({isInstant, isKilat}: Labels) {
  if (!isInstant && !isKilat) return null
  return (
    <Image
      testID={isInstant ? 'instantBadgeTI' : 'kilatBadgeTI'}
      source={isInstant ? images.badgeInstant : images.tenMinutesBlue}
      style={styles.service}
    />
  )
}

const BADGE_ROW_HEIGHT = spacings.space20

/**
 * The labels side by side. Without any, the row keeps its height, so that all cards are equally
 * high.
 */
export function BadgeRow({isInstant, isKilat}: Labels) {
  return (
    <View style={styles.row}>
      {isInstant && (
        <Image testID="instantBadgeTI" source={images.badgeInstant} style={styles.inRow} />
      )}
      {isKilat && (
        <Image testID="kilatBadgeTI" source={images.tenMinutesBlue} style={styles.inRow} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  corner: {position: 'absolute', top: spacings.space4, right: spacings.space4, zIndex: 99},
  instant: {width: display.halfScreenWidth * 0.22, height: display.halfScreenWidth * 0.06},
  kilat: {width: spacings.space50, height: spacings.space15},
  service: {width: spacings.space55, height: spacings.space20},
  row: {flexDirection: 'row', height: BADGE_ROW_HEIGHT, gap: spacings.space4},
  inRow: {width: spacings.space60, height: BADGE_ROW_HEIGHT, flexShrink: 1},
})
