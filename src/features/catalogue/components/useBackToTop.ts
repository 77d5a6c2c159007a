import type {FlashListRef} from '@shopify/flash-list'
import {useEffect, useRef} from 'react'

/**
 * The `ref` of a list that starts at its top whenever it becomes another list. Rows that come from
 * the cache replace the last ones without a placeholder in between, and would keep their position.
 */
export function useBackToTop<Row>(listKey: string) {
  const list = useRef<FlashListRef<Row>>(null)

  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: false})
  }, [listKey])

  return list
}
