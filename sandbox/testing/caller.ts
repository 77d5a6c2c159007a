/*
 * Sends requests straight to a sandbox's app and returns the decoded answer with its HTTP status.
 * The methods differ in how they encode the body, and all go through `call`, which adds the token.
 */
import type {Sandbox} from '../createSandbox.ts'

type Answer<Data> = {httpStatus: number; status: boolean; message: string; data: Data}

type Fields = Record<string, string>

function formOf(fields: Record<string, string | File>) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  return form
}

/** Calls a sandbox's API as the holder of a token, for the sandbox's own tests. */
export function callerOf(sandbox: Sandbox, token = '') {
  async function call<Data>(path: string, init: RequestInit = {}): Promise<Answer<Data>> {
    // The spread needs `init.headers` to be a plain object: the entries of a `Headers` instance
    // would be lost.
    const headers = {authorization: token, ...init.headers}
    const response = await sandbox.app.request(`/api${path}`, {...init, headers})
    // `Data` is the test's own claim about the answer and is not checked. A body that isn't JSON
    // makes the call fail.
    return {httpStatus: response.status, ...(await response.json())}
  }

  return {
    get: <Data = Record<string, unknown>>(path: string) => call<Data>(path),
    // Sets no content type, because the boundary between the parts is generated together with the
    // body.
    multipart: <Data = Fields>(path: string, fields: Record<string, string | File>) =>
      call<Data>(path, {method: 'POST', body: formOf(fields)}),
    /** JSON that is sent as plain text, as the checkouts take it. */
    text: <Data = Fields>(path: string, body: unknown) =>
      call<Data>(path, {
        method: 'POST',
        headers: {'content-type': 'text/plain'},
        body: JSON.stringify(body),
      }),
    urlEncoded: <Data = Fields>(path: string, fields: Fields) =>
      call<Data>(path, {
        method: 'POST',
        headers: {'content-type': 'application/x-www-form-urlencoded'},
        body: new URLSearchParams(fields).toString(),
      }),
  }
}
