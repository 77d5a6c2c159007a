/*
 * Supplies the headings and boxes that the label components share. `SectionTitle` and `Panel` know
 * nothing of labels, while `FeatureHeader` takes its wording and badge from `LabelTexts`. `Terms`
 * puts the first two around a ready-made text.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {LabelTexts} from '../texts'

export function SectionTitle({text}: {text: string}) {
  return (
    <Text center role="heading" type="fs20fw700White">
      {text}
    </Text>
  )
}

/**
 * `inner` picks the second background, for a panel nested in another as in the request form.
 */
export function Panel({inner, children}: {inner?: boolean; children: ReactNode}) {
  return (
    <View
      backgroundColor={inner ? colors.backgroundImage : colors.backgroundProduct}
      style={styles.panel}
    >
      {children}
    </View>
  )
}

/**
 * The visible text says only "Fitur" and the rest is an image, so the row forms one accessible
 * heading whose `aria-label` adds the name: "Fitur Instant".
 */
export function FeatureHeader({texts}: {texts: LabelTexts}) {
  return (
    <View gap={spacings.space12} marginTop={spacings.space8}>
      <View
        size="normal"
        accessible
        role="heading"
        aria-label={`Fitur ${texts.name}`}
        style={styles.heading}
      >
        <Text type="fs30fw700White">Fitur</Text>
        <Image source={images[texts.badge]} style={styles.badge} />
      </View>
      <Text center type="fs16fw500DarkGrey">
        {texts.description}
      </Text>
    </View>
  )
}

export function Terms({text}: {text: string}) {
  return (
    <Panel>
      <SectionTitle text="Syarat & Ketentuan" />
      <Text type="fs14fw500DarkGrey">{text}</Text>
    </Panel>
  )
}

const styles = StyleSheet.create({
  panel: {gap: spacings.space12, padding: spacings.space16, borderRadius: radius.round12},
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space10,
  },
  badge: {width: spacings.space120, height: spacings.space40},
})
