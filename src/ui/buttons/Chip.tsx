/*
 * Draws a pill with a text and an icon, and hands its `id` back when pressed. The whole pill is
 * the press area, not just the icon.
 */
import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'

import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {Pressable} from './Pressable'

/**
 * `Id` is inferred from `id`, so `onPress` receives the same type without a cast.
 */
type Props<Id> = {
  text: string
  id: Id
  onPress: (id: Id) => void
  /** Draws the plus instead of the ×. */
  isAddRightIcon?: boolean
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

/** A chosen entry with a × to remove it, or an entry with a plus to add it. */
export function Chip<Id>({text, id, onPress, isAddRightIcon, style, styleText}: Props<Id>) {
  // The label names the action as well as the entry: "Hapus Bayar", or "Tambah Bayar" with the
  // plus.
  return (
    <Pressable
      aria-label={`${isAddRightIcon ? 'Tambah' : 'Hapus'} ${text}`}
      onPress={() => onPress(id)}
      style={[styles.pill, style]}
    >
      <Text numberOfLines={1} type="fs14fw600White" style={[styles.label, styleText]}>
        {text}
      </Text>
      <Icon name={isAddRightIcon ? 'iconPlusWhite' : 'iconCross'} size={spacings.space10} />
    </Pressable>
  )
}

/**
 * The label may shrink within the pill's `maxWidth`, so a long text is cut to one line and the
 * icon keeps its place.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    maxWidth: '100%',
    minHeight: spacings.space30,
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space4,
    borderRadius: radius.round8,
    backgroundColor: colors.blueButton,
  },
  label: {flexShrink: 1},
})
