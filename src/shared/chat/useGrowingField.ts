import type {TextInputProps} from 'react-native'

/** For a field of several lines whose return key submits. On a phone it grows by itself. */
export const useGrowingField = (_value: string, onSubmit: () => void): TextInputProps => ({
  submitBehavior: 'submit',
  onSubmitEditing: onSubmit,
})
