type Listener = (() => void) | undefined

/** As much of the phone's XMLHttpRequest as the app uses, on top of the test's `fetch`. */
export class PhoneXMLHttpRequest {
  timeout = 0
  status = 0
  responseText = ''
  onload: Listener
  onerror: Listener
  ontimeout: Listener

  private method = ''
  private url = ''
  private headers: Record<string, string> = {}

  open(method: string, url: string) {
    Object.assign(this, {method, url})
  }

  setRequestHeader(name: string, value: string) {
    this.headers[name] = value
  }

  send(body: string | FormData | null) {
    // Only under fake timers: a real one would outlive the tests that leave a request waiting.
    const timer = 'clock' in setTimeout ? setTimeout(() => this.ontimeout?.(), this.timeout) : 0

    void fetch(this.url, {method: this.method, headers: this.headers, body})
      .then(async answer => {
        Object.assign(this, {status: answer.status, responseText: await answer.text()})
        this.onload?.()
      })
      .catch(() => this.onerror?.())
      .finally(() => clearTimeout(timer))
  }
}
