export type HttpRequest = {
  method: 'GET' | 'POST'
  url: string
  headers: Record<string, string>
  body?: string | FormData
  timeoutMs: number
}

/** `data` is the body read as JSON, or its text when it is none. */
export type HttpReply = {status: number; data?: unknown}

/** Without `response`, no reply came: the connection failed or the time ran out. */
export class HttpFailure extends Error {
  readonly request: HttpRequest
  readonly response?: HttpReply

  constructor(message: string, request: HttpRequest, response?: HttpReply) {
    super(message)
    this.request = request
    this.response = response
  }
}

/**
 * One exchange, which fails unless it is answered 2xx in time. It is not `fetch`, since on a phone
 * only this older interface uploads a file straight from its address.
 */
export function exchangeHttp(request: HttpRequest) {
  const {method, url, headers, body, timeoutMs} = request

  return new Promise<HttpReply>((resolve, reject) => {
    const xhr = new XMLHttpRequest()
    xhr.open(method, url)
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value)

    // Android sends five requests at a time, and its own limit only counts from a request's turn.
    // Our timer counts from now, but rests while the app is in the background: it takes both.
    xhr.timeout = timeoutMs
    const timer = setTimeout(giveUp, timeoutMs)

    function fail(message: string, reply?: HttpReply) {
      clearTimeout(timer)
      reject(new HttpFailure(message, request, reply))
    }

    function giveUp() {
      fail(`timeout of ${timeoutMs}ms exceeded`)
      xhr.abort()
    }

    xhr.onload = () => {
      clearTimeout(timer)
      const reply = {status: xhr.status, data: parseBody(xhr.responseText)}
      if (reply.status >= 200 && reply.status < 300) resolve(reply)
      else fail(`Request failed with status code ${reply.status}`, reply)
    }
    xhr.onerror = xhr.onabort = () => fail('Network Error')
    xhr.ontimeout = giveUp
    xhr.send(body ?? null)
  })
}

function parseBody(text: string): unknown {
  try {
    // A byte order mark is no JSON, and some servers put one first.
    return JSON.parse(text.replace(/^\uFEFF/, ''))
  } catch {
    return text
  }
}
