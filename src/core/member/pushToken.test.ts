import {push} from '@/platform/push/push'

import {retrieveFcmToken} from './pushToken'

afterEach(() => jest.restoreAllMocks())

test.each([
  [true, 'new'],
  [false, undefined],
])('if the member allows notifications: %p, the push token is %p', async (isAllowed, found) => {
  jest.spyOn(push, 'requestPermission').mockResolvedValue(isAllowed)
  jest.spyOn(push, 'getToken').mockResolvedValue('new')
  expect(await retrieveFcmToken()).toBe(found)
})
