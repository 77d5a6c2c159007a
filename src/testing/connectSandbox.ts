import {AxiosError, type AxiosAdapter, type InternalAxiosRequestConfig} from 'axios'

import {apiClient, apiClientIntercepted} from '@/core/api/clients'
import type {UploadFile} from '@/core/api/envelope'

import type {Sandbox} from '../../sandbox/createSandbox.ts'
import {isCut} from '../../sandbox/frame/faults.ts'

/** Hands every request of the app to the sandbox, in this process. */
export function connectSandbox(sandbox: Sandbox) {
  globalThis.fetch = async (url, init) => {
    const response = await sandbox.app.request(String(url), init)
    if (isCut(response)) throw new TypeError('Network request failed')
    return response
  }
  globalThis.FormData = PhoneFormData
  apiClient.defaults.adapter = throughFetch
  apiClientIntercepted.defaults.adapter = throughFetch
}

const isUploadFile = (value: unknown): value is UploadFile =>
  typeof value === 'object' && value !== null && 'uri' in value

/** Like a phone's form, it takes a file by its address. The address stands in for the bytes. */
class PhoneFormData extends FormData {
  override append(name: string, value: unknown, fileName?: string) {
    if (isUploadFile(value))
      super.append(name, new Blob([value.uri], {type: value.type}), value.name)
    else if (value instanceof Blob) super.append(name, value, fileName)
    else super.append(name, String(value))
  }
}

/** Only under fake timers: a real one would outlive the tests that leave a request waiting. */
function withinTime(sent: Promise<Response>, config: InternalAxiosRequestConfig) {
  if (!('clock' in setTimeout)) return sent

  return new Promise<Response>((resolve, reject) => {
    const giveUp = () => reject(new AxiosError('timeout', AxiosError.ECONNABORTED, config))
    const timer = setTimeout(giveUp, config.timeout)
    void sent.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}

const throughFetch: AxiosAdapter = async config => {
  const headers = config.headers.concat()
  if (config.data instanceof FormData || config.data === undefined) headers.delete('Content-Type')

  const sent = fetch(apiClient.getUri(config), {
    method: config.method?.toUpperCase(),
    headers: headers.toJSON(true) as Record<string, string>,
    body: config.data,
  }).catch(() => {
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config)
  })
  const answer = await withinTime(sent, config)

  const {status, statusText} = answer
  const response = {status, statusText, data: await answer.text(), headers: {}, config}
  if (answer.ok) return response
  throw new AxiosError(`Request failed with status code ${status}`, '', config, null, response)
}
