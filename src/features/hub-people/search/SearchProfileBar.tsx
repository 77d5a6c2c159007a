/*
 * Turns typing into a search by writing the text into a shared cell, which the search screen
 * reads. The text gets there after a pause of one second, while an emptied field ends the search
 * at once.
 */
import {useRef} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {resetCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {SearchBar} from '@/shared/search/SearchBar'
import {aSetSearchHistory, aSetSearchProfileTimeline} from '@/shared/search/searchCells'
import type {TextInputHandle} from '@/ui/input/TextInput'

const TYPING_PAUSE_MS = 1000

const endSearch = () => resetCell(aSetSearchProfileTimeline)

function search(text: string) {
  writeCell(aSetSearchHistory, text)
  writeCell(aSetSearchProfileTimeline, text)
}

/**
 * Searches when the member pauses typing. Each return to the screen empties the field for a new
 * search.
 */
export function SearchProfileBar({onBack}: {onBack: () => void}) {
  const box = useRef<TextInputHandle>(null)
  // True once a search has been written to the cell, so the clear button isn't offered during the
  // first pause.
  const hasSearch = useCellValue(aSetSearchProfileTimeline) !== ''
  const typing = useDebounce()

  function change(text: string) {
    // Each change drops the search that was still waiting. Typing "a" and deleting it within the
    // second therefore searches nothing.
    typing.cancel()
    if (text) typing.schedule(() => search(text), TYPING_PAUSE_MS)
    else endSearch()
  }

  function startOver() {
    // Goes through `change` so that a waiting search is cancelled too. It could otherwise start
    // after the field was emptied.
    change('')
    box.current?.clear()
    box.current?.focus()
  }

  // The cell outlives this component, so it is emptied on arrival and again on leaving. An old
  // text would start a search as soon as the screen opened.
  useMountEffect(() => {
    endSearch()
    return endSearch
  })
  useOnReturn(startOver)

  return (
    <SearchBar
      box={box}
      placeholder="Pencarian"
      onBack={onBack}
      onChangeText={change}
      onClear={hasSearch ? startOver : undefined}
    />
  )
}
