import {useEffect} from 'react'

import type {ScrollableRef} from './useMouseDrag'

/** In pixels. A shorter move counts as a click. */
const DRAG_THRESHOLD = 6
/** The part of a page that a drag must cover to turn it. */
const TURNING_SHARE = 0.15

export function useMouseDrag(scrollView: ScrollableRef, pageWidth?: number) {
  useEffect(() => {
    const node: unknown = scrollView.current?.getScrollableNode()
    return node instanceof HTMLElement ? followMouse(node, pageWidth) : undefined
  }, [scrollView, pageWidth])
}

function followMouse(node: HTMLElement, pageWidth?: number) {
  const listening = new AbortController()
  const options = {signal: listening.signal, capture: true}
  let grip: {x: number; scrollLeft: number} | undefined
  let hasDragged = false

  function take(event: PointerEvent) {
    hasDragged = false
    if (event.pointerType !== 'mouse') node.style.scrollSnapType = ''
    else if (event.button === 0) grip = {x: event.clientX, scrollLeft: node.scrollLeft}
  }

  function move(event: PointerEvent) {
    if (!grip) return
    const distance = grip.x - event.clientX
    hasDragged ||= Math.abs(distance) > DRAG_THRESHOLD
    if (!hasDragged) return
    // With scroll snapping, the browser would jump back to the page's start after every small move.
    Object.assign(node.style, {
      scrollSnapType: 'none',
      userSelect: 'none',
      // Safari knows only this name.
      webkitUserSelect: 'none',
    })
    node.scrollLeft = grip.scrollLeft + distance
  }

  function release(event: PointerEvent) {
    if (grip && hasDragged && pageWidth) {
      const pages = (grip.x - event.clientX) / pageWidth
      const turned = Math.sign(pages) * Math.ceil(Math.abs(pages) - TURNING_SHARE)
      const left = (Math.round(grip.scrollLeft / pageWidth) + turned) * pageWidth
      node.scroll({left, behavior: 'smooth'})
    }
    grip = undefined
  }

  function dropClickOfDrag(event: MouseEvent) {
    if (hasDragged && event.detail > 0) event.stopPropagation()
  }

  node.addEventListener('pointerdown', take, options)
  node.addEventListener('click', dropClickOfDrag, options)
  node.addEventListener('wheel', () => (node.style.scrollSnapType = ''), {
    ...options,
    passive: true,
  })
  window.addEventListener('pointermove', move, options)
  window.addEventListener('pointerup', release, options)
  return () => listening.abort()
}
