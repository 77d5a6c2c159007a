import {createContext, use, type ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {inert} from '../browserManners'

const LockedContext = createContext(false)

/**
 * Whether a `LockedFields` around this component is locked. `TextInput` and `CodeCells` check it.
 */
export const useIsLocked = () => use(LockedContext)

type Props = {
  /** True while the values of the fields inside are being saved. */
  when: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Locks the fields inside while they are being saved: what is typed meanwhile would be lost when
 * the save succeeds. Put it inside the scroll view, so that the form can still be scrolled. A
 * `FormColumn` needs none, since it locks its fields itself.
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
