/*
 * Draws one button of a dialog, outlined unless it is filled, with a spinner in place of its words
 * while it loads. Loading changes only what is drawn and announced: `onPress` stays connected.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'

type Props = {text?: string; isFilled?: boolean; isLoading?: boolean; onPress: () => void}

export function DialogButton({text, isFilled, isLoading, onPress}: Props) {
  // The words are not rendered during loading, so the label is what still names the button for
  // screen readers.
  return (
    <Pressable
      flex
      testID="ModalConfirmationNegativeTI"
      aria-label={text}
      aria-busy={isLoading}
      onPress={() => onPress()}
      style={[styles.button, isFilled && styles.filled]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <Text center type="fs14fw700White">
          {text}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * A minimum height, not a fixed one, lets the button grow when its text wraps.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: spacings.space38,
    marginHorizontal: spacings.space10,
    paddingHorizontal: spacings.space10,
    paddingVertical: spacings.space4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round10,
    borderWidth: 1,
    borderColor: colors.primaryPurple,
  },
  filled: {backgroundColor: colors.primaryPurple, borderColor: colors.textField},
})
