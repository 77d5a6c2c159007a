/*
 * Tests the sandbox over real HTTP: page fallback, file serving, broken connections and access to
 * the controls. Each test gets its own server on a free port and its own temporary web root.
 * Requests go through `node:http`, which sends a path with ".." and a chosen Host header as they
 * are.
 */
import {once} from 'node:events'
import {mkdir, mkdtemp, rm, writeFile} from 'node:fs/promises'
import {request, type IncomingMessage, type RequestOptions} from 'node:http'
import {tmpdir} from 'node:os'
import path from 'node:path'
import {buffer, text} from 'node:stream/consumers'
import {gunzipSync} from 'node:zlib'
import {createSandbox} from './createSandbox.ts'
import {listen} from './listen.ts'

const BUNDLE = '/assets/index-0123456789abcdef0123456789abcdef.js'

let folder: string
let server: Awaited<ReturnType<typeof listen>>

beforeEach(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'sandbox-'))
  const webRoot = path.join(folder, 'dist')
  await mkdir(path.join(webRoot, 'assets'), {recursive: true})
  await writeFile(path.join(webRoot, 'index.html'), '<head></head><body>the app</body>')
  await writeFile(path.join(webRoot, BUNDLE), 'start()')
  // Lies next to the web root, so a path that climbs out of the root has a real file to reach.
  await writeFile(path.join(folder, 'outside.js'), 'not for the web')
  // `</script>` would end the inline script early, and `$&` has a special meaning in the
  // replacement text of `String.replace`.
  server = await listen(createSandbox({remoteConfig: {STORE_URL: '</script>$&'}}), {webRoot})
})

afterEach(async () => {
  await server.close()
  await rm(folder, {recursive: true})
})

/**
 * Resolves once the headers are in, with the body still unread. If the connection fails before
 * that, `once` rejects with the request's error.
 */
async function ask(path: string, options: RequestOptions = {}, body?: string) {
  const [response] = await once(request(server.url, {path, ...options}).end(body), 'response')
  return response as IncomingMessage
}

test('any screen address gives the page, with switches that cannot break out of it', async () => {
  const page = await text(await ask('/produk/12'))

  // The match stops at the first closing tag, so an unescaped one inside the value would leave
  // broken JSON and make the parsing below fail.
  const [, seed = ''] = /<script>window.__REMOTE_CONFIG__ = (.*?)<\/script>/.exec(page) ?? []
  expect(page).toContain('the app')
  expect(JSON.parse(seed)).toMatchObject({STORE_URL: '</script>$&', QUELLIP: 'true'})
})

test('a hashed file is compressed and kept for good', async () => {
  const response = await ask(BUNDLE, {headers: {'accept-encoding': 'gzip, br'}})

  expect(response.headers['cache-control']).toContain('immutable')
  expect(gunzipSync(await buffer(response)).toString()).toBe('start()')
})

// The first picture is not in the web root but drawn by the sandbox. The paths with 404 are of
// kinds that never fall back to the app's page.
test.each([
  ['/assets/img/user-pp.png', 200],
  ['/assets/gone.png', 404],
  ['/api/nothing', 404],
  ['/../outside.js', 404],
  ['/..%2foutside.js', 404],
])('%s answers %i', async (address, status) => {
  expect((await ask(address)).statusCode).toBe(status)
})

// With `true`, the headers arrive and reading the body fails. With "unanswered", the socket closes
// before any answer, so the request itself fails.
test.each([
  [true, 'aborted'],
  ['unanswered', 'socket hang up'],
])('the cut %j, ordered over HTTP, ends in "%s"', async (cut, message) => {
  const rule = JSON.stringify({path: '/services/ping', cut})
  await ask(
    '/sandbox/faults',
    {method: 'POST', headers: {'content-type': 'application/json'}},
    rule,
  )

  await expect(ask('/services/ping').then(text)).rejects.toMatchObject({message})
})

test("pages of other sites may call the API, but not the sandbox's controls", async () => {
  const headers = {origin: 'http://elsewhere.test'}
  const reset = {headers, method: 'POST'}
  const preflight = {headers, method: 'OPTIONS'}

  expect((await ask('/api/profile', preflight)).headers['access-control-allow-origin']).toBe('*')
  expect((await ask('/sandbox/reset', preflight)).statusCode).toBe(403)
  // Browsers send a plain POST like this one without a preflight, so refusing the preflight alone
  // would not be enough.
  expect((await ask('/sandbox/reset', reset)).statusCode).toBe(403)
})

// The last name starts like a loopback address but is a domain name, so comparing only the
// beginning would let it in.
test.each([
  ['localhost:4173', 200],
  ['192.168.1.20:4173', 200],
  ['[::1]:4173', 200],
  ['elsewhere.test:4173', 403],
  ['127.0.0.1.elsewhere.test', 403],
])('the controls, called by the name %s, answer %i', async (host, status) => {
  // Imitates a page that was loaded under this host name, so its origin matches the host.
  const headers = {host, origin: `http://${host}`}
  expect((await ask('/sandbox/requests', {headers})).statusCode).toBe(status)
})
