/*
 * Stacks a picture, a title, a text and a button in one scrolling page. The caller passes the
 * button ready-made, so the layout has no part in what a press does or how loading is shown.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images, type ImageKey} from '@/ui/theme/images'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {picture: ImageKey; title: string; text: string; button: ReactNode}

/** The layout of the onboarding's first and last page. */
export function Milestone({picture, title, text, button}: Props) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Image source={images[picture]} style={styles.picture} />
      <View gap={spacings.space8}>
        <Text center role="heading" type="fs24fw700White">
          {title}
        </Text>
        <Text center type="fs16fw500White">
          {text}
        </Text>
      </View>
      {button}
    </ScrollView>
  )
}

/**
 * `flexGrow` makes the page at least as tall as the screen, so short content is centred and longer
 * content can still scroll.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, justifyContent: 'center', gap: spacings.space24, padding: spacings.space24},
  picture: {width: '100%', height: percentOfHeight(32)},
})
