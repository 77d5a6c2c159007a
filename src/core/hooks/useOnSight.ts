import {useOnNotified} from '../navigation/openNotified'
import {useIsOnScreen} from './useIsOnScreen'
import {useOnForeground} from './useOnForeground'
import {useOnReturn} from './useOnReturn'

/**
 * Calls back when the member returns to this screen, from another screen or another app, and when
 * they open a notification about it. For data that changes outside the app, such as a payment at
 * the bank.
 */
export function useOnSight(onSight: () => unknown) {
  const isOnScreen = useIsOnScreen()
  useOnForeground(() => isOnScreen && onSight())
  useOnReturn(() => void onSight())
  useOnNotified(onSight)
}
