/*
 * Follows unread marks in the inbox from the list into a chat or an event and back. A chat loses
 * its count once it has been opened and answered, while an event keeps its dot until its
 * "Kunjungi" has been pressed.
 */
import {expect, test} from '../support/test.ts'

test('the buyer finds an unread message in the inbox and reads it', async ({app, sandbox}) => {
  // A locator is looked up anew at each use, so this one still fits after leaving the list and
  // returning.
  const row = app.testId('inboxRowTI').filter({hasText: 'Sari Game Store'})
  await app.open({as: 'buyer'})
  await app.openTab('Chat')
  await app.sees('Event', 'Toko Saya')
  await app.press('Saya')
  await app.sees('Komplain', 'Pesan Toko')
  await expect(row.getByTestId('countBadgeTI')).toHaveText('2')
  expect(sandbox.requestsTo('/marketplace/chat/listmobile')[0]?.query).toEqual({
    page: '1',
    limit: '15',
    type: 'member',
    chat_type: 'chat',
  })

  await app.tap(row)
  expect((await app.sent('/marketplace/chat/read')).body).toMatchObject({type: 'member'})
  await app.sees('Bisa kak, tulis saja kedua ID di catatan.')
  await app.press('Siap kak.')
  await app.press('Kirim')
  await app.sent('/marketplace/chat/add')

  await app.press('Kembali')
  await expect(row).toContainText('Siap kak.')
  await expect(row.getByTestId('countBadgeTI')).toHaveCount(0)
})

test('an event that was opened keeps its dot until it is visited', async ({app}) => {
  const row = app.testId('inboxRowTI').filter({hasText: 'Pesta Berlian Mobara'})
  await app.open({as: 'buyer'})
  await app.openTab('Chat')

  await app.tap(row)
  // Opening already reports the event as read, yet the dot has to stay.
  expect((await app.sent('/marketplace/chat/read')).body).toEqual({id: '971', type: 'event'})
  await app.press('Kembali')
  await expect(row.getByTestId('unreadDotTI')).toHaveCount(1)

  await app.tap(row)
  await app.press('Kunjungi')
  await expect(app.page).toHaveURL(/screen=BrandDetail/)
  await app.page.goBack()
  await app.sees('Kunjungi')
  await app.press('Kembali')
  // The row must be back first, because an absent list would also have no dot.
  await expect(row).toBeVisible()
  await expect(row.getByTestId('unreadDotTI')).toHaveCount(0)
})
