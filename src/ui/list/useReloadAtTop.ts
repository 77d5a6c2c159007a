import type {FlashListRef} from '@shopify/flash-list'
import {useRef} from 'react'

import {spacings} from '../theme/metrics'

const NEAR_TOP = spacings.space40

/**
 * For a list that starts again when there is news. Whoever has scrolled down keeps the rows under the
 * finger, and sees the news on coming back to the top. The list takes `followed`.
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

  return {tellNews, followed: {ref: list, onScroll: reloadAtTop}}
}
