import {useOnNotified} from '../navigation/openNotified'
import {useIsOnScreen} from './useIsOnScreen'
import {useOnForeground} from './useOnForeground'
import {useOnReturn} from './useOnReturn'

/**
 * Calls back each time the member comes back to the screen, from another one or from another app, or
 * opens a notification about it. For what changes outside the app, such as a payment at the bank.
 */
export function useOnSight(onSight: () => unknown) {
  const isOnScreen = useIsOnScreen()
  useOnForeground(() => isOnScreen && onSight())
  useOnReturn(() => void onSight())
  useOnNotified(onSight)
}
