import {StyleSheet} from 'react-native'

import type {ScreenProps} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {aVoucherPinVerification} from '../../state'
import {useVoucherPinGate} from '../pin/useVoucherPinGate'
import {VoucherPinGate} from '../pin/VoucherPinGate'
import {VoucherCodeList} from './VoucherCodeList'

/** Lists the voucher codes of one product variation, once the seller has typed the PIN. */
export function Voucher({route}: ScreenProps<'Voucher'>) {
  const {variationId} = route.params
  const pin = useCellValue(aVoucherPinVerification)

  return (
    <Screen edges={['bottom']}>
      {pin ? <VoucherCodeList variationId={variationId} /> : <Locked variationId={variationId} />}
    </Screen>
  )
}

/** Asks for the PIN, which is never saved and so is missing after a restart. */
function Locked({variationId}: {variationId: string}) {
  const gate = useVoucherPinGate()

  return (
    <Empty picture="iconBadgePobbo" text="Masukkan PIN untuk melihat kode voucher">
      <Button
        preset="button48activeBig"
        text="Masukkan PIN"
        onPress={() => gate.start(variationId)}
        style={styles.button}
      />
      <VoucherPinGate gate={gate} />
    </Empty>
  )
}

const styles = StyleSheet.create({
  button: {minWidth: spacings.space200, marginTop: spacings.space12},
})
