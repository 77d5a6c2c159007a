/*
 * Draws the shared frame of the photo and video sections of the post form. The section passes its
 * state in as props: `onPress` opens it from the header row, `eraser` sits beside that row, and
 * `children` is the opened content below. Nothing is stored here, so what is shown follows from
 * the props alone.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  icon: ImageKey
  label: string
  /**
   * Reaches the header row only. The eraser and the children are placed outside that PressArea, so
   * an open card can still be emptied.
   */
  disabled: boolean
  onPress: () => void
  eraser: ReactNode
  children: ReactNode
}

/** The card for photos or for a video link in the post form. */
export function MediaCard({icon, label, disabled, onPress, eraser, children}: Props) {
  return (
    <View style={styles.card}>
      <View row alignItems="center">
        <PressArea flex aria-label={label} disabled={disabled} onPress={onPress} style={styles.row}>
          <Icon name={icon} size={spacings.space25} color={colors.white} />
          <Text type="fs16fw600White">{label}</Text>
        </PressArea>
        {eraser}
      </View>
      {children}
    </View>
  )
}

type EraseProps = {visible: boolean; label: string; onPress: () => void}

export function EraseSection({visible, label, onPress}: EraseProps) {
  if (!visible) return null

  return (
    <PressArea aria-label={label} hitSlop={spacings.space10} onPress={onPress}>
      <Icon name="iconCloseCircle" size={spacings.space25} />
    </PressArea>
  )
}

/**
 * The vertical padding belongs to the row, not the card, so it adds to the area that can be
 * pressed.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: spacings.space20,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundCard,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space20,
    paddingVertical: spacings.space14,
  },
})
