/*
 * Makes the photo of a cart line and the texts beside it one pressable area that opens the
 * product's page. The caller gives the texts as children and shapes the area and the photo through
 * two styles, which follow the shared ones and so win where both set the same property.
 */
import type {ReactNode} from 'react'
import {StyleSheet, type ViewStyle} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {pageParamsOf} from '@/shared/product/productFacts'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {CartProductRecord} from '../state/types'

type Props = {
  line: CartProductRecord
  /** Dims the photo. */
  isUnavailable?: boolean
  style: ViewStyle
  photoStyle: ViewStyle
  /** The texts beside the photo. */
  children: ReactNode
}

export function ProductLink({line, isUnavailable, style, photoStyle, children}: Props) {
  // The `id` of a cart line names the line, not the product, so the variation's id must come after
  // the spread to replace it. An unavailable line gets the veil but can still be pressed.
  return (
    <Pressable
      flex
      onPress={() =>
        pushRoute('ProductDetail', pageParamsOf({...line, id: String(line.product_variation_id)}))
      }
      style={[styles.link, style]}
    >
      <View style={[styles.photo, photoStyle]}>
        <Image source={{uri: line.product_photo}} resizeMode="cover" />
        {isUnavailable && <View style={styles.veil} />}
      </View>
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', gap: spacings.space12},
  photo: {overflow: 'hidden', backgroundColor: colors.backgroundImage},
  veil: {position: 'absolute', inset: 0, backgroundColor: colors.grayscaleDisabled},
})
