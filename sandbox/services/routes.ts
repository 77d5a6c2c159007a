/*
 * Gives HTTP access to the imitated outside services and to push messages. The handlers keep
 * nothing themselves: they read and change `c.var.services`, or `c.var.state.push` for pushes. The
 * two streaming routes hand `eventStream` a function that starts the sending and returns the way
 * to stop it.
 */
import {addressOf, createArea} from '../frame/area.ts'
import {isRecord} from '../frame/body.ts'
import {refuse} from '../frame/envelope.ts'
import {randomCode} from '../frame/random.ts'
import {bodyOfKind, readQuery} from '../frame/read.ts'
import {eventStream} from './eventStream.ts'

const NO_DOCUMENT = 'No such document'

export const serviceRoutes = createArea()

serviceRoutes.get('/ping', c => c.json({}))

serviceRoutes.get('/remote-config', c => c.json(c.var.services.remoteConfig.read(addressOf(c, ''))))

// The pattern takes exactly two path segments as one parameter, so `online-status/M7` arrives
// whole as the document's key.
serviceRoutes.get('/documents/:path{[^/]+/[^/]+}', c => {
  const {documents} = c.var.services
  const path = c.req.param('path')
  if (!c.req.query('watch')) return c.json(documents.get(path) ?? refuse(NO_DOCUMENT, 404))
  return eventStream(c, send => {
    // The present state goes out before the subscription starts, so a watcher's first event is the
    // document as it stands, or `null` if there is none.
    send(documents.get(path) ?? null)
    return documents.watch(path, send)
  })
})

serviceRoutes.patch('/documents/:path{[^/]+/[^/]+}', c => {
  const {documents} = c.var.services
  const path = c.req.param('path')
  // A shallow merge: sent fields replace saved ones of the same name and the rest stay. It builds
  // a new object, and `set` then stores it and tells the watchers.
  const fields = {...(documents.get(path) ?? refuse(NO_DOCUMENT, 404)), ...bodyOfKind(c, 'json')}
  documents.set(path, fields)
  return c.json(fields)
})

serviceRoutes.get('/push', c => {
  const {token} = readQuery(c, ['token'])
  return eventStream(c, deliver => c.var.state.push.connect({pushToken: token, deliver}))
})

serviceRoutes.post('/events', c => {
  const {service, name, params = {}} = bodyOfKind(c, 'json')
  if (typeof service !== 'string' || typeof name !== 'string' || !isRecord(params)) {
    refuse('An event has a "service", a "name" and a record of "params"', 400)
  }
  c.var.services.events.push({service, name, params})
  return c.json({})
})

serviceRoutes.post('/google/sign-in', c => {
  const {account, authCodes} = c.var.services.google
  const serverAuthCode = randomCode()
  // The code is tied to the account that is picked at this moment, so a later switch of account
  // does not change what an earlier code stands for.
  authCodes.set(serverAuthCode, account)
  return c.json({serverAuthCode, user: account})
})

serviceRoutes.post('/links', c => {
  const {link} = bodyOfKind(c, 'json')
  if (typeof link !== 'string' || link === '') refuse('Field "link" is missing', 400)
  const code = randomCode(12)
  c.var.services.links.set(code, link)
  return c.json({shortLink: addressOf(c, `/services/links/${code}`)})
})

serviceRoutes.get('/links/:code', c => {
  const link = c.var.services.links.get(c.req.param('code')) ?? refuse('No such link', 404)
  // On a phone, the app itself asks for the long link. A browser is sent to the app's page.
  if (c.req.header('accept') === 'application/json') return c.json({link})
  // The long link has its own `?` and `&`. Encoding keeps it together as the single value of
  // `link`.
  return c.redirect(`/?link=${encodeURIComponent(link)}`)
})
