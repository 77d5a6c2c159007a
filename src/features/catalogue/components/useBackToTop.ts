import type {FlashListRef} from '@shopify/flash-list'
import {useEffect, useRef} from 'react'

/**
 * Returns the `ref` of a list that has to scroll to its top whenever `listKey` changes. Otherwise,
 * rows that come from the cache would appear at the old scroll position.
 */
export function useBackToTop<Row>(listKey: string) {
  const list = useRef<FlashListRef<Row>>(null)

  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: false})
  }, [listKey])

  return list
}
