import {useOnForeground} from '../hooks/useOnForeground'
import {queryClient} from './queryClient'
import {readKey} from './useLiveKey'

/**
 * For a list that pushes keep current. In the background they become notifications and reach no
 * list, so its pages load again on return: all of them, which keeps the reader's place.
 */
export function useCatchUp({key}: {key: readonly unknown[]}) {
  useOnForeground(() => queryClient.refetchQueries({queryKey: readKey(key)}))
}
