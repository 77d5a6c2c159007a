import type {UploadFile} from '@/core/api/envelope'

import type {Sandbox} from '../../sandbox/createSandbox.ts'
import {isCut} from '../../sandbox/frame/faults.ts'
import {PhoneXMLHttpRequest} from './doubles/PhoneXMLHttpRequest'

/** Lets the sandbox answer every request of the app, within the process of the test. */
export function connectSandbox(sandbox: Sandbox) {
  globalThis.fetch = async (url, init) => {
    const response = await sandbox.app.request(String(url), init)
    if (isCut(response)) throw new TypeError('Network request failed')
    return response
  }
  globalThis.FormData = PhoneFormData
  Object.assign(globalThis, {XMLHttpRequest: PhoneXMLHttpRequest})
}

const isUploadFile = (value: unknown): value is UploadFile =>
  typeof value === 'object' && value !== null && 'uri' in value

/** As on a phone, a file is appended by its address. The address is sent as the file's content. */
class PhoneFormData extends FormData {
  override append(name: string, value: unknown, fileName?: string) {
    if (isUploadFile(value))
      super.append(name, new Blob([value.uri], {type: value.type}), value.name)
    else if (value instanceof Blob) super.append(name, value, fileName)
    else super.append(name, String(value))
  }
}
