/*
 * Lets the member type the top-up amount into the shared draft and shows the allowed range until
 * the amount fits.
 */
import {StyleSheet} from 'react-native'

import {useCell} from '@/core/state/useCell'
import {AmountInput} from '@/ui/input/AmountInput'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aSelectedDenom} from '../coinWalletState'
import {isTopUpAmount} from '../rules'

/**
 * Gives 8, the length of the highest amount. Other numbers of eight digits, such as 20,000,000,
 * still fit, so the range must be checked as well.
 */
const MOST_DIGITS = '10000000'.length

export function TopUpNominalInput() {
  // The draft uses 0 for no amount, while the input takes null. The hint is grey at 0 and turns
  // red once a wrong amount is typed.
  const [amount, setAmount] = useCell(aSelectedDenom)
  const isValid = isTopUpAmount(amount)

  return (
    <View gap={spacings.space8}>
      <Text role="heading" type="fs16fw700White">
        Nominal
      </Text>
      <AmountInput
        borderActive
        placeholder="Masukkan nominal top up"
        maxLength={MOST_DIGITS}
        amount={amount || null}
        onChange={typed => setAmount(typed ?? 0)}
        inputStyle={[amount > 0 && fontType.fs18fw700White, !isValid && styles.outOfRange]}
      />
      {!isValid && (
        <Text type={amount === 0 ? 'fs14fw400DarkGrey' : 'fs14fw400Red'}>
          Minimal Rp20.000,- dan maksimal Rp10.000.000,-
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({outOfRange: {color: colors.red}})
