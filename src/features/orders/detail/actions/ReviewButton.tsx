/*
 * Lets the buyer rate and describe a finished item in a sheet that opens from a button. The button
 * owns whether the sheet is open, a cell owns the draft, and `DoAddReview` sends it. The sheet
 * closes itself when the sending reports success.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {useCell} from '@/core/state/useCell'
import {ItemProduct} from '@/shared/order/page/ItemProduct'
import {Button} from '@/ui/buttons/Button'
import {LockedFields} from '@/ui/form/LockedFields'
import {TextInput} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {spacings} from '@/ui/theme/metrics'

import {canSendReview} from '../rules'
import {afReviewDraft, DoAddReview, type Purchase} from '../transactionDetailState'
import {StarPicker} from './StarPicker'

/**
 * The sheet is mounted only while it is open, so whatever it held in its own state would be lost
 * on closing.
 */
export function ReviewButton(purchase: Purchase) {
  const [isOpen, setOpen] = useState(false)

  return (
    <>
      <Button preset="button35border" text="Review" onPress={() => setOpen(true)} />
      {isOpen && <ReviewSheet {...purchase} onClose={() => setOpen(false)} />}
    </>
  )
}

/** The review is kept in a cell, since the server may refuse it after the sheet was closed. */
function ReviewSheet({order, item, onClose}: Purchase & {onClose: () => void}) {
  const translate = useTranslator()
  const sending = DoAddReview(item)
  // The draft is looked up by the item's own id, so two items of one order do not share their
  // words or stars.
  const [review, setReview] = useCell(afReviewDraft(item.transaction_detail_id))
  const prompt = translate('transaction_detail.add_review')

  // A falsy result leaves the sheet open with the draft in it, so the buyer can correct it or try
  // again.
  async function send() {
    if (await sending.execute({order, item}, review)) onClose()
  }

  // The fields are locked during the sending, so the draft cannot drift from what was sent.
  // Sending needs five characters: "Baik" has four and keeps the button disabled, "Cepat" has five
  // and enables it. The stars play no part in that test.
  return (
    <ModalView visible onRequestClose={onClose} headerText="Review">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <ItemProduct isSmall item={item} />
        <LockedFields when={sending.loading} style={styles.fields}>
          <StarPicker rating={review.rating} onChange={rating => setReview({...review, rating})} />
          <TextInput
            multiline
            numberOfLines={4}
            textAlignVertical="top"
            label={prompt}
            placeholder={prompt}
            value={review.description}
            onChangeText={description => setReview({...review, description})}
          />
        </LockedFields>
        <Button
          preset="button35"
          text={translate('button.send')}
          disabled={!canSendReview(review.description)}
          loading={sending.loading}
          onPress={send}
        />
      </ScrollView>
    </ModalView>
  )
}

const styles = StyleSheet.create({
  form: {gap: spacings.space12, paddingHorizontal: spacings.space6},
  fields: {gap: spacings.space12},
})
