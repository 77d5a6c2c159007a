import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {ItemProduct} from '@/shared/order/page/ItemProduct'
import {Button} from '@/ui/buttons/Button'
import {Resting} from '@/ui/form/Resting'
import {TextInput} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {spacings} from '@/ui/theme/metrics'

import {canSendReview} from '../rules'
import {DoAddReview, type Purchase} from '../transactionDetailState'
import {StarPicker} from './StarPicker'

export function ReviewButton(purchase: Purchase) {
  const [isOpen, setOpen] = useState(false)

  return (
    <>
      <Button preset="button35border" text="Review" onPress={() => setOpen(true)} />
      {isOpen && <ReviewSheet {...purchase} onClose={() => setOpen(false)} />}
    </>
  )
}

/** Starts with five stars and no words, and keeps both when the review does not get through. */
function ReviewSheet({order, item, onClose}: Purchase & {onClose: () => void}) {
  const translate = useTranslator()
  const review = DoAddReview(item)
  const [rating, setRating] = useState(5)
  const [description, setDescription] = useState('')
  const prompt = translate('transaction_detail.add_review')

  async function send() {
    if (await review.execute({order, item}, {description, rating})) onClose()
  }

  return (
    <ModalView visible onRequestClose={onClose} headerText="Review">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <ItemProduct isSmall item={item} />
        <Resting when={review.loading} style={styles.fields}>
          <StarPicker rating={rating} onChange={setRating} />
          <TextInput
            multiline
            numberOfLines={4}
            textAlignVertical="top"
            label={prompt}
            placeholder={prompt}
            value={description}
            onChangeText={setDescription}
          />
        </Resting>
        <Button
          preset="button35"
          text={translate('button.send')}
          disabled={!canSendReview(description)}
          loading={review.loading}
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
