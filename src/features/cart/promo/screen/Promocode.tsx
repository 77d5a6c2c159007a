/*
 * Lets the member use a promo in three ways: typing a code, choosing a coupon from the paged list,
 * or resetting the applied promo from the header. Choosing a coupon only marks it, and the bar's
 * button then sends it through `applyPromo`. The applied code is read from `sAppliedPromo`, so the
 * input and the header follow the same state. Each control has its own `usePromoButton` key and
 * loading state.
 */
import {useLayoutEffect, useState} from 'react'
import {ActivityIndicator, StyleSheet} from 'react-native'

import type {ScreenProps} from '@/core/navigation/routes'
import {usePagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Pressable} from '@/ui/buttons/Pressable'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aSubTotal} from '../../state/cells'
import {applyPromo, fetchPromocodeList, removePromo, sAppliedPromo} from '../state'
import {PromoCodeInput} from './PromoCodeInput'
import {SingleCoupon} from './SingleCoupon'
import {usePromoButton} from './usePromoButton'

/** Applies a typed code or a published coupon to the legacy cart, or removes the applied one. */
export function Promocode({navigation}: ScreenProps<'Promocode'>) {
  const coupons = usePagedList(fetchPromocodeList())
  const appliedCode = useCellValue(sAppliedPromo)?.voucher_code
  // Applying needs a subtotal above 0, both for a typed code and for a coupon. Removing has no
  // such condition.
  const canApply = useCellValue(aSubTotal) > 0
  // `useState` reads `appliedCode` on the first render only, so an applied coupon starts out
  // marked. Afterwards the mark moves when a coupon is pressed, and clears when the input reports
  // a removal.
  const [chosenCode, setChosenCode] = useState(appliedCode)
  const apply = usePromoButton('applyCoupon')

  // A layout effect sets the header button before the screen is painted. `ResetPromo` reads its
  // cells itself, so the options needn't be set again when the promo changes.
  useLayoutEffect(() => navigation.setOptions({headerRight: () => <ResetPromo />}), [navigation])

  return (
    <Screen edges={['bottom']}>
      <PromoCodeInput
        appliedCode={appliedCode}
        canApply={canApply}
        onRemoved={() => setChosenCode(undefined)}
      />
      <ListView
        list={coupons}
        keyExtractor={(coupon, index) => `${coupon.voucher_code}-${index}`}
        renderItem={coupon => (
          <View style={styles.cell}>
            <SingleCoupon
              coupon={coupon}
              isChosen={coupon.voucher_code === chosenCode}
              onPress={() => setChosenCode(coupon.voucher_code)}
            />
          </View>
        )}
        loading={<Spinner />}
        empty={
          <Empty text="Belum ada kode promo, silakan isi kode promo pada kolom yang tersedia" />
        }
        footer={<View height={spacings.space52} />}
      />
      <View style={styles.bar}>
        <Button
          text="Pakai Promo"
          disabled={!chosenCode || !canApply}
          loading={apply.loading}
          onPress={() => apply.press(() => applyPromo(chosenCode ?? ''))}
        />
      </View>
    </Screen>
  )
}

/**
 * It is a component of its own because the navigator draws it in the header, where it still needs
 * hooks for the promo and the request.
 */
function ResetPromo() {
  const isApplied = useCellValue(sAppliedPromo) !== null
  const reset = usePromoButton('resetPromo')
  // The spinner replaces the button, so a second press isn't possible while the promo is being
  // removed.
  if (reset.loading) return <ActivityIndicator size="small" color={colors.white} />

  return (
    <Pressable
      disabled={!isApplied}
      hitSlop={spacings.space10}
      onPress={() => reset.press(removePromo)}
      style={!isApplied && styles.disabled}
    >
      <Text type="fs14fw700Primary">Reset Promo</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  cell: {paddingHorizontal: spacings.space16, paddingBottom: spacings.space12},
  bar: {
    padding: spacings.space16,
    borderTopLeftRadius: radius.round16,
    borderTopRightRadius: radius.round16,
    backgroundColor: colors.backgroundCard,
  },
  disabled: {opacity: 0.4},
})
