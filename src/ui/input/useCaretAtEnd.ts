import type {Ref} from 'react'
import type {TextInputInstance} from 'react-native'

/** Returns the ref for a text field whose caret begins behind its text, as it always does on a phone. */
export const useCaretAtEnd = (ref?: Ref<TextInputInstance>) => ref
