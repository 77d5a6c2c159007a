import {createHash} from 'node:crypto'
import {demoAccounts, type DemoRole} from '../account/demoAccounts.ts'
import {balanceAccount, balanceOf} from '../balance/ledger.ts'
import {rowOf} from '../catalogue/model.ts'
import type {checkoutRecord} from '../cart/views.ts'
import {createSandbox} from '../createSandbox.ts'
import {PAYMENT_KEY} from '../payment/keys.ts'
import type {confirmationRecord} from '../payment/views.ts'
import {callerOf} from './caller.ts'

type PaymentList = ReturnType<typeof checkoutRecord>
type Confirmation = ReturnType<typeof confirmationRecord>
type Fields = Record<string, string>

/** Computed without the sandbox's own `digestOf`, so that the tests notice a fault in it. */
export const sha256 = (text: string) => createHash('sha256').update(text).digest('hex')

/** Buys from a sandbox with the requests that the app sends, for the sandbox's own tests. */
export function shopper(role: DemoRole = 'buyer', sandbox = createSandbox()) {
  const {id: memberId, token} = demoAccounts[role]
  const {state} = sandbox
  const api = callerOf(sandbox, token)

  const checkOut = () =>
    api.text<PaymentList>('/marketplace/cart/checkoutmobile', {
      data: state.cart.of(memberId).lines.map(({id, qty, isChecked, note}) => ({
        id: Number(id),
        qty,
        check: Number(isChecked),
        note,
      })),
    })

  /**
   * Prepares the pay request for the method `name` of a checkout's answer. For buy-now, pass the
   * subtotal as the `amount` to sign.
   */
  function payment(list: PaymentList, name: string, signed: {key?: string; amount?: number} = {}) {
    const methods = list.flatMap(category => category.payment_method_detail)
    const method = methods.find(each => each.payment_method_name === name)
    if (!method) throw new Error(`"${name}" is not on offer`)
    const {key = PAYMENT_KEY, amount = Number(methods[0]?.transaction_total)} = signed
    const id = method.payment_method_id
    const signature = sha256(`mobile-${key}-${id}-${method.transaction_code}-${amount}`)
    return {
      total: Number(method.transaction_total),
      send: (fields: Fields = {}) =>
        api.multipart<Confirmation[]>('/marketplace/payment/payprocessnew', {
          id,
          type: 'mobile',
          token: signature,
          ...fields,
        }),
    }
  }

  return {
    sandbox,
    state,
    api,
    checkOut,
    payment,
    payCart: async (name: string, fields?: Fields) =>
      payment((await checkOut()).data, name).send(fields),
    balance: () => balanceOf(state.ledger, balanceAccount(memberId)),
    product: ({id}: {id: string}) => rowOf(state.catalogue.products, id),
    /** Sends the form of one of the sandbox's pages. */
    submit: (address: string, fields: Fields) =>
      sandbox.app.request(address, {
        method: 'POST',
        headers: {'content-type': 'application/x-www-form-urlencoded'},
        body: new URLSearchParams(fields).toString(),
      }),
  }
}
