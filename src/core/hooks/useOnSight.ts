import {useOnNotified} from '../navigation/openNotified'
import {useIsOnScreen} from './useIsOnScreen'
import {useOnForeground} from './useOnForeground'
import {useOnReturn} from './useOnReturn'

/**
 * Calls `onSight` when the member returns to this screen from another screen or another app, and
 * when they open a notification that leads here while this screen is in front. For data that
 * changes outside the app, such as a payment at the bank.
 */
export function useOnSight(onSight: () => unknown) {
  const isOnScreen = useIsOnScreen()
  useOnForeground(() => isOnScreen && onSight())
  useOnReturn(() => void onSight())
  useOnNotified(onSight)
}
