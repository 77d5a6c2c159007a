/*
 * Draws what can stand at the sides of a text input: an icon, the "+62" prefix and the eye of a
 * password. No part keeps state: the caller owns `isShown` and flips it in `onPress`.
 */
import type {ComponentType} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {Image, type ImageProps, type ImageSource} from '../picture/Image'
import {Text} from '../Text'
import {spacings} from '../theme/metrics'
import {View} from '../View'

export type InputIcon = ComponentType | ImageSource

export function SideIcon({icon: Drawing, style}: {icon?: InputIcon; style: ImageProps['style']}) {
  if (!Drawing) return null
  // A component is a function and draws itself without `style`; anything else goes to `Image` as
  // its source.
  return typeof Drawing === 'function' ? <Drawing /> : <Image source={Drawing} style={style} />
}

export function CountryCodePrefix({style}: {style: StyleProp<ViewStyle>}) {
  return (
    <View testID="countryCodeTI" style={style}>
      <Text type="fs16fw600DarkGrey">+62</Text>
    </View>
  )
}

type PasswordViewerProps = {isShown: boolean; onPress: () => void; style: StyleProp<ViewStyle>}

/**
 * The label names what a press will do, while the icon shows the present state.
 */
export function PasswordViewer({isShown, onPress, style}: PasswordViewerProps) {
  return (
    <PressArea
      testID="passwordViewerTI"
      aria-label={isShown ? 'Sembunyikan sandi' : 'Tampilkan sandi'}
      onPress={onPress}
      style={style}
    >
      <Icon name={isShown ? 'iconShow' : 'iconHide'} size={spacings.space25} />
    </PressArea>
  )
}
