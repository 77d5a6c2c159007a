import {inspector} from '@/platform/inspector/inspector'

const misfits: string[] = []

/**
 * Returns what did not fit its shape in the server's answers since the last call. In these tests,
 * it is not printed to the console.
 */
export const takeMisfits = () => misfits.splice(0)

beforeEach(() => {
  takeMisfits()
  jest
    .spyOn(inspector, 'warnOnce')
    .mockImplementation((subject, faults) =>
      misfits.push(...faults.map(one => `${subject}: ${one}`)),
    )
})
