import {useState} from 'react'

import {createDebounce} from '@/core/hooks/useDebounce'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {replaceRoute} from '@/core/navigation/openRoute'
import {readCell, resetCell, watchCell, writeCell} from '@/core/state/cells'
import {Header} from '@/shared/header/Header'

import {aFilterSearch} from '../state/filters'

const WRITE_DELAY_MS = 1000
const CLEAR_DELAY_MS = 2000

/** All search bars share this timer, because they write the same cell. */
const writing = createDebounce()

type Props = {
  /** Submitting the text opens the search over all products. */
  isProduct?: boolean
}

/** The header of the classic listings. Its search field narrows the list below. */
export function ListingSearchBar({isProduct}: Props) {
  const [text, setText] = useState('')

  useMountEffect(() => {
    writing.cancel()
    resetCell(aFilterSearch)
    // When another listing opens as a new screen, it empties `aFilterSearch`. This field then
    // becomes empty too.
    const stopWatching = watchCell(aFilterSearch, () => setText(readCell(aFilterSearch)))
    return () => {
      stopWatching()
      writing.cancel()
      resetCell(aFilterSearch)
    }
  })

  function type(typed: string) {
    setText(typed)
    writing.schedule(() => writeCell(aFilterSearch, typed), typed ? WRITE_DELAY_MS : CLEAR_DELAY_MS)
  }

  function submit() {
    if (isProduct) replaceRoute('ListSearchProduct', {searchQuery: text})
  }

  return <Header haveArrowBack value={text} onChangeText={type} onSubmit={submit} />
}
