import type {PropsWithChildren} from 'react'
import {StyleSheet} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'

import {useIsUppermost} from '../modal/layers'

/**
 * Fills its parent and shrinks in step with the keyboard, which an edge-to-edge window does not do.
 * What lies at its bottom rides on the keyboard, and a scroll view in it keeps the focused field in sight.
 */
export function KeyboardRoom({children}: PropsWithChildren) {
  // What lies underneath, behind a screen or a sheet, would otherwise be laid out anew in every frame.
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
