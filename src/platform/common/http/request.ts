import {settings} from '../../settings'

const TIME_LIMIT_MS = 8_000

type Options = RequestInit & {timeLimitMs?: number}

/** Fetches an address and reads the whole answer within a time limit. */
export async function request(url: string, {timeLimitMs = TIME_LIMIT_MS, ...init}: Options = {}) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeLimitMs)
  try {
    const response = await fetch(url, {...init, signal: controller.signal})
    return {
      ok: response.ok,
      status: response.status,
      url: response.url,
      text: await response.text(),
    }
  } finally {
    clearTimeout(timer)
  }
}

export const serviceUrl = (path: string) => settings.servicesHost + path

export class ServiceError extends Error {
  readonly status: number

  constructor(status: number) {
    super(`The service answered ${status}`)
    this.status = status
  }
}

/**
 * Calls the server that replaces Firebase and similar services. Rejects unless a 2xx answer comes
 * in time.
 */
export async function callService(method: 'GET' | 'POST' | 'PATCH', path: string, body?: object) {
  const answer = await request(serviceUrl(path), {
    method,
    ...(body && {headers: {'Content-Type': 'application/json'}, body: JSON.stringify(body)}),
  })
  if (!answer.ok) throw new ServiceError(answer.status)
  return answer.text
}
