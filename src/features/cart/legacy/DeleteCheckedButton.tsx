/*
 * Shows the link that asks before the ticked lines are deleted.
 */
import {useState} from 'react'

import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {DoBulkDeleteCart} from '../editing/deleteLines'
import {LEGACY_CART} from '../state/designs'
import {DeleteDialog} from './DeleteDialog'

export function DeleteCheckedButton() {
  // Held here, not in the dialog, because the dialog is mounted only while `isAsking` is true.
  const deletion = DoBulkDeleteCart(LEGACY_CART)
  const [isAsking, setIsAsking] = useState(false)

  return (
    <>
      <Pressable hitSlop={spacings.space10} onPress={() => setIsAsking(true)}>
        <Text type="fs16fw700Primary">Hapus Item</Text>
      </Pressable>
      {isAsking && <DeleteDialog deletion={deletion} onClose={() => setIsAsking(false)} />}
    </>
  )
}
