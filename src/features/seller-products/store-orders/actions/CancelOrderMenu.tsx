/*
 * Takes the seller through cancelling an order line in two steps: a dots button opens a small
 * menu, and its single entry replaces that menu with a form asking for a reason. One state value
 * says which of the two modals is open, so they can't be open together. Confirming sends the
 * cancelled status and the typed reason through the line's status change, and the form closes by
 * itself only if that change reports success.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {OrderSection} from '@/shared/order/page/OrderSection'
import {TransactionStatus} from '@/shared/order/records'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Spinner} from '@/ui/feedback/Spinner'
import {LockedFields} from '@/ui/form/LockedFields'
import {TextInput} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DoChangeStatusTransaction, type Sale} from '../sellerTransactionDetailState'

const CANCEL = 'Batalkan Pesanan'

/** Cancels an order line that waits to be sent. The seller has to give a reason. */
export function CancelOrderMenu(sale: Sale) {
  // Bound to this line. Its `loading` flag locks the reason field and lays a spinner over the
  // form's section while the request runs, so the text can't be edited after it was sent.
  const change = DoChangeStatusTransaction(sale.line)
  // Undefined hides both modals. Choosing the menu's entry sets 'reason', which closes the menu
  // and opens the form in the same update.
  const [sheet, setSheet] = useState<'menu' | 'reason'>()
  // Held here and not cleared by `close`, so the text is still there when the seller goes back and
  // opens the form again. It is lost when this component unmounts.
  const [reason, setReason] = useState('')
  const close = () => setSheet(undefined)

  // The button that calls this is disabled while the reason is an empty string, so a cancellation
  // from here carries at least one character.
  async function cancel() {
    const cancellation = {status: TransactionStatus.cancelled, statusreason: reason}
    // A falsy result leaves the form open with its text, ready for another try.
    if (await change.execute(sale, cancellation)) close()
  }

  return (
    <>
      <Button
        preset="button35borderDarkGrey"
        aria-label="Menu pesanan"
        onPress={() => setSheet('menu')}
      >
        <Icon name="iconDotsGrey" size={spacings.space18} />
      </Button>
      <ModalView visible={sheet === 'menu'} label="Menu pesanan" onRequestClose={close}>
        <Pressable onPress={() => setSheet('reason')} style={styles.entry}>
          <Text type="fs16fw600Red">{CANCEL}</Text>
        </Pressable>
      </ModalView>
      <ModalView
        visible={sheet === 'reason'}
        onRequestClose={close}
        headerText={CANCEL}
        maxHeight={percentOfHeight(100)}
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <OrderSection title="Konfirmasi Alasan Pembatalan">
            <LockedFields when={change.loading}>
              <TextInput
                multiline
                borderActive
                placeholder="Tulis alasan pembatalan"
                value={reason}
                onChangeText={setReason}
                inputStyle={styles.reason}
              />
            </LockedFields>
            {change.loading && (
              <View style={styles.cover}>
                <Spinner />
              </View>
            )}
          </OrderSection>
          <View row gap={spacings.space10}>
            <Button
              preset="button48darkGreyBorder"
              text="Kembali"
              onPress={close}
              style={styles.back}
            />
            <Button
              preset="button48activewarn"
              text="Lanjutkan Pembatalan"
              disabled={reason === ''}
              onPress={() => void cancel()}
              style={styles.proceed}
            />
          </View>
        </ScrollView>
      </ModalView>
    </>
  )
}

/**
 * `cover` is positioned absolutely, so the spinner appears over the field without moving the form.
 * `back` and `proceed` divide the row 1 to 2: of 300 free units they get 100 and 200.
 */
const styles = StyleSheet.create({
  entry: {
    justifyContent: 'center',
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space6,
  },
  form: {gap: spacings.space12, paddingHorizontal: spacings.space6},
  reason: {height: spacings.space110, textAlignVertical: 'top'},
  cover: {position: 'absolute', inset: 0},
  back: {flex: 1},
  proceed: {flex: 2},
})
