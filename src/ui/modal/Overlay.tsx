import {useId, useLayoutEffect, type ReactNode} from 'react'
import {Modal, Platform, StyleSheet, View} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {changeScene, noteSheetOpened} from '@/core/presses'

import {stopClicks, noFocusRing} from '../browserManners'
import {withoutNumbers} from '../buttons/usePressGuard'
import {SnackbarHost} from '../feedback/SnackbarHost'
import {KeyboardRoom} from '../layout/KeyboardRoom'
import {appColumn} from '../theme/metrics'
import {LayerContext} from './layers'
import {useBrowserBack} from './useBrowserBack'
import {useFocusReturn} from './useFocusReturn'

export const BACKDROP_TINT = 'rgba(0,0,0,0.6)'

type Props = {
  visible?: boolean
  /** Called by the back key; in a browser, by Escape and Back. */
  onRequestClose?: () => void
  /** What a browser's screen reader calls the sheet or dialog. */
  label?: string
  children: ReactNode
}

/** The transparent layer in which every sheet and dialog is drawn, above all screens. */
export function Overlay({visible, ...layer}: Props) {
  // Mounted only when shown, since a browser draws the last mounted modal on top.
  return visible ? <Layer {...layer} /> : null
}

function Layer({onRequestClose, label, children}: Omit<Props, 'visible'>) {
  const id = useId()
  const isOnScreen = useIsOnScreen()
  useBrowserBack(isOnScreen, onRequestClose)
  useFocusReturn(isOnScreen)

  useLayoutEffect(() => {
    if (!isOnScreen) return
    noteSheetOpened()
    return changeScene
  }, [isOnScreen])
  // Ignores the rest of a double tap when the sheet's question changes.
  useLayoutEffect(changeScene, [withoutNumbers(label)])

  // A modal lies above all screens, so it would also cover one that was opened later.
  if (!isOnScreen) return null

  return (
    <Modal
      visible
      transparent
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      // A browser's modal ignores Escape while it is animated.
      animationType={Platform.OS === 'web' ? 'none' : 'fade'}
      aria-label={label}
      onRequestClose={() => onRequestClose?.()}
    >
      <View {...stopClicks} tabIndex={-1} style={styles.column}>
        <LayerContext value={id}>
          <KeyboardRoom>
            <View style={styles.fill}>
              {/* Comes first, so that a sheet inside registers later and counts as uppermost. */}
              <SnackbarHost isInOverlay />
              {children}
            </View>
          </KeyboardRoom>
        </LayerContext>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  column: {...appColumn, ...noFocusRing},
})
