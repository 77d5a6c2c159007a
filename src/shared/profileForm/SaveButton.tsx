import {Keyboard, StyleSheet} from 'react-native'

import {useCloseScreen} from '@/core/navigation/useCloseScreen'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'

type Props = {
  loading: boolean
  /** Absent while there is nothing to save. True when the save went through. */
  onSave: (() => Promise<boolean | void>) | undefined
}

/** "Simpan" under a form. A save that went through closes the screen, also under another. */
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
