/*
 * Draws an icon, one or two lines of text and an arrow inside a border. It holds no state: the
 * parent supplies the texts and the picture, and opens the actual choice in `onPress`. `isPayment`
 * changes only how the icon is drawn, as a larger `MethodLogo` or as a small plain image.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Image, type ImageSource} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MethodLogo} from './MethodLogo'

type Props = {
  title: string
  /**
   * If there is none, the title gets vertical padding instead, which makes up for the missing
   * line.
   */
  secondTitle?: string
  icon: ImageSource
  /** The icon is a payment method's logo, and needs a white tile. */
  isPayment?: boolean
  /**
   * Blocks the press and also fades the row.
   */
  disabled?: boolean
  onPress: () => void
}

/** A framed row with the chosen promo or payment method. A press lets the member choose another. */
export function SelectButton({title, secondTitle, icon, isPayment, disabled, onPress}: Props) {
  return (
    <Pressable
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.frame, disabled && styles.disabled]}
    >
      {isPayment ? (
        <MethodLogo source={icon} size={spacings.space40} />
      ) : (
        <Image source={icon} resizeMode="contain" style={styles.icon} />
      )}
      <View flex paddingVertical={!secondTitle && spacings.space6}>
        <Text type="fs14fw600White">{title}</Text>
        {secondTitle ? <Text type="fs12fw600Primary">{secondTitle}</Text> : null}
      </View>
      <Icon name="iconArrowRightWhite" size={spacings.space14} />
    </Pressable>
  )
}

/**
 * `disabled` comes after `frame` in the style list, so its border colour replaces the primary one.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    paddingVertical: spacings.space6,
    paddingHorizontal: spacings.space12,
    borderWidth: 1,
    borderRadius: radius.round10,
    borderColor: colors.primary,
  },
  disabled: {borderColor: colors.textField, opacity: 0.6},
  icon: {width: spacings.space18, height: spacings.space18},
})
