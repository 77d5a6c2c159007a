import {createContext, use, type ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {inert} from '../browserManners'

const LockedContext = createContext(false)

/** Whether a `LockedFields` around this component is locked. */
export const useIsLocked = () => use(LockedContext)

type Props = {
  /** True during a request, when newly typed text would be lost. */
  when: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Locks the fields inside. Keep the scroll view outside, or it would be locked too. */
export function LockedFields({when, style, children}: Props) {
  return (
    <LockedContext value={when}>
      <View {...(when && inert)} pointerEvents={when ? 'none' : 'auto'} style={style}>
        {children}
      </View>
    </LockedContext>
  )
}
