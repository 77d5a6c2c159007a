/*
 * Draws the field and button for a promo code on the promo screen. One button does both jobs: it
 * removes the code if one is applied, and otherwise applies what was typed. `appliedCode` comes
 * from the parent, so the field follows the cart and not just its own text.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {showSnackbar} from '@/core/snackbar'
import {Button} from '@/ui/buttons/Button'
import {TextInput} from '@/ui/input/TextInput'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {applyPromo, removePromo} from '../state'
import {usePromoButton} from './usePromoButton'

type Props = {appliedCode?: string; canApply: boolean; onRemoved: () => void}

export function PromoCodeInput({appliedCode, canApply, onRemoved}: Props) {
  const [typed, setTyped] = useState('')
  const button = usePromoButton('promoCodeInput')
  // The applied code takes precedence over the typed text, and the field is locked while it is
  // shown.
  const code = appliedCode ?? typed

  function afterRemoval() {
    // The text typed before applying is still in state, and would show again once `appliedCode` is
    // gone.
    setTyped('')
    onRemoved()
    showSnackbar('Kode promo berhasil dihapus.')
  }

  function submit() {
    // `canApply` isn't checked for a removal, so a code can still be removed when the subtotal is
    // 0.
    if (appliedCode) void button.press(removePromo, afterRemoval)
    else if (typed) void button.press(() => applyPromo(typed))
  }

  return (
    <View style={styles.row}>
      <View flex>
        <TextInput
          placeholder="Masukkan kode promo"
          returnKeyType="done"
          value={code}
          disabled={Boolean(appliedCode) || !canApply || button.loading}
          onChangeText={setTyped}
          onSubmitEditing={submit}
        />
      </View>
      <Button
        preset="button35"
        text={appliedCode ? 'Hapus' : 'Terapkan'}
        disabled={!code}
        loading={button.loading}
        onPress={submit}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space16,
  },
  button: {width: '30%'},
})
