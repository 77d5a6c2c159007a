/*
 * Lays out a modal sheet with a title, scrolling fields and two buttons, next to a backdrop. It
 * knows nothing of filters: the fields come in as children and the presses go out through
 * callbacks. The overlay is permanently `visible`, so the parent closes the sheet by no longer
 * rendering it.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {useInsets} from '@/ui/layout/useInsets'
import {Backdrop} from '@/ui/modal/Backdrop'
import {BACKDROP_TINT, Overlay} from '@/ui/modal/Overlay'
import {SheetTitle} from '@/ui/modal/SheetTitle'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * The backdrop, the title's close button and the overlay's own close request all end in
 * `onDismiss`, so a caller needs to handle leaving only once.
 */
type Props = {onApply: () => void; onReset: () => void; onDismiss: () => void; children: ReactNode}

/** A sheet at the right edge of the screen. */
export function FilterDrawer({onApply, onReset, onDismiss, children}: Props) {
  // The insets pad the sheet rather than the overlay, so its background reaches the screen's edges
  // while the title and the buttons keep clear of the system bars.
  const insets = useInsets()

  // With "handled", a press on a chip or checkbox works even while the keyboard of a price field
  // is open, instead of merely closing the keyboard. The buttons sit outside the scroll view and
  // so stay in view however long the fields get.
  return (
    <Overlay visible label="Filters" onRequestClose={onDismiss}>
      <View flex row backgroundColor={BACKDROP_TINT}>
        <Backdrop onPress={onDismiss} />
        <View
          testID="filterDrawerTI"
          style={[styles.sheet, {paddingTop: insets.top, paddingBottom: insets.bottom}]}
        >
          <SheetTitle Custom={Title} onClose={onDismiss} />
          <View separatorDarkGrey />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
            {children}
          </ScrollView>
          <View separatorDarkGrey />
          <View row style={styles.buttons}>
            <Button flex preset="button48active" text="Terapkan" onPress={onApply} />
            <Button flex preset="button48border" text="Reset" onPress={onReset} />
          </View>
        </View>
      </View>
    </Overlay>
  )
}

const Title = () => (
  <Text role="heading" type="fs20fw700White">
    Filters
  </Text>
)

const styles = StyleSheet.create({
  sheet: {width: '80%', borderTopLeftRadius: radius.round20, backgroundColor: colors.background},
  fields: {gap: spacings.space16, padding: spacings.space16},
  buttons: {
    gap: spacings.space10,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
  },
})
