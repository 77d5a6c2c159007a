import {createSandbox} from '../../../sandbox/createSandbox'
import {phone} from './phone'

/** Resets the phone, and lets a new sandbox answer for the outside services. */
export function connectServices() {
  const sandbox = createSandbox()
  phone.reset()
  phone.fetch = sandbox.app.request
  return sandbox
}
