import {Keyboard, StyleSheet} from 'react-native'

import {useCloseScreen} from '@/core/navigation/useCloseScreen'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'

type Props = {
  loading: boolean
  /**
   * Saves the form and returns whether that succeeded. Undefined while there is nothing to save.
   */
  onSave: (() => Promise<boolean | void>) | undefined
}

/**
 * The button under a form. A successful save closes the form's screen, even if another one lies
 * above it by then.
 */
export function SaveButton({loading, onSave}: Props) {
  const screen = useCloseScreen()

  async function save() {
    Keyboard.dismiss()
    if (await onSave?.()) screen.close()
  }

  return (
    <Button
      preset="button50activesuccess"
      text="Simpan"
      disabled={!onSave}
      loading={loading}
      onPress={() => void save()}
      style={styles.save}
    />
  )
}

const styles = StyleSheet.create({
  save: {marginHorizontal: spacings.space24, marginVertical: spacings.space12},
})
