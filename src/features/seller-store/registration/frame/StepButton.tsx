import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'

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
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({button: {flex: 1}})
