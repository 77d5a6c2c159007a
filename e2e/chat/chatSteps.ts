/*
 * Types a chat message into its field and sends it with Enter.
 */
import type {AppDriver} from '../support/AppDriver.ts'

export const FIELD = 'Tulis pesan...'

export async function write(app: AppDriver, text: string) {
  await app.fill(FIELD, text)
  await app.field(FIELD).press('Enter')
}
