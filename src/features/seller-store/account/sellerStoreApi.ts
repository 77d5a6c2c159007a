import {apiClient} from '@/core/api/clients'
import {STORE_REKENING} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, record, text, type Shaped} from '@/core/api/shape'

const payoutShape = record(each(text, 'rekening_bank', 'rekening_number', 'rekening_nama'))

/** Where the store's balance is paid out. Registration records it, and only support changes it. */
export type PayoutAccount = Shaped<typeof payoutShape>

const getRekening = () => send(apiClient, {path: STORE_REKENING, expects: payoutShape})

export const fetchRekening = () => ({key: ['rekening'] as const, fetch: getRekening})
