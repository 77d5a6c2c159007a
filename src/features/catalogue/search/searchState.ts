import {createDebounce} from '@/core/hooks/useDebounce'
import {useLastFound} from '@/core/hooks/useLastFound'
import {useFetched, type FetchSource} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {cell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {aSearchHistory, aSearchVal} from '@/shared/search/searchCells'

import {useFailureSnackbar} from '../components/useFailureSnackbar'
import {getSearch, type SearchHit, type SearchHits} from './api'
import {withEntry} from './rules'

const TYPING_PAUSE_MS = 1000
const NO_HITS: SearchHits = {brand: [], store: []}

/**
 * A blank, which fits any name, is searched for when the search screen opens. Its hits are shown if
 * the first search for a typed text fails.
 */
const OPENING_TEXT = ' '

/** The text whose hits are requested. While the shopper types, it is set only after a pause. */
const aLookedUp = cell('searchLookedUp', '')

/** All search screens share this timer, because they write the same cells. */
const typing = createDebounce()

function beginSearch(text: string, lookedUp: string) {
  typing.cancel()
  writeCell(aSearchVal, text)
  writeCell(aLookedUp, lookedUp)
}

/** Also ignores the answer to a request that is still running. */
export const clearSearch = () => beginSearch('', '')
export const openSearch = () => beginSearch('', OPENING_TEXT)
export const searchAtOnce = (text: string) => beginSearch(text, text)

export function searchAfterPause(text: string) {
  beginSearch(text, '')
  if (text) typing.schedule(() => writeCell(aLookedUp, text), TYPING_PAUSE_MS)
}

const fetchSearch = (text: string): FetchSource<SearchHits> => ({
  key: ['fetchSearch', text],
  fetch: () => getSearch(text),
})

/** The hits of the last request that was answered. */
export function useSearchHits() {
  const hasText = useCellValue(aSearchVal) !== ''
  const lookedUp = useCellValue(aLookedUp)
  const {data, status} = useFetched(lookedUp ? fetchSearch(lookedUp) : undefined)
  const isAnswered = status === 'ready' || status === 'refused'
  const hits = useLastFound(isAnswered ? (data ?? NO_HITS) : undefined) ?? NO_HITS

  useFailureSnackbar(hasText && status === 'failed')

  return {hasText, hits, isLoading: hasText && (status === 'idle' || status === 'loading')}
}

export function recordHit(hit: SearchHit) {
  const history = withEntry(readCell(aSearchHistory), hit.name)
  writeCell(aSearchVal, hit.name)
  writeCell(aSearchHistory, history)
  asyncStorage.setObject('SEARCH_HISTORY', history)
}
