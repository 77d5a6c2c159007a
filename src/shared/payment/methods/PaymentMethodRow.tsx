/*
 * Draws one payment method as a pressable row with its logo, name, balance and fee. `amountDue`
 * switches between two modes: without it the row is a plain entry that is never disabled, and with
 * it the row also advises on cashback, balance and support. The wallet is read from a shared cell,
 * so a change of the balance redraws the row without help from the parent.
 */
import {StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {aDashboardData} from '@/core/member/cells'
import type {DashboardData} from '@/core/member/types'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {balanceCovers, balanceKind, isSupported} from '../rules'
import type {ChosenMethod, PaymentMethod} from '../types'
import {MethodLogo} from './MethodLogo'

export type MethodChoice = {
  onChoose: (method: ChosenMethod) => void
  /** The amount to pay. If set, the rows also show the cashback and why a method can't be used. */
  amountDue?: number
  /** Replaces the usual text of a fee. */
  writeFee?: (method: PaymentMethod) => string
}

export function PaymentMethodRow(props: MethodChoice & {method: ChosenMethod}) {
  const {method, amountDue, onChoose} = props
  const wallet = useCellValue(aDashboardData)
  // Compared with `undefined`, so that an amount of 0 still counts as set.
  const advises = amountDue !== undefined
  // A `writeFee` from the parent wins in both modes.
  const {writeFee = advises ? feeInWords : plainFee} = props
  // Only a lack of support locks the row. With too small a balance, it shows the red line but can
  // still be pressed, so `onChoose` may receive a method that can't cover the amount.
  const isDisabled = advises && !isSupported(method)

  return (
    <Pressable disabled={isDisabled} onPress={() => onChoose(method)} style={styles.row}>
      {method.payment_method_image ? (
        <MethodLogo source={{uri: method.payment_method_image}} size={spacings.space42} />
      ) : null}
      <View flex>
        <View row wrap>
          <Text type="fs14fw600White">{method.payment_method_name}</Text>
          <Text type="fs14fw700Primary">{balanceNote(method, wallet)}</Text>
        </View>
        {advises && method.cashback > 0 && (
          <Text type="fs12fw500Primary">
            {`Potensi cashback ${thousandSeparator(method.cashback)} Di Vevir`}
          </Text>
        )}
        {advises && wallet && !balanceCovers(method, wallet, amountDue) && (
          <Text type="fs12fw500Red">Saldo tidak cukup</Text>
        )}
        {isDisabled && <Text type="fs12fw500White">Metode Pembayaran tidak didukung</Text>}
      </View>
      <Text type="fs14fw500DarkGrey">{writeFee(method)}</Text>
      <View style={styles.chevron}>
        <Icon name="iconChevronDown" size={spacings.space14} color={colors.darkGrey} />
      </View>
      {isDisabled && <View style={styles.veil} />}
    </Pressable>
  )
}

/**
 * The text begins with a space because it stands right behind the name. Until the wallet is there,
 * the label appears with nothing after it, as in " (Saldo : Rp.)".
 */
function balanceNote(method: PaymentMethod, wallet: DashboardData | null) {
  const balance = balanceKind(method)
  if (balance === 'coins') return ` (Saldo : Rp.${wallet?.saldo_text ?? ''})`
  return balance === 'points' ? ` (Point : ${wallet?.point_text ?? ''})` : ''
}

const plainFee = (method: PaymentMethod) => `+ ${method.payment_fee_text}`

/**
 * A fee of 0 becomes "Gratis", while a fee of 2500 with the text "2.500" becomes "+ Rp 2.500".
 */
const feeInWords = (method: PaymentMethod) =>
  method.payment_fee === 0 ? 'Gratis' : `+ Rp ${method.payment_fee_text}`

/**
 * The veil is drawn last and lies over the whole row, so it dims the content too. The chevron is a
 * downward one turned to point right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    minHeight: spacings.space50,
    paddingVertical: spacings.space4,
  },
  veil: {
    position: 'absolute',
    inset: 0,
    borderRadius: radius.round10,
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  chevron: {transform: [{rotate: '-90deg'}]},
})
