/*
 * Gives successes and refusals the same three fields: `status`, `message` and `data`. A route can
 * call `refuse` at any depth, because it throws and so ends the work there. `answerError` then
 * turns the thrown error into the answer.
 */
import type {ContentfulStatusCode} from 'hono/utils/http-status'
import type {Call} from './area.ts'

export const ok = (c: Call, data: unknown = null, message = 'Berhasil') =>
  c.json({status: true, message, data})

export const refusalBody = (message: string) => ({status: false, message, data: null})

export class Refusal extends Error {
  readonly httpStatus: ContentfulStatusCode

  constructor(message: string, httpStatus: ContentfulStatusCode) {
    super(message)
    this.httpStatus = httpStatus
  }
}

/**
 * Ends the request with a refusal (`status` false). Like the real server's, most refusals have the
 * HTTP status 200.
 */
export function refuse(message: string, httpStatus: ContentfulStatusCode = 200): never {
  throw new Refusal(message, httpStatus)
}

/**
 * A `Refusal` is an expected outcome and is not logged. Any other error goes to the console, and
 * the caller sees only a general message.
 */
export function answerError(error: Error, c: Call) {
  if (error instanceof Refusal) return c.json(refusalBody(error.message), error.httpStatus)
  console.error(error)
  return c.json(refusalBody('Terjadi kesalahan pada server'), 500)
}
