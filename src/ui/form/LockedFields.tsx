import {createContext, use, type ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {inert} from '../browserManners'

const LockedContext = createContext(false)

/** Whether a `LockedFields` around this component is locked. */
export const useIsLocked = () => use(LockedContext)

type Props = {
  when: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Locks the fields inside while they are being saved: what is typed meanwhile would be lost when
 * the save succeeds. Use this inside a scroll view, so that the form can still be scrolled.
 */
export function LockedFields({when, style, children}: Props) {
  return (
    <LockedContext value={when}>
      <View {...(when && inert)} pointerEvents={when ? 'none' : 'auto'} style={style}>
        {children}
      </View>
    </LockedContext>
  )
}
