import type {PropsWithChildren} from 'react'
import {StyleSheet} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'

/**
 * Fills its parent and shrinks in step with the keyboard, which an edge-to-edge window does not do.
 * What lies at its bottom rides on the keyboard, and a scroll view in it keeps the focused field in sight.
 */
export function KeyboardRoom({children}: PropsWithChildren) {
  // The screens underneath would otherwise be laid out anew in every frame, too.
  const isInFront = useIsOnScreen()

  return (
    <KeyboardAvoidingView
      automaticOffset
      behavior="padding"
      enabled={isInFront}
      style={styles.fill}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
