import {callService} from '../common/http/request'
import {createQueue} from '../common/queue'
import type {EventParams} from './contract'

const MAX_WAITING_EVENTS = 200

type Service = 'analytics' | 'attribution' | 'social' | 'marketing' | 'engagement' | 'crash'

// Events are sent one at a time. So they keep their order, and a slow service occupies one
// connection only.
const inTurn = createQueue()
let waiting = 0

/** Puts an event into the queue and returns at once. If the service is down, the event is lost. */
export async function postEvent(service: Service, name: string, params: EventParams = {}) {
  if (waiting >= MAX_WAITING_EVENTS) return
  waiting += 1
  inTurn(() => callService('POST', '/events', {service, name, params}))
    .catch(() => {})
    .finally(() => (waiting -= 1))
}
