import type {RefObject} from 'react'

import {View} from '@/ui/View'

import {TextInput, type TextInputHandle, type TextInputProps} from '../input/TextInput'

export type FormFieldProps = TextInputProps & {
  /** Where the return key moves on to. The last field has `onSubmit` instead. */
  next?: RefObject<TextInputHandle | null>
  onSubmit?: () => void
}

export function FormField({next, onSubmit, ...props}: FormFieldProps) {
  return (
    <View size="plain">
      <TextInput
        borderActive
        returnKeyType={next ? 'next' : 'done'}
        submitBehavior={next ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={() => (next ? next.current?.focus() : onSubmit?.())}
        {...props}
      />
    </View>
  )
}

export function EmailField(props: FormFieldProps) {
  return <FormField keyboardType="email-address" autoComplete="email" {...props} />
}

/** `isNew` has a password manager offer a new password instead of the saved one. */
export function PasswordField({isNew, ...props}: FormFieldProps & {isNew?: boolean}) {
  const autoComplete = isNew ? 'new-password' : 'current-password'
  return <FormField secureTextEntry autoComplete={autoComplete} {...props} />
}
