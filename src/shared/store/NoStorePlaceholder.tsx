import {StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

import {AwaitProfile} from './AwaitProfile'

type Props = {
  /** Called when "Buka Toko" is pressed, before the seller's pages open. */
  onPressOpen?: () => void
}

/**
 * Replaces a seller's page for a member without a store. Shows a spinner until the profile has
 * loaded.
 */
export function NoStorePlaceholder({onPressOpen}: Props) {
  const isKnown = useCellValue(aProfileData) !== null
  if (!isKnown) return <AwaitProfile />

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
