/*
 * Offers what a buyer can do with an item that was sent: confirm the receipt, contact the store,
 * or complain. The first two are buttons of their own, while the complaint sits one step away in a
 * menu, whose open state is the only state kept here.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {Purchase} from '../transactionDetailState'
import {ConfirmReceivedButton} from './ConfirmReceivedButton'
import {ContactSellerButton} from './ContactSellerButton'

export function SentOrderActions({order, item}: Purchase) {
  const translate = useTranslator()
  const [isMenuOpen, setMenuOpen] = useState(false)

  // Closes the menu before leaving. The complaint opens on top of this page, which keeps its
  // state, so an open menu would still be there when the buyer comes back.
  function complain() {
    setMenuOpen(false)
    pushRoute('Complaint', {
      id_pesanan: order.id_pesanan,
      transaction_detail_id: item.transaction_detail_id,
    })
  }

  // The menu button consists of an icon alone, so `aria-label` is what gives it a name for screen
  // readers.
  return (
    <>
      <ConfirmReceivedButton order={order} item={item} />
      <View row alignItems="center" gap={spacings.space8}>
        <Pressable aria-label="Menu" onPress={() => setMenuOpen(true)}>
          <Icon name="iconMenuPopUp" size={spacings.space38} />
        </Pressable>
        <View flex>
          <ContactSellerButton order={order} item={item} />
        </View>
      </View>
      <ModalView
        visible={isMenuOpen}
        label="Menu pesanan"
        onRequestClose={() => setMenuOpen(false)}
      >
        <Pressable onPress={complain} style={styles.entry}>
          <Text type="fs16fw700White">{translate('button.complain')}</Text>
        </Pressable>
      </ModalView>
    </>
  )
}

const styles = StyleSheet.create({
  entry: {paddingVertical: spacings.space14, paddingHorizontal: spacings.space6},
})
