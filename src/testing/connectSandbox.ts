import type {UploadFile} from '@/core/api/envelope'

import type {Sandbox} from '../../sandbox/createSandbox.ts'
import {isCut} from '../../sandbox/frame/faults.ts'
import {PhoneXMLHttpRequest} from './doubles/PhoneXMLHttpRequest'

/** Hands every request of the app to the sandbox, in this process. */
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

/** Like a phone's form, it takes a file by its address. The address stands in for the bytes. */
class PhoneFormData extends FormData {
  override append(name: string, value: unknown, fileName?: string) {
    if (isUploadFile(value))
      super.append(name, new Blob([value.uri], {type: value.type}), value.name)
    else if (value instanceof Blob) super.append(name, value, fileName)
    else super.append(name, String(value))
  }
}
