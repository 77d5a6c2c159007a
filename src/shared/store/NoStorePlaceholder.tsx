import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

type Props = {
  /** Runs before the store's pages open. */
  onPressOpen?: () => void
}

/** What a member without a store sees in place of a seller's page. */
export function NoStorePlaceholder({onPressOpen}: Props) {
  function openStore() {
    onPressOpen?.()
    pushRoute('StoreStack')
  }

  return (
    <Empty picture="emptyChat" title="Kamu belum memiliki toko">
      <Button
        preset="button40activesuccess"
        text="Buka Toko"
        onPress={openStore}
        style={styles.button}
      />
    </Empty>
  )
}

const styles = StyleSheet.create({
  button: {minWidth: spacings.space160, marginTop: spacings.space12},
})
