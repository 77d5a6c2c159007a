import {useOnNotified} from '../navigation/openNotified'
import {useIsOnScreen} from './useIsOnScreen'
import {useOnForeground} from './useOnForeground'
import {useOnReturn} from './useOnReturn'

/**
 * Calls `onSight` when the member returns here from another screen or app, or taps a notification
 * about this screen while it is in front.
 */
export function useOnSight(onSight: () => unknown) {
  const isOnScreen = useIsOnScreen()
  useOnForeground(() => isOnScreen && onSight())
  useOnReturn(() => void onSight())
  useOnNotified(onSight)
}
