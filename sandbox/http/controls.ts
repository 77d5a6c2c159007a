import {Hono} from 'hono'
import type {Sandbox} from '../createSandbox.ts'
import {isUpload, parseBody} from '../frame/body.ts'
import {refusalBody, Refusal, refuse} from '../frame/envelope.ts'

/**
 * The host names that callers may use. Another site could point its own name at this computer, and
 * its pages would then have the same origin as the sandbox.
 */
const OWN_HOST = /^(localhost|[\d.]+|\[.+\])$/

/**
 * HTTP routes for trying the app by hand. They do what tests do by calling the sandbox's functions,
 * such as making a request fail.
 */
export function createControls(sandbox: Sandbox) {
  const controls = new Hono()
  const done = () => new Response(null, {status: 204})

  // The request log contains passwords, and any page in the browser can send requests to this
  // computer.
  controls.use(async (c, next) => {
    const {hostname, origin} = new URL(c.req.url)
    if (!OWN_HOST.test(hostname)) refuse('Call the sandbox by "localhost" or its address', 403)
    if ((c.req.header('origin') ?? origin) !== origin) refuse('Not for pages of other sites', 403)
    await next()
  })

  controls.get('/requests', c =>
    c.body(JSON.stringify(sandbox.requests, withoutBytes), 200, {
      'content-type': 'application/json',
    }),
  )
  controls.get('/mails', c => c.json(sandbox.mails))
  controls.get('/events', c => c.json(sandbox.events))

  controls.get('/faults', c => c.json(sandbox.faultRules()))
  controls.post('/faults', async c => {
    const rule = await recordIn(c.req.raw)
    sandbox.fail({...rule, path: textIn(rule, 'path')})
    return done()
  })
  controls.delete('/faults', () => {
    sandbox.clearFaults()
    return done()
  })

  controls.post('/remote-config', async c => {
    sandbox.setRemoteConfig(asTexts(await recordIn(c.req.raw)))
    return done()
  })
  controls.post('/push', async c => {
    sandbox.push(await recordIn(c.req.raw), c.req.query('token'))
    return done()
  })
  controls.post('/google-account', async c => {
    const account = await recordIn(c.req.raw)
    sandbox.setGoogleAccount({email: textIn(account, 'email'), name: textIn(account, 'name')})
    return done()
  })
  for (const command of ['hold', 'play', 'hurry'] as const) {
    controls.post(`/other-side/${command}`, () => {
      sandbox.otherSide[command]()
      return done()
    })
  }
  controls.post('/reset', () => {
    sandbox.reset()
    return done()
  })

  controls.onError((error, c) =>
    c.json(refusalBody(error.message), error instanceof Refusal ? error.httpStatus : 500),
  )
  return controls
}

async function recordIn(request: Request) {
  const {kind, fields} = await parseBody(request)
  return kind === 'json' ? fields : refuse('Send a record as application/json', 400)
}

function textIn(record: Record<string, unknown>, name: string) {
  const value = record[name]
  return typeof value === 'string' ? value : refuse(`Field "${name}" is missing`, 400)
}

const asTexts = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value)]))

const withoutBytes = (_name: string, value: unknown) =>
  isUpload(value) ? {...value, bytes: value.bytes.length} : value
