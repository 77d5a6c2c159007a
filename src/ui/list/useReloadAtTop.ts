import type {FlashListRef} from '@shopify/flash-list'
import {useRef} from 'react'

import {spacings} from '../theme/metrics'

const NEAR_TOP = spacings.space40

/**
 * Delays `reload` until the top of the list is in view, so that no rows change while the member
 * reads further down.
 */
export function useReloadAtTop<Row>(reload: () => void) {
  const list = useRef<FlashListRef<Row>>(null)
  const hasNews = useRef(false)

  function reloadAtTop() {
    const offset = list.current?.getAbsoluteLastScrollOffset() ?? 0
    if (!hasNews.current || offset > NEAR_TOP) return
    hasNews.current = false
    reload()
  }

  function tellNews() {
    hasNews.current = true
    reloadAtTop()
  }

  return {tellNews, listProps: {ref: list, onScroll: reloadAtTop}}
}
