/*
 * Draws the legacy cart's promo row, which leads to the `Promocode` screen. Its text and state
 * come from shared cells: `sCoupon` gives the discount to show, and `aSubTotal` decides whether
 * the row can be pressed. A remote switch can hide the row altogether.
 */
import {StyleSheet} from 'react-native'

import {toCurrency} from '@/core/format/money'
import {pushRoute} from '@/core/navigation/openRoute'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

import {aSubTotal} from '../state/cells'
import {sCoupon} from './state'

/** Opens the promo screen from the legacy cart. */
export function PromoEntry() {
  const isOffered = useSwitch('NEW_PROMO_CODE')
  const coupon = useCellValue(sCoupon)
  // With a subtotal of 0 there is nothing to discount, so the row stays visible but is dimmed and
  // can't be pressed.
  const isDisabled = useCellValue(aSubTotal) <= 0
  // This return has to stay below the hooks, since React needs the same hooks to run on each
  // render.
  if (!isOffered) return null

  return (
    <Pressable
      disabled={isDisabled}
      onPress={() => pushRoute('Promocode')}
      style={[styles.box, isDisabled && styles.disabled]}
    >
      <Icon name="iconDiscount" size={spacings.space24} />
      <Text wrap type="fs16fw700White">
        {coupon === 0 ? 'Makin hemat pakai promo' : `Kamu bisa hemat ${toCurrency(coupon)}`}
      </Text>
      <Icon name="iconArrowRightWhite" size={spacings.space14} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space12,
    borderWidth: 1,
    borderRadius: radius.round10,
    borderColor: colors.white,
  },
  disabled: {opacity: 0.4},
})
