/*
 * Frames the filter content with a title and two buttons, and closes it in one of two ways. A
 * button runs its action at once and hides the sheet after a delay, while any other way of closing
 * drops the choices and hides it immediately. The parent owns `visible`, so the sheet only asks
 * for a change through `setVisible`.
 */
import type {ComponentType, ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {useDebounce} from '@/core/hooks/useDebounce'

import {Button} from '../buttons/Button'
import type {ButtonPreset} from '../buttons/buttonPresets'
import {ModalView} from '../modal/ModalView'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {SECTIONS_TITLE} from './FilterSectionList'

/**
 * `filter.test.tsx` expects the sheet to be there after 499 ms and gone after 500, so it has to
 * change with this value.
 */
const CLOSE_DELAY_MS = 500

type Props = {
  visible: boolean
  setVisible: (visible: boolean) => void
  onApply?: () => void
  onReset?: () => void
  /**
   * Called when the sheet is closed without "Reset" or "Terapkan", so that its choices can be
   * dropped.
   */
  onDismiss?: () => void
  /** Drawn in place of the title "Filter". */
  customHeaderText?: ComponentType
  applyPreset?: ButtonPreset
  children: ReactNode
}

/** The frame of every filter sheet, with its title and the buttons "Reset" and "Terapkan". */
export function FilterSheet({
  visible,
  setVisible,
  onApply,
  onReset,
  onDismiss,
  customHeaderText,
  applyPreset = 'button40blueMarket',
  children,
}: Props) {
  const closing = useDebounce()

  // Never calls `onDismiss`, which would drop the choices that were just applied.
  function finishWith(action?: () => void) {
    action?.()
    closing.schedule(() => setVisible(false), CLOSE_DELAY_MS)
  }

  function dismiss() {
    // Without this, a close still waiting could hide a reopened sheet: "Terapkan" at 0 ms,
    // dismissed at 200, opened again at 300, hidden at 500.
    closing.cancel()
    onDismiss?.()
    setVisible(false)
  }

  return (
    <ModalView
      visible={visible}
      onRequestClose={dismiss}
      label={SECTIONS_TITLE}
      headerText={customHeaderText ? undefined : SECTIONS_TITLE}
      customHeaderText={customHeaderText}
      separator
      animationType="slide"
    >
      {children}
      <View separatorDarkGrey marginHorizontal={spacings.spaceMin10} />
      <View row style={styles.buttons}>
        <Button
          flex
          preset="button40darkGreyBorder"
          text="Reset"
          onPress={() => finishWith(onReset)}
        />
        <Button flex preset={applyPreset} text="Terapkan" onPress={() => finishWith(onApply)} />
      </View>
    </ModalView>
  )
}

const styles = StyleSheet.create({
  buttons: {
    gap: spacings.space10,
    paddingTop: spacings.space12,
    paddingHorizontal: spacings.space6,
  },
})
