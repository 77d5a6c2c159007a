import {useSyncExternalStore} from 'react'

import {phone} from './phone'

/** The library's own mock, with a keyboard that tests open and close by `phone.setKeyboardOpen`. */
export const keyboardDouble = {
  ...jest.requireActual<object>('react-native-keyboard-controller/jest'),
  useKeyboardState<Picked>(pick: (state: {isVisible: boolean}) => Picked) {
    const isVisible = useSyncExternalStore(phone.events.keyboard.add, () => phone.isKeyboardOpen)
    return pick({isVisible})
  },
}
