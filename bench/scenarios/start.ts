/*
 * Measures a start up to the first price on the screen, with the same probe for the floor app and
 * the app. The app starts with a signed-in buyer, the floor without an account.
 */
import {defineScenario} from '../frame/scenario.ts'
import {ANY_TEXT} from '../probes/firstPaint.ts'
import {measureStart} from '../probes/firstPicture.ts'

/**
 * The digit is required: "Rp 5" and "Rp5" count as goods, a bare "Rp" does not.
 */
const A_PRICE = {selector: ANY_TEXT, pattern: /^Rp\s?\d/}

export const start = defineScenario({
  title: 'Start as a member',
  figures: {
    timeMs: {label: 'time to the first goods', unit: 'ms', aim: 'ratio at most 1.4'},
    scriptKb: {label: 'JavaScript loaded before them', unit: 'kB', aim: 'ratio at most 1.6'},
    processorMs: {label: 'processor time until settled', unit: 'ms', aim: 'ratio at most 1.5'},
    elements: {label: 'elements once settled', unit: ''},
    againMs: {label: 'second start, 150 ms network', unit: 'ms', aim: 'ratio at most 1.3'},
    heapMb: {label: 'heap', unit: 'MB'},
  },
  floor: visit => measureStart(visit, {}, A_PRICE),
  app: visit => measureStart(visit, {as: 'buyer'}, A_PRICE),
})
