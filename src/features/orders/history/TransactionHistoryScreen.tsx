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
 * Clears the filter when the member leaves the history. An order's page that replaces the history
 * with a new one keeps the filter.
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
