/*
 * Checks that a product left in the shared cell is attached only when its owner is the receiver of
 * the conversation being opened.
 */
import {renderHook} from '@testing-library/react-native'

import {writeCell} from '@/core/state/cells'

import {aProductDetailChat} from '../attachments'
import {useAttachments} from './useAttachments'

const texts = {product_name: '', product_photo: '', product_price_text: '', master_price_text: ''}

test.each([
  ["its own store's", '8', '1'],
  ["another store's", '9002', undefined],
])('a product that was left waiting, in %s conversation', async (_, receiverId, attachedId) => {
  // The owner is '8', so receiver '8' gets product '1' and receiver '9002' gets undefined.
  writeCell(aProductDetailChat, {...texts, id: '1', master_percentage: 0, ownerId: '8'})
  const {result} = await renderHook(() => useAttachments(receiverId))

  expect(result.current[0].product?.id).toBe(attachedId)
})
