/*
 * Layers a full-size picture under a transparent `Screen`. The picture comes first, so the content
 * is drawn over it.
 */
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'

import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {View} from '@/ui/View'

type Props = Pick<ComponentProps<typeof Screen>, 'edges' | 'children'>

/** A screen with the sign-in picture behind it, also behind the system's bars. */
export function IllustratedScreen(props: Props) {
  // The background colour follows the spread props, so the screen stays transparent and can't hide
  // the picture.
  return (
    <View flex backgroundColor={colors.background}>
      <Image source={images.loginBG1} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Screen {...props} backgroundColor={colors.transparent} />
    </View>
  )
}
