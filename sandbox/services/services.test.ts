/*
 * Tests the service routes through a whole sandbox, without a network. The streaming tests share
 * one order: open the streams, cause the events, call `hangUp`, and only then read the answers,
 * because reading waits for the end of a stream.
 */
import {createSandbox, type Sandbox} from '../createSandbox.ts'

const sendJson = (sandbox: Sandbox, method: string, path: string, body: object) =>
  sandbox.app.request(`/services${path}`, {
    method,
    headers: {'content-type': 'application/json'},
    body: JSON.stringify(body),
  })

/** Reads all events. The stream must have ended. */
async function eventsOf(stream: Response) {
  // Keeps what follows `data: ` on each line, which drops the opening `: open` comment. `match`
  // gives `null` when nothing was sent, hence the empty list.
  const lines = (await stream.text()).match(/(?<=^data: ).*$/gm) ?? []
  return lines.map((line): unknown => JSON.parse(line))
}

test('a watcher gets the document, then each change to it', async () => {
  const sandbox = createSandbox()
  sandbox.documents.set('online-status/M7', {online: false, last_online: 'kemarin'})
  const stream = await sandbox.app.request('/services/documents/online-status/M7?watch=1')

  // M8 does not exist, so this update is refused, and the M7 stream must show no trace of it.
  await sendJson(sandbox, 'PATCH', '/documents/online-status/M8', {online: true})
  await sendJson(sandbox, 'PATCH', '/documents/online-status/M7', {online: true})
  sandbox.hangUp()

  // The second event still has `last_online`, although the update sent only `online`: watchers get
  // the merged document, not the sent fields.
  expect(await eventsOf(stream)).toEqual([
    {online: false, last_online: 'kemarin'},
    {online: true, last_online: 'kemarin'},
  ])
})

test('an update does not create a document', async () => {
  const answer = await sendJson(createSandbox(), 'PATCH', '/documents/online-status/X', {a: 1})

  expect(answer.status).toBe(404)
})

test('a push waits for its device and reaches no other', async () => {
  const sandbox = createSandbox()
  // Sent before any device is connected. When A connects, the waiting message is tried again,
  // finds no device B and goes back to waiting, until B connects.
  sandbox.push({title: 'for B', opened: true}, 'B')

  const a = await sandbox.app.request('/services/push?token=A')
  const b = await sandbox.app.request('/services/push?token=B')
  // Must come after both connections. A message for all that had to wait would go to A alone, the
  // first to connect.
  sandbox.push({title: 'for all'})
  sandbox.hangUp()

  expect(await eventsOf(a)).toEqual([{title: 'for all'}])
  expect(await eventsOf(b)).toEqual([{title: 'for B', opened: true}, {title: 'for all'}])
})

test('a short link leads a browser into the app, and tells a phone its long link', async () => {
  const sandbox = createSandbox()
  const link = 'https://nuvexa.test/?type=store&value=toko-a'
  const {shortLink} = await (await sendJson(sandbox, 'POST', '/links', {link})).json()

  const opened = await sandbox.app.request(shortLink)
  const asked = await sandbox.app.request(shortLink, {headers: {accept: 'application/json'}})

  expect(opened.headers.get('location')).toBe(`/?link=${encodeURIComponent(link)}`)
  expect(await asked.json()).toEqual({link})
})

test('a reset goes back to the switches that the sandbox was started with', async () => {
  const sandbox = createSandbox({remoteConfig: {QUELLIP: false}})
  sandbox.setRemoteConfig({REVAMP_CART: false})
  sandbox.reset()

  const values = await (await sandbox.app.request('/services/remote-config')).json()

  expect(values).toMatchObject({QUELLIP: 'false', REVAMP_CART: 'true'})
  // 32 switches that are on, 2 that are off and 6 other keys. Both overrides use existing names,
  // so they add none.
  expect(Object.keys(values)).toHaveLength(40)
})
