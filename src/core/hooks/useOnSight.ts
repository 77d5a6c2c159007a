import {useOnNotified} from '../navigation/openNotified'
import {useIsOnScreen} from './useIsOnScreen'
import {useOnForeground} from './useOnForeground'
import {useOnReturn} from './useOnReturn'

/** Calls `onSight` whenever the member looks at this screen again. */
export function useOnSight(onSight: () => unknown) {
  const isOnScreen = useIsOnScreen()
  useOnForeground(() => isOnScreen && onSight())
  useOnReturn(() => void onSight())
  useOnNotified(onSight)
}
