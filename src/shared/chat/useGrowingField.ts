import {useRef} from 'react'
import type {TextInputInstance, TextInputProps} from 'react-native'

/**
 * Props for a text field that grows with its text and submits with the return key. Only the web
 * version needs the value, to adjust the height.
 */
export function useGrowingField(_value: string, onSubmit: () => void) {
  const ref = useRef<TextInputInstance>(null)
  const submitting: TextInputProps = {submitBehavior: 'submit', onSubmitEditing: onSubmit}
  return {ref, ...submitting}
}
