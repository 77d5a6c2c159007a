/*
 * Edits the price or the stock of one row in two steps inside the same modal: a field first, then
 * a question. "Simpan" sends nothing and just moves on to the question, and "Ya" there runs the
 * task that sends the change. Both steps share `value`, which is the typed amount or else the
 * stored one.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {toNumberOnly} from '@/core/format/money'
import {useUntilGone} from '@/core/hooks/useUntilGone'
import {Button} from '@/ui/buttons/Button'
import {AmountInput} from '@/ui/input/AmountInput'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MIN_PRICE} from '../../amounts'
import type {MyProductRow} from '../myProductApi'
import {DoUpdatePartial} from '../myProductState'
import {priceLockWarning, type QuickEditType} from '../rules'

const TEXTS = {
  PRICE: {
    title: 'Ubah Harga Produk',
    label: 'Harga Produk (Rp)',
    placeholder: 'Masukkan harga produk',
    question: 'Apakah kamu yakin ingin mengubah harga produk ini?',
  },
  STOCK: {
    title: 'Ubah Stok Produk',
    label: 'Stok Produk',
    placeholder: 'Masukkan stok produk',
    question: 'Apakah kamu yakin ingin mengubah stok produk?',
  },
}

export type QuickEdit = {type: QuickEditType; row: MyProductRow}

/** Asks for a new price or stock, then for a confirmation. */
export function UpdatePartialModal({type, row, onClose}: QuickEdit & {onClose: () => void}) {
  const isPrice = type === 'PRICE'
  const texts = TEXTS[type]
  // The row holds text for display, so the separators have to go first: "12.500" becomes 12500,
  // where `Number` alone would read 12.5.
  const stored = Number(toNumberOnly(isPrice ? row.variation_price_text : row.variation_stock_text))
  // Stays undefined until the seller types, so that the field follows the row when a reload brings
  // a newer stock. From then on the typed amount wins.
  const [typed, setTyped] = useState<number>()
  const [isConfirming, setConfirming] = useState(false)
  const update = DoUpdatePartial()
  // `save` closes through this instead of `onClose`, since its answer may come after the seller
  // has already closed the modal.
  const closeOwn = useUntilGone(onClose)

  const value = typed ?? stored
  // Only a typed price is measured, so a low stored one shows no error on opening. With a minimum
  // of 100, 99 is refused and 100 passes. An emptied field counts as 0, which is too low for a
  // price but can be saved as a stock.
  const isTooLow = isPrice && typed !== undefined && typed < MIN_PRICE
  const lockWarning = isPrice ? priceLockWarning(row) : undefined

  // Closes after a refused change as well, because the task has shown the reason in a snackbar by
  // then.
  async function save() {
    if (update.loading) return
    await update.execute(row.variation_id, isPrice ? {price: value} : {stock: value})
    closeOwn()
  }

  const entry = (
    <View style={styles.body}>
      <AmountInput
        label={texts.label}
        placeholder={texts.placeholder}
        disabled={Boolean(lockWarning)}
        amount={value}
        onChange={amount => setTyped(amount ?? 0)}
        inputStyle={isPrice && !lockWarning && styles.price}
      />
      {isTooLow && <Text type="fs12fw600Red">{`Harga minimum Rp${MIN_PRICE}`}</Text>}
      {lockWarning ? <Text type="fs12fw600Yellow">{lockWarning}</Text> : null}
      <View style={styles.buttons}>
        <SecondButton text="Batal" onPress={onClose} />
        <Button
          flex
          preset="button35activesuccess"
          text="Simpan"
          disabled={isTooLow || Boolean(lockWarning)}
          onPress={() => setConfirming(true)}
        />
      </View>
    </View>
  )

  // Going back with "Tidak" keeps the typed amount, which lives in the state of the modal. While
  // the request runs, that button does nothing.
  const confirmation = (
    <View alignItems="center" marginTop={spacings.space16} style={styles.body}>
      <Icon name="iconWarn" size={spacings.space56} />
      <Text center type="fs18fw700White">
        {texts.question}
      </Text>
      {isPrice && (
        <Text center type="fs14fw500DarkGrey">
          Kamu tidak dapat mengubah harga produk lagi selama 1 jam ke depan
        </Text>
      )}
      <View style={styles.buttons}>
        <SecondButton text="Tidak" onPress={() => update.loading || setConfirming(false)} />
        <Button
          flex
          preset="button35"
          text="Ya"
          loading={update.loading}
          onPress={() => void save()}
        />
      </View>
    </View>
  )

  return (
    <ModalView
      visible
      headerText={texts.title}
      header={isConfirming}
      disabledBack={isConfirming}
      onRequestClose={onClose}
    >
      {isConfirming ? confirmation : entry}
    </ModalView>
  )
}

function SecondButton(props: {text: string; onPress: () => void}) {
  return <Button flex preset="button35borderDarkGrey" style={styles.outlined} {...props} />
}

const styles = StyleSheet.create({
  body: {gap: spacings.space8, paddingHorizontal: spacings.space6, paddingBottom: spacings.space8},
  price: {color: colors.primary},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: spacings.space12},
  outlined: {borderWidth: 1},
})
