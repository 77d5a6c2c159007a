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

function useClearFilterOnBack() {
  const navigation = useNavigation()

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // The filter stays when an order's page closes this list to reopen it.
        if (navigation.isFocused()) clearFilter()
      }),
    [navigation],
  )
}
