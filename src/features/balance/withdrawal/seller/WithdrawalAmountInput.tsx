/*
 * Shows the store's amount field with its error text and the box for withdrawing everything. The
 * amount and its problem are worked out by the parent; this component decides which message is
 * shown. While an earlier withdrawal is on hold, the input is disabled and the box is hidden, so
 * the amount cannot be changed here.
 */
import {AmountInput} from '@/ui/input/AmountInput'
import {Text} from '@/ui/Text'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {WithdrawAllCheckbox} from '../parts'
import type {AmountProblem} from '../rules'
import type {AmountChoice} from '../useAmount'

const ON_HOLD = 'Penarikan dana kamu sedang diproses.'

/**
 * The record covers each kind of problem, so a new kind does not compile until it has a text.
 */
const ERRORS: Record<AmountProblem, string> = {
  belowMinimum: 'Minimum penarikan saldo yaitu Rp. 20.000',
  aboveMaximum: 'Maksimum penarikan saldo yaitu < Rp. 1 Milyar',
  aboveBalance: 'Saldo anda kurang. Silakan isi saldo atau masukkan nominal lebih rendah.',
}

type Props = {
  amount: AmountChoice
  problem?: AmountProblem
  /** An earlier withdrawal has not been paid out yet. */
  isOnHold: boolean
}

export function WithdrawalAmountInput({amount, problem, isOnHold}: Props) {
  // An untouched field starts below the minimum, so the problem is shown just for a typed amount.
  // The parent's button is disabled by the problem either way.
  const typingError = amount.isTyped && problem ? ERRORS[problem] : undefined
  // The hold comes first, since correcting the amount would not help while it lasts.
  const error = isOnHold ? ON_HOLD : typingError

  return (
    <View gap={spacings.space8}>
      <Text type="fs16fw700White">Jumlah Penarikan</Text>
      <View separatorDarkGrey />
      <View row alignItems="center" gap={spacings.space12}>
        <Text type={isOnHold ? 'fs20fw600DarkGrey' : 'fs20fw600Primary'}>Rp</Text>
        <View flex>
          <AmountInput
            borderActive
            aria-label="Jumlah Penarikan"
            placeholder="0"
            disabled={isOnHold}
            amount={amount.value}
            onChange={amount.type}
            inputStyle={fontType[isOnHold ? 'fs20fw600DarkGrey' : 'fs20fw600White']}
          />
        </View>
      </View>
      {error && (
        <Text aria-live="polite" type="fs14fw600Red">
          {error}
        </Text>
      )}
      <Text type="fs14fw500DarkGrey">
        Toko hanya dapat melakukan pencairan saldo 1x dalam 1 hari
      </Text>
      {!isOnHold && <WithdrawAllCheckbox amount={amount} />}
    </View>
  )
}
