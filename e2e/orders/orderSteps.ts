import type {AppDriver} from '../support/AppDriver.ts'

/** Starts on the page of an order that was sent. */
export async function confirmAndReview(app: AppDriver, review: string) {
  await app.press('Terima pesanan')
  await app.sees('Informasi')
  await app.press('Terima pesanan')
  await app.press('Review')
  await app.fill('Masukkan review', review)
  await app.press('Kirim')
  await app.press('Klaim')
}
