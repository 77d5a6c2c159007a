import type {FlashListRef} from '@shopify/flash-list'
import {useRef} from 'react'

import {spacings} from '../theme/metrics'

const NEAR_TOP = spacings.space40

/**
 * Reloads a list after news from the server, but only at its top: whoever has scrolled down keeps
 * the rows until they come back. Call `tellNews` when there is news, and give the list the props
 * `listProps`.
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
