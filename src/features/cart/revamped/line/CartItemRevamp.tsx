/*
 * Lays out one cart line: checkbox and product on top, then the note and the action row. An
 * unavailable line loses its checkbox and note but keeps the action row, so it can still be
 * deleted. Ticking goes straight to the cart edits, while dialogs are only requested through
 * onOpen and drawn by whoever owns the list.
 */
import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {tickLine} from '../../editing/cartEdits'
import {REVAMPED_CART} from '../../state/designs'
import {isTicked} from '../../state/rules'
import type {CartProductRecord} from '../../state/types'
import {CartCheckboxRevamp, CHECKBOX_WIDTH} from '../CartCheckboxRevamp'
import type {LineDialog} from './LineDialogs'
import {LineProduct} from './LineProduct'
import {NotesSection} from './NotesSection'
import {QtySection} from './QtySection'

type Props = {
  line: CartProductRecord
  /** The product is out of stock, or its store is closed. */
  isUnavailable: boolean
  onOpen: (dialog: LineDialog) => void
}

/**
 * Where the checkbox is missing, the flush padding takes over its place at the left edge. The
 * separator needs isLast to be exactly true, so a record without that field draws none.
 */
export function CartItemRevamp({line, isUnavailable, onOpen}: Props) {
  return (
    <View testID="cartLineTI" style={styles.line}>
      <View row style={isUnavailable && styles.flush}>
        {!isUnavailable && (
          <CartCheckboxRevamp
            label={`Pilih ${line.product_name}`}
            checked={isTicked(line)}
            onChange={checked => tickLine(REVAMPED_CART, line.id, checked)}
          />
        )}
        <LineProduct line={line} isUnavailable={isUnavailable} />
      </View>
      <View style={[styles.footer, isUnavailable ? styles.flush : styles.indented]}>
        {!isUnavailable && (
          <NotesSection line={line} onPress={() => onOpen({kind: 'note', line})} />
        )}
        {/* The list reuses its rows. The key keeps a focused field or a spinner from passing to
            another line. */}
        <QtySection key={line.id} line={line} isUnavailable={isUnavailable} onOpen={onOpen} />
      </View>
      {line.isLast === true && <View style={styles.separator} />}
    </View>
  )
}

/**
 * The indent reuses the checkbox's own width, so the footer stays aligned with the product beside
 * the box when that width changes.
 */
const styles = StyleSheet.create({
  line: {paddingTop: spacings.space12, backgroundColor: colors.backgroundProduct},
  footer: {gap: spacings.space2, paddingVertical: spacings.space6, paddingRight: spacings.space16},
  flush: {paddingLeft: spacings.space16},
  indented: {paddingLeft: CHECKBOX_WIDTH},
  separator: {height: spacings.space1, backgroundColor: colors.primary, opacity: 0.3},
})
