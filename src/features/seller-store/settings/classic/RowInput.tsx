import type {ComponentProps} from 'react'
import {TextInput} from 'react-native'

import {useIsLocked} from '@/ui/form/LockedFields'

import {rowStyles} from './rowStyles'

type Props = ComponentProps<typeof TextInput> & {title: string}

/** The text field of a row. It has no frame of its own, because the row's card is one. */
export function RowInput({title, style, ...props}: Props) {
  return (
    <TextInput
      aria-label={title}
      autoCorrect={false}
      editable={!useIsLocked()}
      {...props}
      style={[rowStyles.input, style]}
    />
  )
}
