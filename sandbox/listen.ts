import {once} from 'node:events'
import {createServer, type ServerResponse} from 'node:http'
import type {AddressInfo} from 'node:net'
import {getRequestListener, type HttpBindings} from '@hono/node-server'
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response'
import {Hono} from 'hono'
import {cors} from 'hono/cors'
import type {Sandbox} from './createSandbox.ts'
import {isCut, isUnanswered} from './frame/faults.ts'
import {createControls} from './http/controls.ts'
import {serveFile, servePage} from './http/webApp.ts'

export type ListenOptions = {
  /** 0, the default, takes any free port. */
  port?: number
  host?: string
  /** The folder of the built web app. Without it, only the sandbox's own routes answer. */
  webRoot?: string
  /** Keeps connections open between requests, as most servers do. */
  keepsConnections?: boolean
}

/**
 * Paths that never belong to a screen of the app. If nothing is found there, the answer stays a
 * 404; for any other path it is the app's page.
 */
const NOT_A_SCREEN = /^\/(api|services|sandbox|uploads|assets|web|market|_expo)\/|\.(js|map|ico)$/

export async function listen(sandbox: Sandbox, options: ListenOptions = {}) {
  const {port = 0, host = '127.0.0.1', keepsConnections = false} = options
  const site = createSite(sandbox, options)

  const server = createServer(
    getRequestListener(
      async (request, bindings) => {
        const response = await site.fetch(request)
        const {outgoing} = bindings as HttpBindings
        if (isUnanswered(response)) outgoing.destroy()
        else if (isCut(response)) cutShort(outgoing)
        else return response
        return RESPONSE_ALREADY_SENT
      },
      {overrideGlobalObjects: false},
    ),
  )
  // When a reused connection ends without an answer, a browser sends the request again by itself,
  // even a payment. So each connection serves only one request.
  if (!keepsConnections) server.maxRequestsPerSocket = 1
  await once(server.listen(port, host), 'listening')

  const shownHost = ['0.0.0.0', '::'].includes(host) ? 'localhost' : host
  return {
    url: `http://${shownHost}:${(server.address() as AddressInfo).port}`,
    async close() {
      sandbox.hangUp()
      const closed = once(server.close(), 'close')
      server.closeAllConnections()
      await closed
    },
  }
}

function createSite(sandbox: Sandbox, {webRoot}: ListenOptions) {
  const site = new Hono()
  // These routes come before CORS, which would let pages of other sites call them.
  site.route('/sandbox', createControls(sandbox))
  site.use(cors({maxAge: 600}))

  site.all('*', async c => {
    const askSandbox = async () => sandbox.app.fetch(c.req.raw)
    if (!webRoot || !['GET', 'HEAD'].includes(c.req.method)) return askSandbox()

    const file = c.req.path === '/index.html' ? undefined : await serveFile(c, webRoot)
    const answer = file ?? (await askSandbox())
    if (answer.status !== 404 || NOT_A_SCREEN.test(c.req.path)) return answer

    const {origin} = new URL(c.req.url)
    return servePage(c, webRoot, sandbox.remoteConfig(origin))
  })
  return site
}

/** Breaks the connection in the middle of an answer. */
function cutShort(outgoing: ServerResponse) {
  outgoing.writeHead(200, {'content-length': 1000, 'access-control-allow-origin': '*'})
  outgoing.write('{', () => outgoing.destroy())
}
