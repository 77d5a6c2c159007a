import type {MiddlewareHandler} from 'hono'
import type {Env} from './area.ts'
import {isRecord} from './body.ts'
import {refusalBody} from './envelope.ts'
import {inFields} from './spoil.ts'

const WHOLE_NUMBER = /^(0|[1-9]\d{0,14})$/

function reword(value: unknown) {
  if (value === '') return null
  if (typeof value === 'boolean') return Number(value)
  return typeof value === 'string' && WHOLE_NUMBER.test(value) ? Number(value) : value
}

/**
 * Sends the API's answers in another form, as the real server may: numbers for texts and booleans,
 * null for "", a 404 for an empty list. The app must read both forms.
 */
export const answerInOtherWords: MiddlewareHandler<Env> = async (c, next) => {
  await next()
  const isJson = c.res.headers.get('content-type')?.includes('json')
  if (!isJson || !c.req.path.startsWith('/api/')) return

  const answer: unknown = await c.res.json()
  const hasNoRows = isRecord(answer) && Array.isArray(answer.data) && answer.data.length === 0
  const isNothingThere = c.req.method === 'GET' && hasNoRows
  const sent = isNothingThere ? refusalBody('Data tidak ditemukan') : answer
  c.res = new Response(JSON.stringify(inFields(sent, reword)), {
    status: isNothingThere ? 404 : c.res.status,
    headers: {'content-type': 'application/json'},
  })
}
