import {act, render, screen} from '@testing-library/react-native'

import {cloudDocuments} from '@/platform/cloudDocuments/cloudDocuments'

import {StoreAvatar} from './StoreAvatar'

test("the large form follows its owner's online status for as long as it is drawn", async () => {
  const unsubscribe = jest.fn()
  const subscribe = jest.spyOn(cloudDocuments, 'subscribe').mockReturnValue(unsubscribe)
  const tell = (fields: {online: boolean} | null) => act(() => subscribe.mock.lastCall?.[2](fields))

  await render(<StoreAvatar isReview={false} ownerCode="M1" />)
  expect(subscribe).toHaveBeenCalledWith('online-status', 'M1', expect.any(Function))
  expect(screen.getByLabelText('Offline')).toBeOnTheScreen()

  await tell({online: true})
  await tell(null)
  expect(screen.getByLabelText('Online')).toBeOnTheScreen()

  await screen.unmount()
  expect(unsubscribe).toHaveBeenCalled()
})
