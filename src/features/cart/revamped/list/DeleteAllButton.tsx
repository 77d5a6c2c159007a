/*
 * Asks for confirmation before a bulk delete and keeps the dialog open while the request runs. The
 * isUnavailable flag is passed on unchanged and decides which lines are deleted; when it is left
 * out, the ticked ones go.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {DoBulkDeleteCart} from '../../editing/deleteLines'
import {REVAMPED_CART} from '../../state/designs'
import {DeleteConfirmation} from '../DeleteConfirmation'

/** Deletes the ticked lines, or with `isUnavailable` all that cannot be bought. */
export function DeleteAllButton({isUnavailable}: {isUnavailable?: boolean}) {
  const [isAsking, setAsking] = useState(false)
  const bulkDelete = DoBulkDeleteCart(REVAMPED_CART)

  // The dialog closes only after a truthy result. Otherwise it stays open, so the user can confirm
  // again or cancel without starting over.
  async function confirm() {
    if (await bulkDelete.execute({isUnavailable})) setAsking(false)
  }

  return (
    <>
      <Pressable onPress={() => setAsking(true)} style={styles.button}>
        <Icon name="iconTrashGrey" size={spacings.space16} />
        <Text type="fs14fw600DarkGrey">Hapus Semua</Text>
      </Pressable>
      <DeleteConfirmation
        visible={isAsking}
        isDeleting={bulkDelete.loading}
        onConfirm={confirm}
        onClose={() => setAsking(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space4,
    height: spacings.space35,
    paddingHorizontal: spacings.space16,
  },
})
