/*
 * Lets the member type a promo code, apply it or remove the applied one. The requests come from
 * the parent as `onApply` and `onRemove`, and `usePromoRequest` runs them and hands their answers
 * back. A granted code closes the sheet, a removal empties the field, and a refusal goes through
 * `refuse`, which picks where to show it. The fields are locked while either request runs.
 */
import {useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {withSingleBlanks} from '@/core/format/text'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {showSnackbar} from '@/core/snackbar'
import {Button} from '@/ui/buttons/Button'
import {LockedFields} from '@/ui/form/LockedFields'
import {TextInput} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {AppliedPromo} from './types'
import {usePromoRequest} from './usePromoRequest'

const LONGEST_CODE = 100

export type PromoControl = {
  promo: AppliedPromo | null | undefined
  /** `onApply` and `onRemove` resolve to undefined if the checkout was closed meanwhile. */
  onApply: (code: string) => Promise<Answer>
  onRemove: () => Promise<Answer>
}

/**
 * `||` also replaces an empty amount, so the text then ends in "Rp 0".
 */
export const discountText = (promo: AppliedPromo) =>
  `Kamu dapat diskon Rp ${promo.voucher_money_text || 0}`

/**
 * The sheet "Pakai Promo". Its parent draws it only while it is open, so that it starts afresh each
 * time.
 */
export function PromoSheet({
  promo,
  onApply,
  onRemove,
  onClose,
}: PromoControl & {onClose: () => void}) {
  const [typed, setTyped] = useState(promo?.voucher_code ?? '')
  // The cleaned code is what gets compared and sent, while the field keeps showing `typed` exactly
  // as entered.
  const code = withSingleBlanks(typed)
  // An applied promo opens the sheet with its discount as a success message. Without a promo the
  // value is falsy, and no message is drawn.
  const [message, setMessage] = useState(promo && {text: discountText(promo), isSuccess: true})
  const applying = usePromoRequest('applyPromo')
  const removing = usePromoRequest('removePromo')
  // A ref, because an answer may arrive after the sheet has closed, and `refuse` must then read
  // the current value. State captured at the time of the request would still say open.
  const isOpen = useRef(true)
  useMountEffect(() => () => (isOpen.current = false))

  // The message belongs to the text it was shown for, so any edit clears it.
  function type(text: string) {
    setTyped(text)
    setMessage(null)
  }

  function apply() {
    // The keyboard's "done" key also calls `apply`, so the button's `disabled` doesn't cover an
    // empty code.
    if (!code) return
    // The code is already applied, so the sheet closes without a request.
    if (code === promo?.voucher_code) return onClose()
    setMessage(null)
    void applying.run(
      () => onApply(code),
      answer => (agreed(answer) ? onClose() : refuse(answer, 'Gagal menggunakan kode promo')),
    )
  }

  // `type('')` empties the field and clears the discount message together. The sheet stays open
  // for another code.
  const remove = () =>
    removing.run(onRemove, answer => (agreed(answer) ? type('') : refuse(answer)))

  // `fallback` is passed only when applying. For a removal, `failureMessage` gets the answer
  // alone.
  function refuse(answer: Answer, fallback?: string) {
    const text = failureMessage(answer, fallback)
    if (isOpen.current) setMessage({text, isSuccess: false})
    // The sheet has closed, so a snackbar tells the member. If they have left the checkout too,
    // `answer` is undefined, and nothing is shown.
    else if (answer) showSnackbar(text)
  }

  return (
    <ModalView visible separator headerText="Pakai Promo" onRequestClose={onClose}>
      <LockedFields when={applying.loading || removing.loading}>
        <View size="normal" gap={spacings.space8}>
          <TextInput
            placeholder="Masukkan kode promo"
            value={typed}
            maxLength={LONGEST_CODE}
            returnKeyType="done"
            onChangeText={type}
            onSubmitEditing={apply}
            style={styles.field}
          />
          {message ? (
            <Text role="alert" type={message.isSuccess ? 'fs14fw700Primary' : 'fs14fw700Red'}>
              {message.text}
            </Text>
          ) : null}
          <View row gap={spacings.space12}>
            <Button
              flex
              preset="button35"
              text="Reset Promo"
              loading={removing.loading}
              onPress={remove}
            />
            <Button
              flex
              preset="button35activesuccess"
              text="Terapkan"
              disabled={!code}
              loading={applying.loading}
              onPress={apply}
            />
          </View>
        </View>
      </LockedFields>
    </ModalView>
  )
}

const styles = StyleSheet.create({field: {borderWidth: 1, borderColor: colors.primary}})
