/*
 * Offers an item's voucher codes behind a button that opens a sheet with the product and one row
 * per code. `deliveredCodesOf` decides whether there is anything to show, and the caller draws the
 * copy controls, so no copying happens here.
 */
import {useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {Button} from '@/ui/buttons/Button'
import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {OrderItem} from '../records'
import {ItemProduct} from './ItemProduct'
import {deliveredCodesOf} from './rules'

type Props = {
  item: OrderItem
  /** The copy buttons' labels differ between buyer and store. */
  drawCopyAll: (codes: string[]) => ReactNode
  /**
   * Called once for each code, with the complete code even where the row cuts it to one line.
   * `drawCopyAll` is called once with the whole list, in the order shown.
   */
  drawCopy: (code: string) => ReactNode
}

export function VoucherCodesButton({item, drawCopyAll, drawCopy}: Props) {
  const translate = useTranslator()
  const [isOpen, setOpen] = useState(false)
  // Worked out on each render, so if a reload brings the item back as cancelled, the button and an
  // open sheet both disappear.
  const codes = deliveredCodesOf(item)
  // An empty list would pass this check, but `deliveredCodesOf` returns undefined for it. The
  // return must stay below the hooks, which have to run on every render.
  if (!codes) return null

  return (
    <>
      <Button
        preset="button35borderWhite"
        text={`  ${translate('button.view')} Voucher  `}
        onPress={() => setOpen(true)}
        style={styles.button}
      />
      <ModalView visible={isOpen} onRequestClose={() => setOpen(false)} headerText="List Voucher">
        <ScrollView contentContainerStyle={styles.sheet}>
          <ItemProduct isSmall item={item} />
          <View row style={styles.row}>
            <Text wrap type="fs14fw500DarkGrey">
              {translate('label.voucher_code')}
            </Text>
            {drawCopyAll(codes)}
          </View>
          <View separator />
          {codes.map((code, position) => (
            <View key={position} row style={styles.row}>
              <Text wrap type="fs16fw700White" numberOfLines={1}>
                {code}
              </Text>
              {drawCopy(code)}
            </View>
          ))}
        </ScrollView>
      </ModalView>
    </>
  )
}

/**
 * The minimum height keeps the code rows evenly tall, whatever control the caller draws in them.
 */
const styles = StyleSheet.create({
  button: {marginVertical: 0},
  sheet: {
    gap: spacings.space8,
    paddingHorizontal: spacings.space6,
    paddingBottom: percentOfHeight(5),
  },
  row: {alignItems: 'center', gap: spacings.space16, minHeight: spacings.space36},
})
