import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aSearchVal} from '@/core/state/searchCells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/Screen'
import {Spinner} from '@/ui/Spinner'

import {SearchField} from './SearchField'
import {SearchHistory} from './SearchHistory'
import {SearchResults} from './SearchResults'
import {aLoadingSearch, clearSearch, openSearch} from './searchState'

/** Looks up brands and stores while the shopper types. The submit key searches the products. */
export function SearchProduct() {
  const hasText = useCellValue(aSearchVal) !== ''
  const isLoading = useCellValue(aLoadingSearch)

  useMountEffect(() => {
    openSearch()
    // However it is left: by the arrow, the back key or a submit.
    return clearSearch
  })

  return (
    <Screen>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <SearchField />
        {isLoading ? <Spinner /> : hasText ? <SearchResults /> : <SearchHistory />}
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({content: {flexGrow: 1}})
