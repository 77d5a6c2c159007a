/*
 * Collects the voucher codes for one order line and hands them to its caller; it sends nothing
 * itself. The typed text lives in a cell for that line, stored by field position. Each render
 * turns it into a list of exactly `count` codes, which feeds the fields, the check on the button
 * and `onSend`.
 */
import {useRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useCell} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {FormField} from '@/ui/form/FormField'
import type {TextInputHandle} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'

import {withoutInvisible} from '../../codes/entry/rules'
import {afTypedCodes} from '../sellerTransactionDetailState'

type Props = {
  visible: boolean
  lineId: string
  count: number
  onClose: () => void
  onSend: (codes: string[]) => void
}

/** One field for each piece that was ordered. Typed codes are kept when the sheet closes. */
export function VoucherCodesSheet({visible, lineId, count, onClose, onSend}: Props) {
  // The cell is chosen by line id, so codes typed for one line don't turn up in the sheet of
  // another.
  const [typed, setTyped] = useCell(afTypedCodes(lineId))
  const fields = useRef<(TextInputHandle | null)[]>([])
  // Fills positions that have no entry yet. With a count of 3 and only the second field typed as
  // 'AB', this gives ['', 'AB', ''], and the button stays disabled until no code is blank.
  const codes = Array.from({length: count}, (_, position) => typed[position] ?? '')

  return (
    <ModalView
      separator
      visible={visible}
      onRequestClose={onClose}
      headerText="Masukkan Kode Voucher"
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.column}
        contentContainerStyle={styles.fields}
      >
        {codes.map((code, position) => (
          <FormField
            key={position}
            ref={field => {
              // React passes null when a field unmounts, so a slot can be empty; that is why
              // `onNext` focuses the next one with `?.`. The last field gets no `onNext`.
              fields.current[position] = field
            }}
            autoComplete="off"
            placeholder={`Kode Voucher ${position + 1}`}
            value={code}
            onChangeText={text =>
              setTyped(others => ({...others, [position]: withoutInvisible(text)}))
            }
            onNext={position + 1 < count ? () => fields.current[position + 1]?.focus() : undefined}
          />
        ))}
      </ScrollView>
      <Button
        preset="button48activesuccess"
        text="Kirim Pesanan"
        disabled={codes.some(code => code.trim() === '')}
        onPress={() => onSend(codes)}
        style={styles.button}
      />
    </ModalView>
  )
}

const styles = StyleSheet.create({
  column: {maxHeight: percentOfHeight(70)},
  fields: {
    gap: spacings.space12,
    paddingHorizontal: spacings.space6,
    paddingVertical: spacings.space16,
  },
  button: {marginHorizontal: spacings.space6},
})
