/*
 * Frames the filter sections that a page passes as children with a search field above and two
 * buttons below. It holds no choices itself: `useNftFilter` supplies everything but the children
 * through its `sheet` object.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {TextInput} from '@/ui/input/TextInput'
import {ModalView} from '@/ui/modal/ModalView'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  isOpen: boolean
  /**
   * The number of sections with a choice. At 0 the "Apply" button is disabled.
   */
  count: number
  /**
   * Has to close the sheet as well if that is wanted, since the button calls nothing else.
   */
  onReset: () => void
  onClose: () => void
  children: ReactNode
}

/**
 * The filter sheet of the NFT pages. Each choice applies at once, so "Apply" only closes the sheet.
 */
export function NftFilterSheet({isOpen, count, onReset, onClose, children}: Props) {
  // `keyboardShouldPersistTaps` lets a tap choose an option while the keyboard is open, where the
  // default would only dismiss the keyboard. The buttons lie outside the scroll view, so they stay
  // in place while the sections scroll.
  return (
    <ModalView visible={isOpen} headerText="Filter" onRequestClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sections}>
        <TextInput label="Search" placeholder="Input Keyword" />
        {children}
      </ScrollView>
      <View row style={styles.buttons}>
        <Button flex preset="button50whiteBorder" text="Reset" onPress={onReset} />
        <Button flex text={`Apply (${count})`} disabled={count === 0} onPress={onClose} />
      </View>
    </ModalView>
  )
}

const styles = StyleSheet.create({
  sections: {paddingHorizontal: spacings.space6, paddingBottom: spacings.space16},
  buttons: {
    gap: spacings.space10,
    paddingTop: spacings.space10,
    paddingHorizontal: spacings.space6,
  },
})
