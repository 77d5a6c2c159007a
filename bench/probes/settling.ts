import type {Visit} from '../frame/scenario.ts'

/**
 * After this time without a change, the page counts as settled. It is longer than a placeholder is
 * shown, and shorter than the time between two banners.
 */
const QUIET_MS = 1500

/**
 * Waits until the page has stopped changing. Returns the number of its elements, and the processor
 * time that its main thread has used. The caller must have sent `Performance.enable` with thread
 * ticks.
 */
export async function measureSettling({app, devtools}: Visit) {
  const elements = await app.page.evaluate(elementsOnceQuiet, QUIET_MS)
  const {metrics} = await devtools.send('Performance.getMetrics')
  const seconds = metrics.find(({name}) => name === 'TaskDuration')?.value ?? NaN
  return {elements, processorMs: seconds * 1000}
}

function elementsOnceQuiet(quietMs: number) {
  return new Promise<number>(resolve => {
    const observer = new MutationObserver(() => {
      clearTimeout(timer)
      timer = setTimeout(end, quietMs)
    })
    const end = () => {
      observer.disconnect()
      resolve(document.querySelectorAll('#root *').length)
    }
    let timer = setTimeout(end, quietMs)
    observer.observe(document, {subtree: true, childList: true})
  })
}
