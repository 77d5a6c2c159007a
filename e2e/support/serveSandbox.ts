import {createSandbox, type SandboxOptions} from '../../sandbox/createSandbox.ts'
import {listen} from '../../sandbox/listen.ts'

export type ServedSandbox = Awaited<ReturnType<typeof serveSandbox>>

/** A fresh sandbox in this process, on a free port, that also serves the build in `webRoot`. */
export async function serveSandbox(webRoot: string, options?: SandboxOptions) {
  const sandbox = createSandbox(options)
  return Object.assign(sandbox, await listen(sandbox, {webRoot}))
}
