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
 * Clears the filter when the member leaves the history, by whatever button or gesture. If an
 * order's page closes the history below it, the filter stays for the new history that opens
 * instead.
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
