import {useEffect, useRef} from 'react'

import {goBack, replaceRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {SearchBar} from '@/shared/search/SearchBar'
import {aSearchVal} from '@/shared/search/searchCells'
import type {TextInputHandle} from '@/ui/input/TextInput'

import {clearSearch, searchAfterPause} from './searchState'

/** The back arrow and the box. The box keeps what was typed when a hit or a past search is tapped. */
export function SearchField() {
  const box = useRef<TextInputHandle>(null)
  const text = useCellValue(aSearchVal)

  // Not only the cross empties the search: so does a header that leads back to this screen.
  useEffect(() => {
    if (!text) box.current?.clear()
  }, [text])

  function startOver() {
    clearSearch()
    box.current?.focus()
  }

  return (
    <SearchBar
      box={box}
      placeholder="Cari Toko atau Brand"
      onBack={goBack}
      onChangeText={searchAfterPause}
      onSubmit={() => replaceRoute('ListSearchProduct', {searchQuery: text})}
      onClear={text ? startOver : undefined}
    />
  )
}
