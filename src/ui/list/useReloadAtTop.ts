import type {FlashListRef} from '@shopify/flash-list'
import {useRef} from 'react'

import {spacings} from '../theme/metrics'

const NEAR_TOP = spacings.space40

/**
 * Reloads a list when the server has something new, but only while the member is at the top of it.
 * The rows don't change under a member who has scrolled down: the list then reloads on the way back
 * to the top. Call `tellNews` when there is something new, and give the list the props `listProps`.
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
