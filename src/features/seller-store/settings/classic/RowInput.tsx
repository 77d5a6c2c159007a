/*
 * Gives React Native's `TextInput` the row's style, an accessible name and the form's lock.
 */
import type {ComponentProps} from 'react'
import {TextInput} from 'react-native'

import {useIsLocked} from '@/ui/form/LockedFields'
import {useCaretAtEnd} from '@/ui/input/useCaretAtEnd'

import {rowStyles} from './rowStyles'

type Props = ComponentProps<typeof TextInput> & {title: string}

/** A text field without a background, for the rows of `SellerSetting`. */
export function RowInput({title, style, ...props}: Props) {
  // Props before the spread are defaults that a caller can replace. `ref` and `style` come after
  // it, because they combine the caller's value with the row's own.
  return (
    <TextInput
      aria-label={title}
      autoCorrect={false}
      editable={!useIsLocked()}
      {...props}
      ref={useCaretAtEnd(props.ref)}
      style={[rowStyles.input, style]}
    />
  )
}
