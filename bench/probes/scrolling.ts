import type {Locator} from '@playwright/test'
import {percentile} from '../frame/report.ts'
import type {Figure, Visit} from '../frame/scenario.ts'
import {growthPercent, heapMb} from './heap.ts'

export const SCROLL_FIGURES = {
  slowFrameMs: {label: 'slowest 5% of frames', unit: 'ms', aim: 'ratio at most 1.2'},
  longTasks: {label: 'tasks over 50 ms', unit: '', aim: 'none'},
  longestTaskMs: {label: 'the longest of them', unit: 'ms'},
  heapGrowth: {label: 'heap growth after the first quarter', unit: '%'},
} satisfies Record<string, Figure>

/**
 * Scrolls the list around `anyRow` at a brisk, even pace. The heap is first read after a quarter of
 * the way, when the list has made all the rows that it will recycle.
 */
export async function measureScroll(visit: Visit, anyRow: Locator, distancePx: number) {
  const list = await anyRow.first().evaluateHandle(scrollerAround)

  const first = await list.evaluate(scrollBy, distancePx / 4)
  const heapBefore = await heapMb(visit)
  const rest = await list.evaluate(scrollBy, (distancePx * 3) / 4)
  const heapAfter = await heapMb(visit)

  const longTasksMs = [...first.longTasksMs, ...rest.longTasksMs]
  return {
    slowFrameMs: percentile([...first.framesMs, ...rest.framesMs], 0.95) ?? NaN,
    longTasks: longTasksMs.length,
    longestTaskMs: Math.max(0, ...longTasksMs),
    heapGrowth: growthPercent(heapBefore, heapAfter),
  }
}

function scrollerAround(row: Element): Element {
  for (let node = row.parentElement; node; node = node.parentElement) {
    const scrolls = /auto|scroll/.test(getComputedStyle(node).overflowY)
    if (scrolls && node.scrollHeight > node.clientHeight) return node
  }
  throw new Error('The row is not in a list that scrolls')
}

async function scrollBy(list: Element, distancePx: number) {
  const STEP_PX = 40
  const NEXT_PAGE_LIMIT_MS = 5000
  // Reads the clock, because a frame's own time stamp moves in steps of 17 ms. That is too coarse
  // to compare two apps.
  const nextFrame = () => new Promise(requestAnimationFrame).then(() => performance.now())

  const framesMs: number[] = []
  const longTasksMs: number[] = []
  const observer = new PerformanceObserver(tasks => {
    longTasksMs.push(...tasks.getEntries().map(task => task.duration))
  })

  const goal = list.scrollTop + distancePx
  let frameAt = await nextFrame()
  let movedAt = frameAt
  observer.observe({type: 'longtask'})

  while (list.scrollTop < goal) {
    const from = list.scrollTop
    list.scrollTop = from + STEP_PX
    const now = await nextFrame()
    // Frames at the list's end, which only wait for the next page, don't count.
    if (list.scrollTop > from) {
      framesMs.push(now - frameAt)
      movedAt = now
    }
    if (now - movedAt > NEXT_PAGE_LIMIT_MS) throw new Error(`The list ended at ${from} px`)
    frameAt = now
  }

  longTasksMs.push(...observer.takeRecords().map(task => task.duration))
  observer.disconnect()
  return {framesMs, longTasksMs}
}
