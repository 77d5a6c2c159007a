import {createContext, use, type ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'

import {inert} from '../browserManners'

const RestingContext = createContext(false)

/** Whether the fields around this part rest. The kit's text field asks by itself. */
export const useIsResting = () => use(RestingContext)

type Props = {
  /** The write that has taken these values along is under way. */
  when: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * What is on its way to the server can't be changed any more, or it would be lost behind the
 * success: nothing in here takes a press or a letter meanwhile. It belongs inside the scroll view,
 * which can still be scrolled. `FormColumn` brings one along.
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
