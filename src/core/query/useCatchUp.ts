import {useOnForeground} from '../hooks/useOnForeground'
import {askOnceMore} from './queryClient'
import {readKey} from './useLiveKey'

type Keyed = {key: readonly unknown[]}

/**
 * Asks again for every page that a list has loaded, which keeps its reader's place. A list that nobody
 * looks at asks when it is opened.
 */
export const refetchPages = ({key}: Keyed) => askOnceMore({queryKey: readKey(key)})

/**
 * For a list that pushes keep current. In the background they become notifications and reach no
 * list, so its pages load again on return: all of them, which keeps the reader's place.
 */
export function useCatchUp(source: Keyed) {
  useOnForeground(() => refetchPages(source))
}
