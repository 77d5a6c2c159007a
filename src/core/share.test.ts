/*
 * Checks that a link goes either to the share sheet or to the clipboard.
 */
import {Share} from 'react-native'

import {phone} from '@/testing/doubles/phone'

import {share} from './share'

const link = {title: 'Toko Budi', url: 'https://contoh.test/s/1'}

test('Android is handed the address as the message, which is all that it passes on', async () => {
  const sheet = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({action: 'sharedAction', activityType: undefined})
  await share(link)
  expect(sheet.mock.calls[0]?.[0]).toEqual({title: link.title, message: link.url})
  // The sheet opened, so `linkUnlessShared` leaves `copy` without a link.
  expect(phone.clipboard).not.toBe(link.url)
})

test('without a sheet the link is copied', async () => {
  // `shareSheet.open` has to turn this rejection into a falsy result, or the link would not be
  // copied.
  jest.spyOn(Share, 'share').mockRejectedValue(new Error('No activity'))
  await share(link)
  expect(phone.clipboard).toBe(link.url)
})
