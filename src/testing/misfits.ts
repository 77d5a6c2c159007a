import {inspector} from '@/platform/inspector/inspector'

const misfits: string[] = []

/** What did not fit in the server's answers since the last call. It is kept out of the console. */
export const takeMisfits = () => misfits.splice(0)

beforeEach(() => {
  takeMisfits()
  jest
    .spyOn(inspector, 'warnOnce')
    .mockImplementation((subject, faults) =>
      misfits.push(...faults.map(one => `${subject}: ${one}`)),
    )
})
