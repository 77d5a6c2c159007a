/*
 * Holds the two pieces that the sections for Instant and Proses Kilat share: a switch beside its
 * picture, and a framed box under a fixed warning heading. Neither keeps state, so the caller
 * decides what is on or locked.
 */
import type {ComponentProps, ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {ToggleSwitch} from '@/ui/buttons/ToggleSwitch'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images, type ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Whatever `ToggleSwitch` accepts can be given here and is passed on, except `picture` and `note`,
 * which are used here. `isEditProfile` stands before the spread, so a caller can still override
 * it.
 */
type SwitchProps = ComponentProps<typeof ToggleSwitch> & {picture: ImageKey; note: string}

/** The switch for Instant or Proses Kilat. `note` says what the label promises to buyers. */
export function LabelSwitch({picture, note, ...props}: SwitchProps) {
  return (
    <>
      <View row alignItems="center" justifyContent="space-between">
        <Image source={images[picture]} style={styles.picture} />
        <ToggleSwitch isEditProfile {...props} />
      </View>
      <Text type="fs14fw500DarkGrey">{note}</Text>
    </>
  )
}

export function AttentionBox({children}: {children: ReactNode}) {
  return (
    <View style={styles.box}>
      <Text type="fs16fw700TextWarning">Perhatian</Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: {width: spacings.space90, height: spacings.space28},
  box: {
    gap: spacings.space4,
    padding: spacings.space10,
    borderWidth: 1,
    borderColor: colors.textField,
    borderRadius: radius.round8,
  },
})
