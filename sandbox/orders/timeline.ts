/*
 * Merges the histories of an order's items into one list of dated texts. The steps are sorted by
 * time, and then each one is compared with all others to find those that the items share.
 */
import {STATUS, type OrderItem, type Status} from './model.ts'

const EVENTS: Record<Status, string> = {
  [STATUS.waiting]: 'Pesanan Dibuat',
  [STATUS.processing]: 'Pembayaran Diterima',
  [STATUS.sent]: 'Pesanan Dikirim',
  [STATUS.done]: 'Pesanan Selesai',
  [STATUS.cancelled]: 'Pesanan Dibatalkan',
  [STATUS.complained]: 'Komplain Diajukan',
}

/**
 * What has happened to the items, oldest first. What happened to all of them at once is listed
 * once.
 */
export function timelineOf(items: OrderItem[]) {
  // Two steps of an item can have the same time, and then their place in its history decides.
  const steps = items
    .flatMap(({name, history}) => history.map((step, place) => ({...step, name, place})))
    .sort((one, other) => one.at.localeCompare(other.at) || one.place - other.place)

  return steps.flatMap(step => {
    const alike = steps.filter(({status, at}) => status === step.status && at === step.at)
    // Two items paid at the same moment give one line without a name. If one is sent alone, its
    // line names it. With a single item no step needs a name.
    const isOfAll = alike.length === items.length
    if (isOfAll && alike[0] !== step) return []
    return {
      description: isOfAll ? EVENTS[step.status] : `${EVENTS[step.status]}: ${step.name}`,
      date: step.at.slice(0, 10),
      time: step.at.slice(11, 16),
    }
  })
}
