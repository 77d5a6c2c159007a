/*
 * Shows the wishlist with a switch for selecting several products and a button to remove them
 * together. The mode and the ticks live in shared cells, which the rows read as well, so neither
 * is passed down as a prop. The button counts the ticks and opens a question, whose confirmation
 * runs the removal.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {TextLink} from '@/ui/buttons/TextLink'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {RemovalConfirmation} from './RemovalConfirmation'
import {aIsWishlistSet, DoRemoveSelection, setSelectMode, sWishlistSelection} from './screenState'
import {useWishlist} from './useWishlist'
import {WishlistList} from './WishlistList'

export function Wishlist() {
  return (
    <Screen edges={['bottom']}>
      <WishlistScreen />
    </Screen>
  )
}

function WishlistScreen() {
  const list = useWishlist()
  const isSelecting = useCellValue(aIsWishlistSet)
  // Without rows, the switch and the bulk button both disappear, even if the mode is still on.
  const hasRows = list.rows.length > 0

  // The cell outlives this screen, so without the reset on unmount the next visit would open in
  // selection mode.
  useMountEffect(() => () => setSelectMode(false))

  return (
    <>
      {hasRows && (
        <TextLink
          text={isSelecting ? 'Batalkan' : 'Atur'}
          type="fs16fw700Primary"
          onPress={() => setSelectMode(!isSelecting)}
          style={styles.modeSwitch}
        />
      )}
      <WishlistList list={list} />
      {hasRows && isSelecting && <BulkRemoval />}
    </>
  )
}

function BulkRemoval() {
  const count = useCellValue(sWishlistSelection).length
  const [isAsking, setAsking] = useState(false)
  // Held outside the dialog, so a question that is cancelled and opened again still shows a
  // running removal as busy.
  const removal = DoRemoveSelection()

  return (
    <>
      <Button
        preset="button48activeBig"
        text={`Hapus ${count} Produk`}
        disabled={count === 0}
        onPress={() => setAsking(true)}
        style={styles.remove}
      />
      {isAsking && (
        <RemovalConfirmation
          question={`Yakin untuk menghapus ${count} item ini?`}
          isBusy={removal.loading}
          remove={removal.execute}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  modeSwitch: {
    alignSelf: 'flex-end',
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
  },
  remove: {marginHorizontal: spacings.space16, marginVertical: spacings.space12},
})
