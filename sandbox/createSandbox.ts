import {createArea} from './frame/area.ts'
import {answerError, refusalBody} from './frame/envelope.ts'
import {createFaults} from './frame/faults.ts'
import {answerInOtherWords} from './frame/otherWords.ts'
import {matches, recordInto, type LoggedRequest, type OnRefusal} from './frame/requestLog.ts'
import {routes} from './routes.ts'
import {createServices, type GoogleAccount, type Listeners} from './services/createServices.ts'
import type {PushMessage} from './services/push.ts'
import type {RemoteValues} from './services/remoteConfig.ts'
import {createState} from './state.ts'

export type SandboxOptions = Listeners & {
  /** Values that differ from the default remote configuration. */
  remoteConfig?: RemoteValues
  /** Stores and admins act by themselves. Without it they wait for `otherSide.hurry()`. */
  playsOtherSide?: boolean
  /** Says the same as ever, less tidily: numbers for texts, null for "", a 404 for an empty list. */
  usesOtherWords?: boolean
  onRefusal?: OnRefusal
}

export type Sandbox = ReturnType<typeof createSandbox>

/**
 * A stand-in for the API and the outside services that shares nothing with any other.
 * It also runs inside Jest, so nothing that it imports may need Node or `import.meta`.
 */
export function createSandbox(options: SandboxOptions = {}) {
  const requests: LoggedRequest[] = []
  const faults = createFaults()
  let {state, services} = createWorld(options)

  function hangUp() {
    faults.releaseAll()
    state.otherSide.hold()
    services.openStreams.forEach(end => end())
  }

  function reset() {
    hangUp()
    requests.length = 0
    ;({state, services} = createWorld(options))
  }

  const app = createArea()
  app.use(async (c, next) => {
    c.set('state', state)
    c.set('services', services)
    await next()
  })
  app.use(recordInto(requests, options.onRefusal), faults.middleware)
  if (options.usesOtherWords) app.use(answerInOtherWords)
  app.route('/', routes)
  app.notFound(c => c.json(refusalBody(`Nothing answers ${c.req.method} ${c.req.path}`), 404))
  app.onError(answerError)

  return {
    app,
    get state() {
      return state
    },
    get otherSide() {
      return state.otherSide
    },
    get documents() {
      return services.documents
    },
    get events() {
      return services.events
    },
    /** The parameters of each event of that name that the analytics service has had. */
    reported: (name: string) =>
      services.events
        .filter(event => event.service === 'analytics' && event.name === name)
        .map(event => event.params),
    get mails() {
      return services.mails
    },
    /** The payments that had to wait, each with the address of its page. */
    get billNotices() {
      return services.billNotices
    },
    /** Every request to "/api" and "/services", oldest first. */
    requests,
    requestsTo: (path: string) => requests.filter(request => matches({path}, request)),
    /** The newest rule that matches a request decides what happens to it. */
    fail: faults.add,
    faultRules: faults.rules,
    clearFaults: faults.releaseAll,
    remoteConfig: (origin: string) => services.remoteConfig.read(origin),
    setRemoteConfig: (values: RemoteValues) => services.remoteConfig.set(values),
    setGoogleAccount: (account: GoogleAccount) => void (services.google.account = account),
    push: (message: PushMessage, pushToken?: string) => state.push.send(message, pushToken),
    /** Lets go of all that waits: held requests, open event streams and timers. */
    hangUp,
    /** Back to how it started. */
    reset,
  }
}

function createWorld({remoteConfig = {}, playsOtherSide, ...listeners}: SandboxOptions) {
  const services = createServices(listeners)
  services.remoteConfig.set(remoteConfig)
  const state = createState()
  if (playsOtherSide) state.otherSide.play()
  return {state, services}
}
