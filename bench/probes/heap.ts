import type {Visit} from '../frame/scenario.ts'

/** What the page's JavaScript holds on to, garbage not counted. */
export async function heapMb({devtools}: Visit): Promise<number> {
  await devtools.send('HeapProfiler.collectGarbage')
  const {usedSize} = await devtools.send('Runtime.getHeapUsage')
  return usedSize / 1e6
}

export const growthPercent = (before: number, after: number) => (after / before - 1) * 100
