import {useOnForeground} from '../hooks/useOnForeground'
import {refetchAfterRunning} from './queryClient'
import {readKey} from './useLiveKey'

type Keyed = {key: readonly unknown[]}

/**
 * Call it when a list may have changed on the server. It reloads all pages that the list has
 * loaded, so that the scroll position stays. A list that is not on screen loads when it is opened.
 */
export const refetchPages = ({key}: Keyed) => refetchAfterRunning({queryKey: readKey(key)})

/**
 * For a list that push messages keep current. In the background, the app doesn't react to them, so
 * the list loads again when the member returns.
 */
export function useCatchUp(source: Keyed) {
  useOnForeground(() => refetchPages(source))
}
