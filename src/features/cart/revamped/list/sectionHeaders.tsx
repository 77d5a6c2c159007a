/*
 * Provides the headings that divide the cart list into products that can be bought and those that
 * can't. The first heading carries the box that ticks everything and a delete button for the
 * ticked lines; the second deletes all unavailable lines, whatever is ticked.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {tickAll} from '../../editing/cartEdits'
import {sShownCheckAll} from '../../editing/shownCart'
import {aCartLists, aSubTotal} from '../../state/cells'
import {REVAMPED_CART} from '../../state/designs'
import {onlyOpenStores} from '../../state/rules'
import {CartCheckboxRevamp} from '../CartCheckboxRevamp'
import {DeleteAllButton} from './DeleteAllButton'

export function AvailableHeader() {
  const hasOpenStore = onlyOpenStores(useCellValue(aCartLists)).length > 0
  const isAllTicked = useCellValue(sShownCheckAll)
  const subtotal = useCellValue(aSubTotal)

  // The wrapper around the checkbox stays even when no store is open, so the delete button keeps
  // its place on the right. A subtotal above 0 stands for "something is ticked" when deciding
  // whether to offer deletion.
  return (
    <View row style={styles.header}>
      <View flex alignItems="flex-start">
        {hasOpenStore && (
          <CartCheckboxRevamp
            label="Pilih semua"
            checked={isAllTicked}
            onChange={checked => tickAll(REVAMPED_CART, checked)}
          >
            <Text type="fs16fw600White">Pilih semua</Text>
          </CartCheckboxRevamp>
        )}
      </View>
      {subtotal > 0 && <DeleteAllButton />}
    </View>
  )
}

export function UnavailableHeader() {
  return (
    <View row marginTop={spacings.space12} style={styles.header}>
      <Text wrap role="heading" type="fs16fw700White" style={styles.title}>
        Daftar produk tidak bisa diproses
      </Text>
      <DeleteAllButton isUnavailable />
    </View>
  )
}

export function UnavailableReason({title}: {title: string}) {
  return (
    <Text role="heading" type="fs14fw700Red" marginTop={spacings.space8} style={styles.title}>
      {title}
    </Text>
  )
}

/**
 * The minimum height keeps the first heading from collapsing when neither of its controls is
 * shown.
 */
const styles = StyleSheet.create({
  header: {alignItems: 'center', minHeight: spacings.space44, paddingTop: spacings.space6},
  title: {paddingLeft: spacings.space16},
})
