import {cycle} from '../../catalogue/random.ts'
import {goods} from './goods.ts'
import {byOwner, DAY, HOUR, plan, USUAL_METHODS, type Plan} from './plans.ts'

const COUNT = 30
const QUANTITIES = [1, 2, 1, 1, 3]

/**
 * What other members bought from the demo seller in the last four months, for her statistics. Her
 * store has grown, so the sales come ever closer together, up to yesterday. A few were cancelled.
 */
export const PAST_SALES: Plan[] = Array.from({length: COUNT}, (_, index) => {
  const later = COUNT - 1 - index
  const age = DAY + Math.round((later + later ** 2 / 9) * 23 * HOUR) + 17 * index
  const fate = index % 12 === 9 ? 'cancelled' : 'done'
  return byOwner(
    7 + (index % 5),
    plan(`INV${1050 + index}`, age, cycle(USUAL_METHODS, index), [
      goods.ofDemoStore(index),
      fate,
      cycle(QUANTITIES, index),
    ]),
  )
})
