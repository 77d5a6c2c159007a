/** How a method gets its money: this decides what the app asks for and shows. */
export type MethodKind =
  | 'balance'
  | 'points'
  /**
   * The member approves the payment in the e-wallet while the app waits for the answer to its pay
   * request.
   */
  | 'approval'
  | 'airtime'
  | 'account'
  | 'qr'
  | 'link'

export type Method = {
  id: string
  code: string
  name: string
  kind: MethodKind
  categoryId: string
  fee: {flat: number} | {percent: number}
  /** The logo is drawn from these. */
  logo: {letters: string; color: string}
  isActive: boolean
}

export const METHOD_CATEGORIES = [
  {id: '1', name: 'Saldo Nuvexa'},
  {id: '2', name: 'E-Wallet'},
  {id: '3', name: 'Virtual Account'},
  {id: '4', name: 'Pulsa'},
  {id: '5', name: 'Paylater'},
  // This category has no methods, as can happen on the real server.
  {id: '6', name: 'Gerai Retail'},
]

type Row = [
  categoryId: string,
  code: string,
  name: string,
  kind: MethodKind,
  fee: Method['fee'],
  letters: string,
  color: string,
]

const ROWS: Row[] = [
  ['1', 'saldo', 'Do Zevi', 'balance', {flat: 0}, 'DZ', '#7750F7'],
  ['1', 'point', 'Di Vevir', 'points', {flat: 0}, 'DV', '#E89B0C'],
  ['2', 'ovo', 'OVO', 'approval', {percent: 1.5}, 'OVO', '#5B3A9E'],
  ['2', 'dompetku', 'Dompetku', 'link', {percent: 2}, 'Dk', '#1490E8'],
  ['2', 'qris', 'QRIS', 'qr', {percent: 0.7}, 'QR', '#26303F'],
  ['3', 'va_samudra', 'Bank Samudra', 'account', {flat: 2_500}, 'BS', '#0B5CAD'],
  ['3', 'va_cendana', 'Bank Cendana', 'account', {flat: 4_000}, 'BC', '#0E8A5F'],
  ['3', 'va_merapi', 'Bank Merapi', 'account', {flat: 3_000}, 'BM', '#C2412D'],
  ['4', 'airtime', 'Pulsa Seluler', 'airtime', {percent: 10}, 'Rp', '#DB2F4B'],
  ['5', 'bayarnanti', 'BayarNanti', 'link', {percent: 2.5}, 'BN', '#F06A1D'],
]

const OUT_OF_SERVICE = 'va_merapi'

export const METHODS: Method[] = ROWS.map(
  ([categoryId, code, name, kind, fee, letters, color], index) => ({
    id: String(1 + index),
    code,
    name,
    kind,
    categoryId,
    fee,
    logo: {letters, color},
    isActive: code !== OUT_OF_SERVICE,
  }),
)

export function methodNamed(name: string) {
  const method = METHODS.find(each => each.name === name)
  if (!method) throw new Error(`There is no payment method named "${name}"`)
  return method
}

export const FIRST_METHOD = methodNamed('Do Zevi')

export const needsPin = ({kind}: Method) => kind === 'balance' || kind === 'points'
export const needsPhone = ({kind}: Method) => kind === 'approval' || kind === 'airtime'

const AIRTIME_STEP = 5_000

/**
 * The fee that a method adds to an amount. Phone credit is only taken in steps of `AIRTIME_STEP`,
 * and the member gets the excess back as points.
 */
export function chargesOf({fee, kind}: Method, amount: number) {
  const plainFee = 'flat' in fee ? fee.flat : Math.ceil((amount * fee.percent) / 100)
  const toNextStep = (AIRTIME_STEP - ((amount + plainFee) % AIRTIME_STEP)) % AIRTIME_STEP
  const cashback = kind === 'airtime' ? toNextStep : 0
  return {adminFee: plainFee + cashback, cashback}
}
