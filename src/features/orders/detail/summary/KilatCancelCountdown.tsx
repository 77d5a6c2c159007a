/*
 * Shows a countdown above a cancel button whose effect depends on it. Before the end a press
 * explains that the buyer has to wait; afterwards it asks for confirmation and then runs
 * `DoCancelItem`. One `dialog` value drives both dialogs, so they cannot be open together.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {MinutesAndSeconds} from '@/shared/order/MinutesAndSeconds'
import {kilatEndOf} from '@/shared/order/page/rules'
import {PressArea} from '@/ui/buttons/PressArea'
import {useCountdown} from '@/ui/countdown/useCountdown'
import {Spinner} from '@/ui/feedback/Spinner'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DoCancelItem, type Purchase} from '../transactionDetailState'

const CANCEL = 'Batalkan Pesanan'

/** The store's remaining time to process a Proses Kilat item. After that, the buyer may cancel. */
export function KilatCancelCountdown({order, item}: Purchase) {
  const seconds = useCountdown(kilatEndOf(item))
  const cancel = DoCancelItem(item)
  // Holds the dialog that was chosen at the moment of the press. If the time runs out while "wait"
  // is open, it stays "wait", and the next press brings "confirm".
  const [dialog, setDialog] = useState<'wait' | 'confirm'>()
  // With 1 second left a press still gives "wait"; at 0 it gives "confirm", and the border and
  // text change colour with it.
  const isLate = seconds === 0
  const close = () => setDialog(undefined)

  // Closes the dialog first, so the spinner in the button is what shows the progress.
  function confirm() {
    close()
    void cancel.execute({order, item})
  }

  // The button stays pressable before the end, since the press is how the buyer learns why
  // cancelling must wait. It is disabled only while a cancellation runs, which also prevents a
  // second one.
  return (
    <View alignItems="center" gap={spacings.space6}>
      <MinutesAndSeconds seconds={seconds} valueType="fs24fw700Red" />
      <PressArea
        aria-label={CANCEL}
        aria-busy={cancel.loading}
        disabled={cancel.loading}
        onPress={() => setDialog(isLate ? 'confirm' : 'wait')}
        style={[styles.button, isLate && styles.live]}
      >
        {cancel.loading ? (
          <Spinner inline />
        ) : (
          <Text type={isLate ? 'fs12fw400StatusCancel' : 'fs12fw400DarkGrey'}>{CANCEL}</Text>
        )}
      </PressArea>
      <ModalConfirmation
        visible={dialog === 'wait'}
        onRequestClose={close}
        headerText={CANCEL}
        textDesc="Kamu dapat membatalkan pesanan setelah batas waktu proses pesanan berakhir"
        negativeText="OK"
        negativePress={close}
      />
      <ModalConfirmation
        isReverse
        visible={dialog === 'confirm'}
        onRequestClose={close}
        headerText={CANCEL}
        textDesc="Apakah kamu yakin ingin membatalkan pesanan?"
        negativeText="Kembali"
        negativePress={close}
        positiveText={CANCEL}
        positivePress={confirm}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: spacings.space120,
    height: spacings.space32,
    borderWidth: 1,
    borderRadius: radius.round8,
    borderColor: colors.disabled,
  },
  live: {borderColor: colors.statusCanceled},
})
