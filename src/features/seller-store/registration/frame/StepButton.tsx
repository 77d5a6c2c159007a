/*
 * Draws one of the buttons that lead from step to step. With `prev` the label is fixed and `text`
 * has no effect. A button that is loading is disabled too, so a second press can't send the same
 * request again.
 */
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {fontType} from '@/ui/theme/fonts'

type Props = {
  prev?: boolean
  text?: string
  loading?: boolean
  disabled?: boolean
  onPress: () => void
}

export function StepButton({prev, text = 'Next Step', loading, disabled, onPress}: Props) {
  return (
    <Button
      preset={prev ? 'button48primaryBorder' : 'button48activesuccess'}
      text={prev ? 'Previous Step' : text}
      loading={loading}
      disabled={disabled || loading}
      onPress={() => onPress()}
      textStyle={!prev && fontType[disabled ? 'fs16fw700Black' : 'fs16fw700White']}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({button: {flex: 1}})
