import {useOnForeground} from '../hooks/useOnForeground'
import {refetchAfterRunning} from './queryClient'
import {readKey} from './useLiveKey'

type Keyed = {key: readonly unknown[]}

/** Reloads all pages that the list has loaded, so that the scroll position stays. */
export const refetchPages = ({key}: Keyed) => refetchAfterRunning({queryKey: readKey(key)})

/**
 * For a list that push messages keep current. It loads again when the member returns, since the app
 * misses pushes in the background.
 */
export function useCatchUp(source: Keyed) {
  useOnForeground(() => refetchPages(source))
}
