/*
 * Draws the member's wallet above the withdrawal form: a warning while money is waiting to be paid
 * out, and a row with the balance and the waiting amount. Both parts read the amounts as texts
 * that are already formatted, and neither changes the wallet.
 */
import {StyleSheet} from 'react-native'

import type {DashboardData} from '@/core/member/types'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {wallet: DashboardData}

/** Says that an earlier withdrawal is pending. The member can still start another one. */
export function PendingWithdrawalBanner({wallet}: Props) {
  // The text only has to show whether the amount is above zero, so its exact value does not matter
  // here: "50.000" parses as 50 and counts as pending. An empty text parses as NaN, which is not
  // above zero, so no banner appears.
  const isPending = parseFloat(wallet.withdraw_text) > 0
  if (!isPending) return null

  return (
    <View backgroundColor={colors.backgroundWarning} style={styles.card}>
      <Text wrap type="fs14fw600Red">
        {'Saat ini kamu memiliki status penarikan saldo '}
        <Text type="fs14fw700Red">Pending.</Text>
        {' Penarikan akan diproses dan dicairkan maksimal 2x24 jam'}
      </Text>
    </View>
  )
}

export function BalanceRow({wallet}: Props) {
  return (
    <View backgroundColor={colors.backgroundProduct} style={styles.card}>
      <Figure icon="iconNuCoinRounded" caption="DO ZEVI" amount={wallet.saldo_text} />
      <Figure
        icon="iconNuCoinReturnRounded"
        caption="MENUNGGU PENCAIRAN"
        amount={wallet.withdraw_text}
      />
    </View>
  )
}

/**
 * An empty amount is shown as "Rp 0". The figures grow to share the row and wrap on a narrow
 * screen.
 */
function Figure({icon, caption, amount}: {icon: ImageKey; caption: string; amount: string}) {
  return (
    <View row style={styles.figure}>
      <Icon name={icon} size={spacings.space32} />
      <View>
        <Text type="fs12fw600DarkGrey">{caption}</Text>
        <Text type="fs16fw700White">{`Rp ${amount || 0}`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacings.space8,
    padding: spacings.space12,
    borderRadius: radius.round8,
  },
  figure: {flexGrow: 1, alignItems: 'center', gap: spacings.space8},
})
