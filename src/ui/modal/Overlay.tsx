import {useId, useLayoutEffect, type ReactNode} from 'react'
import {Modal, Platform, StyleSheet, View} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {changeScene, noteSheetOpened} from '@/core/presses'

import {keepClicks, noFocusRing} from '../browserManners'
import {wordsOf} from '../buttons/usePressGuard'
import {SnackbarHost} from '../feedback/SnackbarHost'
import {KeyboardRoom} from '../layout/KeyboardRoom'
import {appColumn} from '../theme/metrics'
import {LayerContext} from './layers'
import {useBrowserBack} from './useBrowserBack'

export const BACKDROP_TINT = 'rgba(0,0,0,0.6)'

type Props = {
  visible?: boolean
  /** The back key; in a browser, Escape and Back. */
  onRequestClose?: () => void
  /** Its name for screen readers. With another one it is another sheet or dialog. */
  label?: string
  children: ReactNode
}

/** The clear layer above the screens in which every sheet and dialog is drawn. */
export function Overlay({visible, ...layer}: Props) {
  // A browser stacks modals in the order in which they were mounted, not shown.
  return visible ? <Layer {...layer} /> : null
}

function Layer({onRequestClose, label, children}: Omit<Props, 'visible'>) {
  const id = useId()
  const isOnScreen = useIsOnScreen()
  useBrowserBack(isOnScreen, onRequestClose)

  useLayoutEffect(() => {
    if (!isOnScreen) return
    noteSheetOpened()
    return changeScene
  }, [isOnScreen])
  useLayoutEffect(changeScene, [wordsOf(label)])

  // A modal lies above all screens, so it would stay over the one that follows its own.
  if (!isOnScreen) return null

  return (
    <Modal
      visible
      transparent
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      // A browser's modal is deaf to Escape while it animates.
      animationType={Platform.OS === 'web' ? 'none' : 'fade'}
      aria-label={label}
      onRequestClose={() => onRequestClose?.()}
    >
      <View {...keepClicks} tabIndex={-1} style={styles.column}>
        <LayerContext value={id}>
          <KeyboardRoom>
            <View style={styles.fill}>
              {/* First, so that it signs its layer on before that of an overlay among the children. */}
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
