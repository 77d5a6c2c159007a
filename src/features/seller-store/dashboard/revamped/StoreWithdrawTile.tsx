/*
 * Shows the store's balance as a button that leads to the withdrawal. `useOpenWithdrawal` decides
 * on each press whether to open the withdrawal or to start creating a PIN, and `FirstPinSteps`
 * draws the latter.
 */
import {StyleSheet} from 'react-native'

import {figureText, toCurrency} from '@/core/format/money'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

import {FirstPinSteps} from '../FirstPinSteps'
import {useOpenWithdrawal} from '../useOpenWithdrawal'

export function StoreWithdrawTile({balance}: {balance?: number}) {
  // The tile and `FirstPinSteps` must share this one result. A second call of the hook would hold
  // its own state, and a press on the tile would then not show in the steps.
  const withdrawal = useOpenWithdrawal()

  return (
    <>
      <Pressable onPress={withdrawal.enter} style={styles.tile}>
        <Icon name="iconWalletOpenGreen" size={spacings.space22} />
        <Text wrap type="fs14fw400White">
          Tarik Saldo Toko
        </Text>
        <Text type="fs16fw700Primary">{figureText(balance, toCurrency)}</Text>
      </Pressable>
      <FirstPinSteps entry={withdrawal} />
    </>
  )
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    padding: spacings.space14,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundImage,
  },
})
