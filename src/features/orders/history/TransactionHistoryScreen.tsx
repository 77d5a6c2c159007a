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
 * Clears the filter when the member leaves this screen. The filter stays if the screen is closed
 * while another one covers it: an order's page does so when it opens a new history.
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
