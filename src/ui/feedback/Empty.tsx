/*
 * Centres an optional picture, title, text and further content, in that order, and leaves out what
 * isn't given.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Image} from '../picture/Image'
import {Text} from '../Text'
import {images, type ImageKey} from '../theme/images'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  picture?: ImageKey
  title?: string
  text?: string
  /** Drawn under the text, such as a button. */
  children?: ReactNode
}

/** Says why there is nothing to show, in the middle of the free space. */
export function Empty({picture, title, text, children}: Props) {
  // The texts are tested with a ternary because `title && ...` would yield the empty string
  // itself, and React Native wants strings inside a `Text`.
  return (
    <View style={styles.room}>
      {picture && <Image source={images[picture]} style={styles.picture} />}
      {title ? (
        <Text center role="heading" type="fs20fw700White">
          {title}
        </Text>
      ) : null}
      {text ? (
        <Text center type="fs16fw500DarkGrey">
          {text}
        </Text>
      ) : null}
      {children}
    </View>
  )
}

/**
 * `flexGrow` fills the spare height of the parent, which is what centres the content vertically.
 */
const styles = StyleSheet.create({
  room: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space8,
    padding: spacings.space32,
  },
  picture: {width: spacings.space200, height: spacings.space160, marginBottom: spacings.space8},
})
