import {createSandbox} from '../../sandbox/createSandbox.ts'
import {listen} from '../../sandbox/listen.ts'

export type ServedSandbox = Awaited<ReturnType<typeof serveSandbox>>

/** A fresh sandbox in this process, on a free port, that also serves the build in `webRoot`. */
export async function serveSandbox(webRoot: string) {
  const sandbox = createSandbox()
  return Object.assign(sandbox, await listen(sandbox, {webRoot}))
}
