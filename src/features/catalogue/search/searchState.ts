import {GENERAL_FAILURE} from '@/core/api/envelope'
import {createDebounce} from '@/core/hooks/useDebounce'
import {showSnackbar} from '@/core/snackbar'
import {cell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {aSearchHistory, aSearchVal} from '@/shared/search/searchCells'

import {getSearch, type SearchHit, type SearchHits} from './api'
import {withEntry} from './rules'

const TYPING_PAUSE_MS = 1000

/** A look-up is waiting to be sent, or for its answer. */
export const aLoadingSearch = cell('isLoadingSearch', false)
/** The hits of the last answer that had any `data`. */
export const aSearchResult = cell<SearchHits>('searchResult', {})

/** One for all search screens, as they all write the same cells. */
const typing = createDebounce()
/** Counts the texts searched for. An answer for an earlier one is dropped. */
let searchNumber = 0

function beginSearch(text: string) {
  typing.cancel()
  searchNumber += 1
  writeCell(aLoadingSearch, text !== '')
  writeCell(aSearchVal, text)
}

async function fetchSearch(text: string) {
  const askedAs = searchNumber
  const answer = await getSearch(text)
  if (askedAs !== searchNumber) return

  if (answer?.data) writeCell(aSearchResult, answer.data)
  // What stays on screen would pass for this text's hits. Nobody waits for the opening look-up.
  if (!answer && readCell(aLoadingSearch)) showSnackbar(GENERAL_FAILURE)
  writeCell(aLoadingSearch, false)
}

/** Empties the text, and gives up the look-up that was under way. */
export const clearSearch = () => beginSearch('')

export function openSearch() {
  clearSearch()
  void fetchSearch(' ')
}

export function searchAfterPause(text: string) {
  beginSearch(text)
  if (text) typing.schedule(() => void fetchSearch(text), TYPING_PAUSE_MS)
}

export function searchAtOnce(text: string) {
  beginSearch(text)
  void fetchSearch(text)
}

export const nameOf = (hit: SearchHit) => String(hit.name ?? '')

/** Only opened hits enter the history; typed and submitted texts never do. */
export function recordHit(hit: SearchHit) {
  const history = withEntry(readCell(aSearchHistory), nameOf(hit))
  writeCell(aSearchVal, nameOf(hit))
  writeCell(aSearchHistory, history)
  asyncStorage.setObject('SEARCH_HISTORY', history)
}
