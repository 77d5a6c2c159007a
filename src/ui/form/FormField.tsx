import {StyleSheet} from 'react-native'

import {toNumberOnly} from '@/core/format/money'

import {CODE_LENGTH} from '../input/CodeCells'
import {TextInput, type TextInputProps} from '../input/TextInput'
import {Text} from '../Text'
import {spacings} from '../theme/metrics'
import {View} from '../View'

export type FormFieldProps = TextInputProps & {
  /** Called by the return key, to focus the next field. The last field has `onSubmit` instead. */
  onNext?: () => void
  onSubmit?: () => void
  /**
   * The error under the field. "" reserves an empty line for it, so that nothing moves when an
   * error appears.
   */
  problem?: string
}

/** A text field of a form: `<FormField {...form.field('name')} />`. */
export function FormField({onNext, onSubmit, problem, ...props}: FormFieldProps) {
  return (
    <View>
      <TextInput
        borderActive
        returnKeyType={onNext ? 'next' : 'done'}
        submitBehavior={onNext ? 'submit' : 'blurAndSubmit'}
        onSubmitEditing={() => (onNext ?? onSubmit)?.()}
        {...props}
      />
      {problem !== undefined && (
        <Text aria-live="polite" type="fs14fw600Red" style={styles.problem}>
          {problem}
        </Text>
      )}
    </View>
  )
}

export function EmailField(props: FormFieldProps) {
  return <FormField keyboardType="email-address" autoComplete="email" {...props} />
}

/** `isNew` makes a password manager offer a new password instead of the saved one. */
export function PasswordField({isNew, ...props}: FormFieldProps & {isNew?: boolean}) {
  const autoComplete = isNew ? 'new-password' : 'current-password'
  return <FormField secureTextEntry autoComplete={autoComplete} {...props} />
}

/** Autofill is off: a password manager would take the PIN for the account's new password. */
export function PinField(props: FormFieldProps) {
  return (
    <FormField
      secureTextEntry
      keyboardType="number-pad"
      autoComplete="off"
      importantForAutofill="no"
      clean={toNumberOnly}
      maxLength={CODE_LENGTH}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  // The error lies partly in the gap that `FormColumn` leaves between two fields.
  problem: {
    minHeight: spacings.space16,
    lineHeight: spacings.space16,
    marginTop: spacings.space2,
    marginBottom: -spacings.space8,
    marginHorizontal: spacings.space4,
  },
})
