import {apiClient} from '@/core/api/clients'
import {STORE_REKENING} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, record, text, type Shaped} from '@/core/api/shape'

const payoutShape = record(each(text, 'rekening_bank', 'rekening_number', 'rekening_nama'))

/**
 * The bank account that receives the store's balance. After the registration, only the app's
 * support can change it.
 */
export type PayoutAccount = Shaped<typeof payoutShape>

const getRekening = () => send(apiClient, {path: STORE_REKENING, expects: payoutShape})

export const fetchRekening = () => ({key: ['rekening'] as const, fetch: getRekening})
