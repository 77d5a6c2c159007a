type Listener = (() => void) | undefined

/**
 * The part of Android's `XMLHttpRequest` that the app uses, on top of the test's `fetch`. It never
 * times out by itself. Neither does a phone's request while it waits for earlier ones.
 */
export class PhoneXMLHttpRequest {
  status = 0
  responseText = ''
  onload: Listener
  onerror: Listener
  onabort: Listener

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
    void fetch(this.url, {method: this.method, headers: this.headers, body})
      .then(async answer => {
        Object.assign(this, {status: answer.status, responseText: await answer.text()})
        this.onload?.()
      })
      .catch(() => this.onerror?.())
  }

  abort() {
    this.onload = this.onerror = undefined
    this.onabort?.()
  }
}
