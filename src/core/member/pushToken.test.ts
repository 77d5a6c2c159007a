import {push} from '@/platform/push/push'

import {readCell, writeCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {runTask} from '../tasks/runTask'
import {aUserFcmToken} from './cells'
import {retrieveFcmToken} from './pushToken'

afterEach(() => jest.restoreAllMocks())

test.each([
  {held: 'held', stored: 'stored', isAllowed: true, found: 'held', asks: 0},
  {stored: 'stored', isAllowed: true, found: 'stored', asks: 0},
  {isAllowed: true, found: 'new', asks: 1},
  {isAllowed: false, asks: 1},
])('the push token: %j', async ({held, stored, isAllowed, found, asks}) => {
  const ask = jest.spyOn(push, 'requestPermission').mockResolvedValue(isAllowed)
  jest.spyOn(push, 'getToken').mockResolvedValue('new')
  if (held) writeCell(aUserFcmToken, held)
  if (stored) asyncStorage.set('FCM_TOKEN', stored)

  expect(await runTask(store => () => retrieveFcmToken(store))).toBe(found)

  expect(ask).toHaveBeenCalledTimes(asks)
  expect(readCell(aUserFcmToken)).toBe(found ?? null)
  expect(await asyncStorage.get('FCM_TOKEN')).toBe(stored ?? null)
})
