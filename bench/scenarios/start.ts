import {defineScenario} from '../frame/scenario.ts'
import {measureStart} from '../probes/firstPicture.ts'

const A_PRICE = /Rp\s?\d/
const ANY_TEXT = /\S/

export const start = defineScenario({
  title: 'Start as a member',
  figures: {
    timeMs: {label: 'time to the first screen', unit: 'ms', aim: 'ratio at most 1'},
    scriptKb: {label: 'JavaScript loaded before it', unit: 'kB'},
    heapMb: {label: 'heap', unit: 'MB'},
  },
  floor: visit => measureStart(visit, {}, A_PRICE),
  app: visit => measureStart(visit, {as: 'buyer'}, ANY_TEXT),
})
