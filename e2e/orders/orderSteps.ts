import type {AppDriver} from '../support/AppDriver.ts'

/** The page of an order that was sent must be open. */
export async function confirmAndReview(app: AppDriver, review: string) {
  await app.press('Terima pesanan')
  await app.sees('Informasi')
  await app.press('Terima pesanan')
  await app.press('Review')
  await app.fill('Masukkan review', review)
  await app.press('Kirim')
  await app.press('Klaim')
}
