/*
 * Puts the categorised payment methods into a modal sheet that scrolls. A press on a row goes
 * through `choose`, which hands the method to the parent and then asks it to close. The sheet
 * holds no state, so it stays open until the parent sets `visible` to false.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ChosenMethod} from '../types'
import {PaymentCategorys, type PaymentCategorysProps} from './PaymentCategorys'

const TITLE = 'Pilih Metode Pembayaran'
/**
 * Serves as both the height and the maximum height, so the sheet doesn't jump when the list
 * arrives.
 */
const HEIGHT = percentOfHeight(95)

type Props = PaymentCategorysProps & {
  visible: boolean
  /** Also called after a choice. */
  onClose: () => void
  ignoresBackdrop?: boolean
  /** Draws the older heading, with the close button at the right. */
  isClassic?: boolean
  /** Shown above the list, for example while it loads or after the load has failed. */
  children?: ReactNode
}

export function PaymentMethodSheet(props: Props) {
  // What is left in `list` goes to `PaymentCategorys`, so a new prop meant for the sheet alone has
  // to be taken out here.
  const {visible, onClose, onChoose, ignoresBackdrop, isClassic, children, ...list} = props

  // The parent learns of the choice before it is told to close. `onClose` itself doesn't say
  // whether a method was chosen.
  function choose(method: ChosenMethod) {
    onChoose(method)
    onClose()
  }

  return (
    <ModalView
      visible={visible}
      onRequestClose={onClose}
      ignoresBackdrop={ignoresBackdrop}
      header={!isClassic}
      headerText={TITLE}
      headerType="fs16fw700White"
      separator={isClassic}
      animationType="slide"
      maxHeight={HEIGHT}
      style={styles.sheet}
    >
      {!isClassic && <Heading onClose={onClose} />}
      <ScrollView contentContainerStyle={styles.list}>
        {children}
        <PaymentCategorys {...list} onChoose={choose} />
      </ScrollView>
    </ModalView>
  )
}

/**
 * Stands outside the scroll view, so it stays in place while the list moves.
 */
function Heading({onClose}: {onClose: () => void}) {
  return (
    <View row separatorDarkGrey alignItems="center" paddingRight={spacings.space6}>
      <Pressable aria-label="Tutup" onPress={() => onClose()} style={styles.close}>
        <Icon name="iconCrossGrey" size={spacings.space14} />
      </Pressable>
      <Text wrap role="heading" type="fs16fw700White">
        {TITLE}
      </Text>
      <Text type="fs12fw600DarkGrey">Biaya Layanan</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: {height: HEIGHT},
  close: {padding: spacings.space16, paddingLeft: spacings.space6},
  list: {padding: spacings.space6, paddingTop: spacings.space10, paddingBottom: spacings.space30},
})
