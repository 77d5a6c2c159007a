/**
 * Lists where a balance can be paid out to, with the fee and logo of each destination.
 */
export type Bank = {id: string; name: string; fee: number; logo: {letters: string; color: string}}

/**
 * Add new rows at the end: ids are given by position from '1', and an id also names the logo's
 * path, so a row put in between would renumber those after it.
 */
const ROWS: [name: string, fee: number, letters: string, color: string][] = [
  ['Bank Samudra', 3_500, 'BS', '#0B5CAD'],
  ['Bank Cendana', 3_500, 'BC', '#0E8A5F'],
  ['Bank Merapi', 3_500, 'BM', '#C2412D'],
  ['Bank Rinjani Syariah', 5_000, 'RS', '#0F8B8D'],
  ['Bank Khatulistiwa', 5_000, 'BK', '#B7791F'],
  ['Bank Pembangunan Daerah Kepulauan Seribu Pulau', 5_000, 'BPD', '#4A5A8A'],
  ['Dompetku', 4_000, 'Dk', '#1490E8'],
  ['OVO', 4_000, 'OVO', '#5B3A9E'],
]

/** The banks and e-wallets to which a balance can be withdrawn. */
export const BANKS: Bank[] = ROWS.map(([name, fee, letters, color], index) => ({
  id: String(1 + index),
  name,
  fee,
  logo: {letters, color},
}))

export type BankAccount = {bankName: string; holder: string; number: string}

export const bankLogoPath = (bank: Bank) => `/uploads/banks/${bank.id}.svg`
