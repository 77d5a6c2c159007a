/*
 * Tells a component whether the keyboard is open by following its show and hide events; the answer
 * is false until the first event after mounting.
 */
import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'

export function useIsKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false)

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [])

  return isOpen
}
