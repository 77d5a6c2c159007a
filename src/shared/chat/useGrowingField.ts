import {useRef} from 'react'
import type {TextInputInstance, TextInputProps} from 'react-native'

/** For a field of several lines whose return key submits. On a phone it grows by itself. */
export function useGrowingField(_value: string, onSubmit: () => void) {
  const ref = useRef<TextInputInstance>(null)
  const submitting: TextInputProps = {submitBehavior: 'submit', onSubmitEditing: onSubmit}
  return {ref, ...submitting}
}
