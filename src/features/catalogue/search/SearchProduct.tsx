/*
 * Stacks the search field over one of three bodies. `useSearchHits` decides which: the spinner
 * while a typed text waits for its answer, the hits after that, and the history while the field is
 * empty.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'

import {SearchField} from './SearchField'
import {SearchHistory} from './SearchHistory'
import {SearchResults} from './SearchResults'
import {clearSearch, openSearch, useSearchHits} from './searchState'

/** Looks up brands and stores while the shopper types. The submit key searches the products. */
export function SearchProduct() {
  const {hasText, hits, isLoading} = useSearchHits()

  // `clearSearch` is returned, not called: it runs on leaving and stops the shared typing timer,
  // which could otherwise still set a text to look up.
  useMountEffect(() => {
    openSearch()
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
        {isLoading ? <Spinner /> : hasText ? <SearchResults {...hits} /> : <SearchHistory />}
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({content: {flexGrow: 1}})
