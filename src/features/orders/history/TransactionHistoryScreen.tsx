import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'

import {Screen} from '@/ui/layout/Screen'

import {TransactionFilterBar} from './filter/TransactionFilterBar'
import {TransactionList} from './TransactionList'
import {clearFilter} from './transactionListState'

/** The member's orders, newest first. */
export function TransactionHistoryScreen() {
  useClearFilterOnBack()

  return (
    <Screen edges={['bottom']}>
      <TransactionFilterBar />
      <TransactionList />
    </Screen>
  )
}

/**
 * Hears every way back: arrow, key, swipe and the browser's button. A history that is closed from
 * under an order's page leaves its filter to the one that takes its place.
 */
function useClearFilterOnBack() {
  const navigation = useNavigation()

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (navigation.isFocused()) clearFilter()
      }),
    [navigation],
  )
}
