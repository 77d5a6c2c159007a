import {useSyncExternalStore} from 'react'

import {phone} from './phone'

/** The library's own stand-in, with a keyboard that `phone.setKeyboardOpen` moves. */
export const keyboardDouble = {
  ...jest.requireActual<object>('react-native-keyboard-controller/jest'),
  useKeyboardState<Picked>(pick: (state: {isVisible: boolean}) => Picked) {
    const isVisible = useSyncExternalStore(phone.events.keyboard.add, () => phone.isKeyboardOpen)
    return pick({isVisible})
  },
}
