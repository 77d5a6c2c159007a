/*
 * Tries the version label with a mocked updater that gives a description, null or a rejection; the
 * last two fall back to the mocked device's version.
 */
import {appUpdates} from '@/platform/appUpdates/appUpdates'

import {getAppVersionLabel} from './getAppVersionLabel'

jest.mock('@/platform/appUpdates/appUpdates', () => ({
  appUpdates: {getRunningDescription: jest.fn()},
}))
jest.mock('@/platform/device/device', () => ({device: {appVersion: '1.0.0'}}))

test.each([
  ['runs an update', 'v1.0.4', async () => 'V1.0.4'],
  ['runs no update', 'v1.0.0', async () => null],
  ['fails', 'v1.0.0', () => Promise.reject(new Error('down'))],
])('when the updater %s, the label is %p', async (_, label, describeUpdate) => {
  // The rows share one mock, so each sets its own behaviour before asking for the label.
  jest.mocked(appUpdates.getRunningDescription).mockImplementation(describeUpdate)

  expect(await getAppVersionLabel()).toBe(label)
})
