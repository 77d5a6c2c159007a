import {createContext, use, type ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {inert} from '../browserManners'

const RestingContext = createContext(false)

/** Whether a `Resting` around this component is locked. The kit's text fields check it already. */
export const useIsResting = () => use(RestingContext)

type Props = {
  /** True while the values of the fields inside are being saved. */
  when: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Locks the fields inside while they are being saved: what is typed meanwhile would be lost when
 * the save succeeds. Put it inside the scroll view, so that the form can still be scrolled.
 * `FormColumn` has one.
 */
export function Resting({when, style, children}: Props) {
  return (
    <RestingContext value={when}>
      <View {...(when && inert)} pointerEvents={when ? 'none' : 'auto'} style={style}>
        {children}
      </View>
    </RestingContext>
  )
}
