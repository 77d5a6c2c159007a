import {createArea} from './frame/area.ts'
import {answerError, refusalBody} from './frame/envelope.ts'
import {createFaults} from './frame/faults.ts'
import {answerInOtherWords} from './frame/otherWords.ts'
import {matches, recordInto, type LoggedRequest, type OnRefusal} from './frame/requestLog.ts'
import {slowDown} from './frame/slowDown.ts'
import {routes} from './routes.ts'
import {createServices, type GoogleAccount, type Listeners} from './services/createServices.ts'
import type {PushMessage} from './services/push.ts'
import type {RemoteValues} from './services/remoteConfig.ts'
import {createState} from './state.ts'

export type SandboxOptions = Listeners & {
  /** Values that differ from the default remote configuration. */
  remoteConfig?: RemoteValues
  /**
   * Whether the sandbox acts by itself, after a while, for the stores, admins and hub members that
   * nobody has signed in as. If not, these acts wait for `otherSide.hurry()` or `.play()`.
   */
  playsOtherSide?: boolean
  /**
   * Answers less tidily, as the real server may: numbers for texts, null for "", a 404 for an empty
   * list. The meaning stays the same.
   */
  usesOtherWords?: boolean
  /** Makes each answer take about this long: between half and one and a half times. */
  delayMs?: number
  onRefusal?: OnRefusal
}

export type Sandbox = ReturnType<typeof createSandbox>

/**
 * Creates a stand-in for the API and the outside services, with its own data. It also runs inside
 * Jest, so what it imports at the start must do without Node's modules and `import.meta`.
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
  app.use(recordInto(requests, options.onRefusal))
  if (options.delayMs) app.use(slowDown(options.delayMs))
  app.use(faults.middleware)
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
    /** The parameters of each analytics event that the app has sent under that name. */
    reported: (name: string) =>
      services.events
        .filter(event => event.service === 'analytics' && event.name === name)
        .map(event => event.params),
    get mails() {
      return services.mails
    },
    /** Each bill that was not paid at once, with the URL of the page where it can be paid. */
    get billNotices() {
      return services.billNotices
    },
    /** Every request to "/api" and "/services", oldest first. */
    requests,
    requestsTo: (path: string) => requests.filter(request => matches({path}, request)),
    /**
     * Makes requests fail as the rule says. When several rules match a request, the newest one
     * counts.
     */
    fail: faults.add,
    faultRules: faults.rules,
    clearFaults: faults.releaseAll,
    remoteConfig: (origin: string) => services.remoteConfig.read(origin),
    setRemoteConfig: (values: RemoteValues) => services.remoteConfig.set(values),
    setGoogleAccount: (account: GoogleAccount) => void (services.google.account = account),
    push: (message: PushMessage, pushToken?: string) => state.push.send(message, pushToken),
    /**
     * Ends whatever is still waiting: held requests are answered, event streams closed, timers
     * stopped.
     */
    hangUp,
    /** Starts again with new data, no faults and the remote configuration of the options. */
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
