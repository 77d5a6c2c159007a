import {use} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'

const NO_INSETS = {top: 0, right: 0, bottom: 0, left: 0}

/** The space that the system's bars take at each edge. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? NO_INSETS
