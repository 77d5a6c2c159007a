import type {MiddlewareHandler} from 'hono'
import type {Env} from './area.ts'
import {refusalBody} from './envelope.ts'
import {matches, type RequestPattern} from './requestLog.ts'
import {spoil, type Spoiling} from './spoil.ts'

/** Which requests fail, and how. With only `delayMs` or `hold`, the real answer comes, but late. */
export type FaultRule = RequestPattern & {
  /** How many requests the rule hits; all of them if it is absent. */
  times?: number
  delayMs?: number
  /** Keep the requests waiting until the fault is released. */
  hold?: boolean
  /** The HTTP status to answer with; 200 when only a `body` is given. */
  status?: number
  /** The answer, sent as JSON. With only a `status`, the server's usual error message is sent. */
  body?: unknown
  /**
   * Break the connection in the middle of the answer, or, with 'unanswered', before its first byte.
   * Some HTTP clients quietly repeat a request that got no byte. Each repeat counts as one of the
   * `times`.
   */
  cut?: boolean | 'unanswered'
  /** Answer 200 with JSON that stops halfway. */
  brokenBody?: boolean
  /** Send the real answer, changed in one of the ways that `spoil.ts` lists. */
  spoil?: Spoiling
  /** The server does the work first, and only its reply is late, lost or replaced. */
  afterWork?: boolean
}

export type Fault = {
  /** Ends the rule. Requests that it has kept waiting continue. */
  release(): void
}

type ActiveFault = Fault & {rule: FaultRule; hitsLeft: number; released: Promise<void>}

const CUT_HEADER = 'x-sandbox-cut'

/**
 * Whether the answer stands for a broken connection. Code that passes answers on to the app must
 * then break the connection.
 */
export const isCut = (response: Response) => response.headers.has(CUT_HEADER)

/** Whether the connection must break before the first byte of an answer. */
export const isUnanswered = (response: Response) =>
  response.headers.get(CUT_HEADER) === 'unanswered'

export function createFaults() {
  const active = new Set<ActiveFault>()

  function add(rule: FaultRule): Fault {
    let letGo = () => {}
    const fault: ActiveFault = {
      rule,
      hitsLeft: rule.times ?? Infinity,
      released: new Promise(resolve => (letGo = resolve)),
      release() {
        active.delete(fault)
        letGo()
      },
    }
    active.add(fault)
    return {release: fault.release}
  }

  const middleware: MiddlewareHandler<Env> = async (c, next) => {
    const request = {method: c.req.method, path: c.req.path, query: c.req.query()}
    const fault = [...active].findLast(each => each.hitsLeft > 0 && matches(each.rule, request))
    if (!fault) return next()

    const {rule} = fault
    fault.hitsLeft -= 1
    if (rule.afterWork) await next()
    if (rule.delayMs) await wait(rule.delayMs, fault.released)
    if (rule.hold) await fault.released

    const answer = faultyAnswer(rule)
    if (answer) c.res = answer
    else if (!rule.afterWork) await next()
    if (rule.spoil && !answer) c.res = await spoil(c.res, rule.spoil)
  }

  return {
    add,
    middleware,
    rules: () => [...active].filter(fault => fault.hitsLeft > 0).map(fault => fault.rule),
    releaseAll: () => active.forEach(fault => fault.release()),
  }
}

const wait = (delayMs: number, released: Promise<void>) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(() => resolve(), delayMs)
    void released.then(() => {
      clearTimeout(timer)
      resolve()
    })
  })

function faultyAnswer({cut, brokenBody, status, body}: FaultRule) {
  const headers = {'content-type': 'application/json'}
  if (cut) return new Response(null, {status: 502, headers: {[CUT_HEADER]: String(cut)}})
  if (brokenBody) return new Response('{"status":true,"data":[{"id', {status, headers})
  if (status === 204) return new Response(null, {status})
  if (status === undefined && body === undefined) return undefined
  const answer = body === undefined ? refusalBody('Server sedang mengalami gangguan') : body
  return new Response(JSON.stringify(answer), {status, headers})
}
