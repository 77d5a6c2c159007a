import type {Visit} from '../frame/scenario.ts'

/** The memory that the page's JavaScript still uses after a garbage collection. */
export async function heapMb({devtools}: Visit): Promise<number> {
  await devtools.send('HeapProfiler.collectGarbage')
  const {usedSize} = await devtools.send('Runtime.getHeapUsage')
  return usedSize / 1e6
}

type HeapSnapshot = {
  snapshot: {meta: {node_fields: string[]; node_types: [string[]]}}
  nodes: number[]
}

/** The part of the heap that is compiled code. It grows as the engine warms up, and is no leak. */
export async function compiledCodeMb({devtools}: Visit): Promise<number> {
  const chunks: string[] = []
  const collect = ({chunk}: {chunk: string}) => chunks.push(chunk)
  devtools.on('HeapProfiler.addHeapSnapshotChunk', collect)
  await devtools.send('HeapProfiler.takeHeapSnapshot')
  devtools.off('HeapProfiler.addHeapSnapshotChunk', collect)

  const {snapshot, nodes}: HeapSnapshot = JSON.parse(chunks.join(''))
  const {node_fields: fields, node_types: types} = snapshot.meta
  const code = types[0].indexOf('code')
  const [typeAt, sizeAt] = [fields.indexOf('type'), fields.indexOf('self_size')]

  let bytes = 0
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (nodes[node + typeAt] === code) bytes += nodes[node + sizeAt] ?? 0
  }
  return bytes / 1e6
}

export const growthPercent = (before: number, after: number) => (after / before - 1) * 100
