/*
 * Draws the pieces of the complaint dialog: the picture, the texts and the two buttons. They take
 * what `complaintModalContent` chose and handle a missing picture, subtitle or button text
 * themselves, so the dialog can place them without conditions. Both buttons share one
 * implementation and differ only in their look.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ComplaintModalContent} from './complaintModalState'

export function TopImage({source}: {source?: number}) {
  // The card has no padding at the top, so without a picture this spacer keeps the texts off its
  // edge.
  if (!source) return <View height={spacings.space24} />
  return <Image source={source} style={styles.image} />
}

export function Texts({content, loading}: {content: ComplaintModalContent; loading?: boolean}) {
  // Replaces the title and the subtitle together. The buttons aren't part of this piece and stay
  // visible below the spinner.
  if (loading) {
    return <ActivityIndicator aria-label="Memuat" size="large" color={colors.primaryPurple} />
  }

  return (
    <View gap={spacings.space8} paddingHorizontal={spacings.space12}>
      <Text center aria-live="polite" type="fs16fw600White">
        {content.modalText}
      </Text>
      {content.modalSubtitle ? (
        <Text center type="fs12fw400White">
          {content.modalSubtitle}
        </Text>
      ) : null}
    </View>
  )
}

type ButtonProps = {text?: string; disabled?: boolean; onPress: () => void}

/**
 * The look belongs to the side, not to the meaning: for "CloseModeration" the outlined button says
 * "no" and the filled one on the right says "yes".
 */
export const ButtonLeft = (props: ButtonProps) => <ModalButton {...props} isOutlined />

export const ButtonRight = (props: ButtonProps) => <ModalButton {...props} />

function ModalButton({text, disabled, onPress, isOutlined}: ButtonProps & {isOutlined?: boolean}) {
  // A kind that needs a single button leaves the other text out. The row's `space-evenly` then
  // centres the one that remains.
  if (!text) return null

  return (
    <Button
      preset="button48active"
      text={text}
      disabled={disabled}
      onPress={() => onPress()}
      textStyle={isOutlined ? fontType.fs16fw400DarkGrey : fontType.fs16fw400White}
      style={[styles.button, isOutlined ? styles.outlined : styles.filled, disabled && styles.dead]}
    />
  )
}

const styles = StyleSheet.create({
  image: {
    width: spacings.space54,
    height: spacings.space52,
    alignSelf: 'center',
    marginVertical: spacings.space20,
  },
  button: {width: '45%'},
  filled: {backgroundColor: colors.primaryPurple},
  outlined: {
    borderWidth: 1,
    borderColor: colors.darkGrey,
    backgroundColor: colors.backgroundImage,
    shadowOpacity: 0,
    elevation: 0,
  },
  dead: {opacity: 0.5},
})
