import type {Visit} from '../frame/scenario.ts'

/**
 * When nothing has changed for this long, the page counts as settled. Loading placeholders are
 * replaced sooner than that, and the next banner comes later.
 */
const QUIET_MS = 1500

/**
 * Waits until the page has stopped changing. Returns the number of its elements, and the processor
 * time that its main thread has used. The caller must first send `Performance.enable` with
 * `timeDomain: 'threadTicks'`: otherwise the browser reports elapsed time instead.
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
