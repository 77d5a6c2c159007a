import type {MiddlewareHandler} from 'hono'
import type {Env} from './area.ts'
import {parseBody, type Body, type BodyKind} from './body.ts'
import {Refusal} from './envelope.ts'

export type LoggedRequest = {
  method: string
  path: string
  query: Record<string, string>
  /** Names in lower case. */
  headers: Record<string, string>
  bodyKind: BodyKind
  body: Body['fields']
  /** The HTTP status of the answer. Undefined until there is one. */
  status?: number
}

export type RequestPattern = {
  /**
   * A whole path ("/services/ping"), an endpoint below "/api" ("/profile"), or "*" for the whole
   * API.
   */
  path: string
  method?: string
  /** Values that the query must contain, among any others. */
  query?: Record<string, string>
}

export function matches(
  pattern: RequestPattern,
  request: Pick<LoggedRequest, 'method' | 'path' | 'query'>,
) {
  const path = pattern.path.replace(/^\.?\/?/, '/')
  const isOnPath =
    path === '/*'
      ? request.path.startsWith('/api/')
      : request.path === path || request.path === `/api${path}`
  return (
    isOnPath &&
    (!pattern.method || pattern.method.toUpperCase() === request.method) &&
    Object.entries(pattern.query ?? {}).every(([name, value]) => request.query[name] === value)
  )
}

/**
 * The oldest requests are dropped, so that a sandbox that runs for days does not fill the memory.
 */
const LOG_LIMIT = 5000

/**
 * Called for each request that the app has sent wrongly (HTTP 400). `line` gives the reason, but no
 * values from the request, which may be secret.
 */
export type OnRefusal = (line: string) => void

export const recordInto =
  (log: LoggedRequest[], onRefusal?: OnRefusal): MiddlewareHandler<Env> =>
  async (c, next) => {
    const body = await parseBody(c.req.raw)
    c.set('body', body)
    if (!/^\/(api|services)\//.test(c.req.path)) return next()

    const entry: LoggedRequest = {
      method: c.req.method,
      path: c.req.path,
      query: {...c.req.query()},
      headers: {...c.req.header()},
      bodyKind: body.kind,
      body: body.fields,
    }
    if (log.push(entry) > LOG_LIMIT) log.shift()
    await next()
    entry.status = c.res.status
    if (c.error instanceof Refusal && c.error.httpStatus === 400) {
      // The reason may quote a field name of the request. Control characters in it could change
      // what the terminal shows, so they are removed.
      const reason = c.error.message.replace(/\p{Cc}+/gu, ' ')
      onRefusal?.(`Refused ${entry.method} ${entry.path}: ${reason}`)
    }
  }
