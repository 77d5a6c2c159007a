import {crashReports} from '@/platform/crashReports/crashReports'

const crashes: string[] = []

/** Returns the errors that the app has reported since the last call. If a test leaves any, it fails. */
export const takeCrashes = () => crashes.splice(0)

beforeEach(() => {
  jest.spyOn(crashReports, 'recordError').mockImplementation(async (error, details) => {
    crashes.push(`${error.stack}\nin ${details.split('\n', 4).join('\n')}`)
  })
})

afterEach(() => expect(takeCrashes()).toEqual([]))
