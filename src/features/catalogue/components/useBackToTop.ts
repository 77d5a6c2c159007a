import type {FlashListRef} from '@shopify/flash-list'
import {useEffect, useRef} from 'react'

/** Scrolls a list to its top whenever `listKey` changes. The list needs the returned `ref`. */
export function useBackToTop<Row>(listKey: string) {
  const list = useRef<FlashListRef<Row>>(null)

  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: false})
  }, [listKey])

  return list
}
