/*
 * Two sheets for one voucher code: the first takes it off sale, the second shows the withdrawal
 * reason stored with it. Withdrawing has two steps inside the same sheet, a choice of reason and
 * then a confirmation, and nothing is sent before the second. The request runs in the task from
 * `DoManageReasonVoucher`, which reports a failure in a snackbar and reloads the codes, so the
 * sheet can close without waiting for the result.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {PressArea} from '@/ui/buttons/PressArea'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {SellerVoucherCode} from '../voucherCodeApi'
import {DoManageReasonVoucher} from '../voucherCodeState'

/** The server expects exactly these texts, including the blank at the end of the last one. */
const REASONS = ['Kode terjual di luar NXA', 'Salah Input Kode', 'Kode Expired', 'Lainnya ']

/**
 * `onClose` has to make the parent stop rendering the sheet: both sheets keep `visible` on and
 * can't hide themselves.
 */
type Props = {variationId: string; code: SellerVoucherCode; onClose: () => void}

/** Takes a code off sale, after asking for a reason and a confirmation. */
export function VoucherWithdrawModal({variationId, code, onClose}: Props) {
  // Also decides the step: while it is undefined, the sheet lists the reasons, otherwise it asks
  // for confirmation. "Kembali" clears it, which leads back to the list.
  const [reason, setReason] = useState<string>()
  const withdrawal = DoManageReasonVoucher()

  function withdraw(chosen: string) {
    // While another code is being withdrawn, `execute` does nothing. So the sheet stays open, and
    // the seller can press again.
    if (withdrawal.loading) return
    // Must stay below the check, or a press during another withdrawal would close the sheet with
    // nothing sent.
    onClose()
    // The server gets only the code's id and the reason. The task needs `variationId` to search
    // for the code if the answer is lost.
    void withdrawal.execute(variationId, code, chosen)
  }

  return (
    <ModalView
      visible
      headerText={reason ? 'Konfirmasi' : 'Berikan Alasan Penarikan'}
      onRequestClose={onClose}
    >
      <View style={styles.body}>
        <Text center type="fs18fw700Primary">
          {code.voucher_value}
        </Text>
        {reason ? (
          <>
            <Text center type="fs16fw500White">
              Apakah anda yakin untuk menonaktifkan kode voucher ini?
            </Text>
            <Text center type="fs16fw500DarkGrey">{`Alasan : ${reason}`}</Text>
            <View row gap={spacings.space12} marginTop={spacings.space8}>
              <Button
                preset="button40activesuccess"
                text="Konfirmasi"
                loading={withdrawal.loading}
                onPress={() => withdraw(reason)}
                style={styles.button}
              />
              <Button
                preset="button40whiteBorder"
                text="Kembali"
                onPress={() => setReason(undefined)}
                style={styles.button}
              />
            </View>
          </>
        ) : (
          <View>
            {REASONS.map(offered => (
              <PressArea key={offered} onPress={() => setReason(offered)} style={styles.reason}>
                <Icon name="iconArrowGrey" size={spacings.space14} />
                <Text type="fs16fw500White">{offered}</Text>
              </PressArea>
            ))}
          </View>
        )}
      </View>
    </ModalView>
  )
}

/**
 * Sends nothing and doesn't check the code's status, so the caller decides for which codes it
 * opens.
 */
export function VoucherWithdrawReasonModal({code, onClose}: Props) {
  return (
    <ModalView visible headerText="Alasan Penarikan" onRequestClose={onClose}>
      <View style={styles.body}>
        <Text center type="fs16fw700White">{`Kode: ${code.voucher_value}`}</Text>
        <Text center type="fs16fw500DarkGrey">
          {code.voucher_withdrawal_reason}
        </Text>
      </View>
    </ModalView>
  )
}

const styles = StyleSheet.create({
  body: {gap: spacings.space8, padding: spacings.space6},
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space48,
  },
  button: {flex: 1},
})
