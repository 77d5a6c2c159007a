import {useEffect, useRef} from 'react'

import {goBack, replaceRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {SearchBar} from '@/shared/search/SearchBar'
import {aSearchVal} from '@/shared/search/searchCells'
import type {TextInputHandle} from '@/ui/input/TextInput'

import {clearSearch, searchAfterPause} from './searchState'

/** The field keeps what was typed, even when a tapped hit or past search changes `aSearchVal`. */
export function SearchField() {
  const box = useRef<TextInputHandle>(null)
  const text = useCellValue(aSearchVal)

  // Other code can clear the search too, such as a header that opens this screen again.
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
