/*
 * Fills in the top-up form: the amount first, then the method from its list.
 */
import type {AppDriver} from '../support/AppDriver.ts'

export const AMOUNT = 'Masukkan nominal top up'

export async function fillInTopUp(app: AppDriver, amount: string, method: string) {
  await app.fill(AMOUNT, amount)
  await app.press('Pilih Metode Pembayaran')
  await app.press(method)
}
