import {isRecord} from '@/platform/common/json'

import {enableConsole} from '../environment'
import type {ApiResponse} from './envelope'
import type {HttpReply} from './http'
import {isNothing, readPart, tellMisfits, type Misfit} from './misfits'
import {isYes, type SentFlag, type Shape} from './shape'

export type Expectations = {
  path: string
  /** The shape of `data`. What does not fit it is absent; without a shape `data` is `unknown`. */
  expects?: Shape<unknown>
}

/** Reads the answer to a request that succeeded. In development, it says what did not fit. */
export function readSuccessEnvelope(body: unknown, request: Expectations) {
  if (!enableConsole) return readEnvelope(body, request)

  const misfits: Misfit[] = []
  const envelope = readEnvelope(body, request, misfits)
  if (!envelope) misfits.push({place: 'the body', came: 'no JSON record', isNeeded: false})
  // A refusal owes no data.
  if (!envelope || envelope.status || envelope.isUncertain) tellMisfits(request.path, misfits)
  return envelope
}

/** A body that is no record (half a JSON text, a proxy's error page) is no answer. */
function readEnvelope(
  body: unknown,
  {expects}: Expectations,
  misfits?: Misfit[],
): ApiResponse | undefined {
  if (!isRecord(body)) return undefined

  const {status, message} = body
  const data = expects
    ? readPart(expects, body.data, 'data', isNothing(body.data) ? undefined : misfits)
    : body.data
  const hasVerdict = ['boolean', 'number', 'string'].includes(typeof status)
  const isAgreed = hasVerdict ? isYes(status as SentFlag) : hasCome(data)
  return {
    ...body,
    status: isAgreed,
    message: typeof message === 'string' ? message : undefined,
    data,
    ...(!hasVerdict && !isAgreed && {isUncertain: true}),
  }
}

/** The server leaves `status` out of some answers, and then what it sends is the yes. */
const hasCome = (data: unknown) => data !== undefined && data !== null && data !== ''

/** Never a yes, whatever the body says. */
export function readErrorEnvelope(reply: HttpReply, expectations: Expectations) {
  const envelope = readEnvelope(reply.data, expectations)
  return envelope && {...envelope, ...failureOf(reply)}
}

export const failureOf = (reply: HttpReply | undefined): ApiResponse => ({
  status: false,
  errorStatus: reply?.status ?? 0,
  isUncertain: !reply || !isRefusal(reply),
})

/** From 501 on it is a gateway that speaks, and it can't know what the server behind it did. */
function isRefusal({status, data}: HttpReply) {
  if (status === 500) return isRecord(data) && data.status === false
  return status >= 400 && status < 500 && status !== 408
}
