import type {Ref} from 'react'
import type {TextInputInstance} from 'react-native'

/** Returns the ref for a field whose caret begins behind its text. A phone does so by itself. */
export const useCaretAtEnd = (ref?: Ref<TextInputInstance>) => ref
