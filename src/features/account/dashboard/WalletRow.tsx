/*
 * Shows the wallet's balance and points from the shared member cells; it loads nothing itself. The
 * balance half depends on both the profile and the wallet, since the profile tells whether there
 * is a PIN, while the points half needs just the wallet. The caller supplies the label of the
 * points and decides whether the balance half can be pressed.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {figureText, toCurrency} from '@/core/format/money'
import {aDashboardData, aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The balance, or the button "Aktifkan" for a member who has no PIN yet. */
export function NuCoinButton({onPress}: {onPress: () => void}) {
  const profile = useCellValue(aProfileData)
  const wallet = useCellValue(aDashboardData)

  // The dash means "not known yet". A member without a PIN does not need the wallet here: with a
  // profile but no wallet, the button still appears. With a PIN and no wallet, the dash stays
  // until the wallet is there.
  if (!profile || (hasPin(profile) && !wallet)) return <Text type="fs16fw700DarkGrey">-</Text>
  // The wallet is present at this point, because the line above has returned for a member with a
  // PIN and no wallet.
  if (hasPin(profile)) return <Text type="fs16fw700White">{toCurrency(wallet?.saldo)}</Text>
  return (
    <Button
      preset="button35activesuccess"
      text="Aktifkan"
      onPress={() => onPress()}
      style={styles.activate}
    />
  )
}

/**
 * Leaving out `onCoinPress` turns the balance half into a plain view; the activation button inside
 * works either way.
 */
type Props = {pointLabel: ReactNode; onActivate: () => void; onCoinPress?: () => void}

/** The balance (Do Zevi) and the points (Di Vevir), side by side. */
export function WalletRow({pointLabel, onActivate, onCoinPress}: Props) {
  const wallet = useCellValue(aDashboardData)
  // Built once, as both the pressable and the plain version wrap the same content.
  const coins = (
    <>
      <Icon name="iconNuCoinRounded" size={spacings.space32} />
      <View flex gap={spacings.space4}>
        <Text type="fs14fw500DarkGrey">Do Zevi</Text>
        <NuCoinButton onPress={onActivate} />
      </View>
    </>
  )

  return (
    <View row gap={spacings.space12}>
      {onCoinPress ? (
        // A link, because it contains a button, and browsers don't allow a button in a button.
        <Pressable role="link" onPress={() => onCoinPress()} style={styles.half}>
          {coins}
        </Pressable>
      ) : (
        <View style={styles.half}>{coins}</View>
      )}
      <View style={styles.line} />
      <View style={styles.half}>
        <Icon name="iconNuPointCircle" size={spacings.space32} />
        <View flex gap={spacings.space4}>
          {pointLabel}
          <Text type={wallet ? 'fs16fw700White' : 'fs16fw700DarkGrey'}>
            {figureText(wallet, known => known.point_text || '0')}
          </Text>
        </View>
      </View>
    </View>
  )
}

/**
 * The two halves share the width equally around a line of width 1. The button is capped at 0.6 of
 * half the screen: with a half of 200, that is 120.
 */
const styles = StyleSheet.create({
  half: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacings.space10},
  line: {width: 1, marginVertical: spacings.space2, backgroundColor: colors.textField},
  activate: {maxWidth: display.halfScreenWidth * 0.6},
})
