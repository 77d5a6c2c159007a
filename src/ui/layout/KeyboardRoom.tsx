import type {PropsWithChildren} from 'react'
import {StyleSheet} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'

import {useIsUppermost} from '../modal/layers'

/**
 * Fills its parent and shrinks while the keyboard is open, since Android does not shrink an
 * edge-to-edge window.
 */
export function KeyboardRoom({children}: PropsWithChildren) {
  // Covered screens don't shrink: they would be laid out anew in every frame while the keyboard
  // moves.
  const isOnScreen = useIsOnScreen()
  const isUppermost = useIsUppermost()

  return (
    <KeyboardAvoidingView
      automaticOffset
      behavior="padding"
      enabled={isOnScreen && isUppermost}
      style={styles.fill}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
