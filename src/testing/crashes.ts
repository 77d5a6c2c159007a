import {crashReports} from '@/platform/crashReports/crashReports'

const crashes: string[] = []

/** What the error boundaries have caught since the last call. What nobody takes fails the test. */
export const takeCrashes = () => crashes.splice(0)

beforeEach(() => {
  jest.spyOn(crashReports, 'recordError').mockImplementation(async (error, details) => {
    crashes.push(`${error.stack}\nin ${details.split('\n', 4).join('\n')}`)
  })
})

afterEach(() => expect(takeCrashes()).toEqual([]))
