/*
 * Offers the actions for one product row and passes the row's variation id to the callback of the
 * chosen one. The menu is visible for as long as it is rendered, and choosing an entry doesn't
 * call `onClose`, so the parent has to take it away. The entry for voucher codes depends on
 * `isInstant`.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import type {MyProductRow} from '../myProductApi'
import {isInstant} from '../rules'

type Props = {
  row: MyProductRow
  onEdit: (variationId: string) => void
  onCodes: (variationId: string) => void
  onDelete: (variationId: string) => void
  onClose: () => void
}

export function MyProductActionMenu({row, onEdit, onCodes, onDelete, onClose}: Props) {
  const id = row.variation_id

  return (
    <ModalView visible label="Menu produk" onRequestClose={onClose}>
      <Pressable onPress={() => onEdit(id)} style={[styles.entry, styles.underlined]}>
        <Text type="fs16fw600White">Ubah Produk</Text>
      </Pressable>
      {isInstant(row) && (
        <Pressable onPress={() => onCodes(id)} style={[styles.entry, styles.underlined]}>
          <Text type="fs16fw600White">Kelola Kode Voucher</Text>
        </Pressable>
      )}
      <Pressable onPress={() => onDelete(id)} style={styles.entry}>
        <Text type="fs16fw600Red">Hapus Produk</Text>
      </Pressable>
    </ModalView>
  )
}

/**
 * The last entry goes without `underlined`, as nothing follows that it would have to be divided
 * from.
 */
const styles = StyleSheet.create({
  entry: {paddingHorizontal: spacings.space6, paddingVertical: spacings.space16},
  underlined: {borderBottomWidth: 1, borderColor: colors.backgroundImage},
})
