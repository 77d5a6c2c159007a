import {callService} from '../common/http/request'
import {createQueue} from '../common/queue'
import type {EventParams} from './contract'

const MAX_WAITING_EVENTS = 200

type Service = 'analytics' | 'attribution' | 'social' | 'marketing' | 'engagement' | 'crash'

// One at a time: events keep their order, and a slow service holds a single connection.
const inTurn = createQueue()
let waiting = 0

/** Hands an event over, as a vendor's kit would: at once, and lost if the service is down. */
export async function postEvent(service: Service, name: string, params: EventParams = {}) {
  if (waiting >= MAX_WAITING_EVENTS) return
  waiting += 1
  inTurn(() => callService('POST', '/events', {service, name, params}))
    .catch(() => {})
    .finally(() => (waiting -= 1))
}
