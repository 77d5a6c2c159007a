export type HttpRequest = {
  method: 'GET' | 'POST'
  url: string
  headers: Record<string, string>
  body?: string | FormData
  timeoutMs: number
}

/** `data` is the body parsed as JSON, or its text if it is no JSON. */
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

/** Rejects with an `HttpFailure` unless a 2xx answer comes in time. */
export function exchangeHttp(request: HttpRequest) {
  const {method, url, headers, body, timeoutMs} = request

  return new Promise<HttpReply>((resolve, reject) => {
    // Not `fetch`: on a phone, only `XMLHttpRequest` uploads a file straight from its `uri`.
    const xhr = new XMLHttpRequest()
    xhr.open(method, url)
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value)

    // This time limit begins only when the request is sent. On Android, a request first waits while
    // five others run.
    xhr.timeout = timeoutMs
    // This second limit begins at once. It can't replace the first: on a phone, timers stop while
    // the app is in the background.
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
    // Some servers begin with a byte order mark, which `JSON.parse` doesn't accept.
    return JSON.parse(text.replace(/^\uFEFF/, ''))
  } catch {
    return text
  }
}
