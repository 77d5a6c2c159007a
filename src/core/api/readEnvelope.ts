import {isRecord} from '@/platform/common/json'

import {enableConsole} from '../environment'
import type {ApiResponse} from './envelope'
import type {HttpReply} from './http'
import {isNothing, readPart, tellMisfits, type Misfit} from './misfits'
import {isYes, type SentFlag, type Shape} from './shape'

export type Expectations = {
  path: string
  /**
   * The shape of `data`. Data of another shape is left out. Without `expects`, `data` stays as the
   * server sent it.
   */
  expects?: Shape<unknown>
  /**
   * For a request whose success always brings rows: an empty list with a message counts as a
   * refusal.
   */
  refusesByEmptyList?: boolean
}

export function readSuccessEnvelope(body: unknown, request: Expectations) {
  if (!enableConsole) return readEnvelope(body, request)

  const misfits: Misfit[] = []
  const envelope = readEnvelope(body, request, misfits)
  if (!envelope) misfits.push({place: 'the body', came: 'no JSON record', isNeeded: false})
  // A refusal needs no `data`, so it doesn't matter whether its `data` fits the shape.
  if (!envelope || envelope.status || envelope.isUncertain) tellMisfits(request.path, misfits)
  return envelope
}

/** Undefined when the body is not a JSON object, such as a gateway's error page. */
function readEnvelope(
  body: unknown,
  {expects, refusesByEmptyList}: Expectations,
  misfits?: Misfit[],
): ApiResponse | undefined {
  if (!isRecord(body)) return undefined

  const {status, message} = body
  const data = expects
    ? readPart(expects, body.data, 'data', isNothing(body.data) ? undefined : misfits)
    : body.data
  const hasVerdict = isFlag(status)
  const isAgreed = hasVerdict ? isYes(status) : hasCome(data)
  const lacksRows = isAgreed && refusesByEmptyList && isEmptyList(body.data)
  const reason = lacksRows && isReason(message) ? message : undefined
  // A message such as "we are processing your top-up" (`MAY_BE_DONE`) is no refusal: the money may
  // have been taken.
  const isRefused = reason !== undefined && !MAY_BE_DONE.test(reason)
  return {
    ...body,
    status: isAgreed && !isRefused,
    message: typeof message === 'string' ? message : undefined,
    reason,
    data,
    ...(!hasVerdict && !isAgreed && {isUncertain: true}),
  }
}

const isFlag = (status: unknown): status is SentFlag =>
  ['boolean', 'number', 'string'].includes(typeof status)

/** Whether the server itself has refused the request. An error from a gateway has no `status`. */
const saysNo = (body: unknown): body is Record<string, unknown> =>
  isRecord(body) && isFlag(body.status) && !isYes(body.status)

/**
 * Reads the server's own 404, which means "nothing there". Undefined if the 404 comes from a
 * gateway.
 */
export function readNothingThere(body: unknown) {
  if (saysNo(body)) return {...body, data: []}
  const hasNoStatus = isRecord(body) && body.status === undefined
  return hasNoStatus && isEmptyList(body.data) ? {...body, status: false} : undefined
}

/** Needs the list as the server sent it, since reading it leaves out unreadable rows. */
const isEmptyList = (sent: unknown) => Array.isArray(sent) && sent.length === 0

/**
 * Messages of a request that may have worked: "Top up kamu sedang kami proses" ("we are processing
 * your top-up").
 */
const MAY_BE_DONE =
  /(?<!(tidak|belum|gagal) (dapat |bisa )?)\b(berhasil|sukses|success|completed|(di|dalam |kami )proses|(di)?terima|dibuat|dibayar|paid|menunggu|(selesai|lunas|ok)\b)/i

/** Messages that only report a success, such as "Berhasil" ("succeeded"). */
const REPORTS_SUCCESS =
  /^((?!tidak|belum|gagal)\S+ ){0,3}(berhasil|sukses|success(fully)?|completed|ok)\b/i
const isReason = (message: unknown): message is string =>
  typeof message === 'string' && message !== '' && !REPORTS_SUCCESS.test(message)

/**
 * The server leaves `status` out of some answers. Such an answer counts as a success if it has any
 * data.
 */
const hasCome = (data: unknown) => data !== undefined && data !== null && data !== ''

/** Reads the body of an HTTP error. The `status` is always false, whatever the body says. */
export function readErrorEnvelope(reply: HttpReply, expectations: Expectations) {
  // `refusesByEmptyList` is for successful replies. After an HTTP error, `failureOf` decides
  // whether the server has refused.
  const envelope = readEnvelope(reply.data, {...expectations, refusesByEmptyList: false})
  return envelope && {...envelope, ...failureOf(reply)}
}

export const failureOf = (reply: HttpReply | undefined): ApiResponse => ({
  status: false,
  errorStatus: reply?.status ?? 0,
  isUncertain: !reply || !isRefusal(reply),
})

/** Whether the server has certainly refused. */
function isRefusal({status, data}: HttpReply) {
  if (status === 500) return saysNo(data)
  // From 501 on, a gateway answers, which can't know what the server has done.
  return status >= 400 && status < 500 && status !== 408
}
