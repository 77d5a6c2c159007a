import {createSandbox} from '../../../sandbox/createSandbox'
import {phone} from './phone'

/** A fresh phone whose outside services are played by a sandbox of its own. */
export function connectServices() {
  const sandbox = createSandbox()
  phone.reset()
  phone.fetch = sandbox.app.request
  return sandbox
}
