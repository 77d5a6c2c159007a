import {useState} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aDashboardData, aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {dashboardTask} from '@/core/member/tasks'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {usePinActivation} from '@/shared/pin/usePinActivation'

import {balanceCovers, balanceKind, paymentKind, type PaymentKind} from '../rules'
import {BALANCE_TOO_LOW, PAYMENT_RUNNING} from '../texts'
import type {ChosenMethod} from '../types'
import {openWebCheckout, type HandOff} from '../webCheckout'
import type {PinOrPhone} from './paymentApi'
import {followPaymentKey} from './paymentKey'
import {DoPay, type Payable} from './payTask'

export type PaymentPlan = Payable & {
  method: ChosenMethod | null
  /**
   * The total that a chosen balance must cover. When it changes, an open payment sheet closes,
   * because the sheet hides the new total.
   */
  amountDue: number
  /** When the sheet "Konfirmasi Pembelian" appears. */
  confirmation: 'none' | 'beforeBalanceCheck' | 'afterBalanceCheck'
  /** Shown when the member presses "Bayar" before choosing a method. */
  noMethodText: string
  /**
   * If set, the member pays on the website: its checkout opens after the confirmation, and no
   * method is needed.
   */
  handOff?: HandOff
  /** Called when the web checkout opens. From then on, the order may be paid for there. */
  onHandOff?: () => void
  /**
   * What a method asks for, such as a PIN. Only for a checkout whose rules differ from
   * `paymentKind`, such as the top-up.
   */
  kindOf?: (method: ChosenMethod) => PaymentKind
}

type Step = 'confirmation' | 'pin' | 'phone' | 'payLater'

export type PaymentRoad = ReturnType<typeof usePaymentRoad>

/** Runs the steps of a payment, from the press on "Bayar" to the result. */
export function usePaymentRoad(plan: PaymentPlan) {
  const {method, handOff, kindOf = paymentKind} = plan
  const [opened, setOpened] = useState<{step: Step; amountDue: number}>()
  const [isAskingWallet, setAskingWallet] = useState(false)
  const payment = DoPay()

  const open = (step: Step) => setOpened({step, amountDue: plan.amountDue})
  const close = () => setOpened(undefined)
  const pinActivation = usePinActivation(() => open('pin'))
  // An open sheet hides the total, so a new total closes it. With `!==`, a total that is NaN would
  // always close it.
  if (opened && !Object.is(opened.amountDue, plan.amountDue)) setOpened(undefined)

  useMountEffect(() => {
    void runTask(dashboardTask)
    followPaymentKey()
    if (payment.loading) showSnackbar(PAYMENT_RUNNING)
  })

  async function passesBalanceCheck() {
    if (!method || !balanceKind(method)) return true
    const held = readCell(aDashboardData)
    if (held && balanceCovers(method, held, plan.amountDue)) return true

    // The member may have topped up since, for example with another device.
    setAskingWallet(true)
    await runTask(dashboardTask)
    setAskingWallet(false)
    const wallet = readCell(aDashboardData)
    // A failed request leaves the old record, which doesn't prove that the balance is too low.
    const hasFailed = wallet === null || wallet === held
    const isCovered = !hasFailed && balanceCovers(method, wallet, plan.amountDue)
    if (!isCovered) showSnackbar(hasFailed ? GENERAL_FAILURE : BALANCE_TOO_LOW)
    return isCovered
  }

  async function start() {
    if (payment.loading) return showSnackbar(PAYMENT_RUNNING)
    if (isAskingWallet) return
    if (!method && !handOff) return showSnackbar(plan.noMethodText)
    if (plan.confirmation === 'none') return proceed()
    if (plan.confirmation === 'beforeBalanceCheck' || (await passesBalanceCheck())) {
      open('confirmation')
    }
  }

  async function proceed() {
    close()
    if (payment.loading) return
    if (handOff) {
      plan.onHandOff?.()
      return void openWebCheckout(handOff, plan.failureText)
    }
    if (!method || !(await passesBalanceCheck())) return

    const kind = kindOf(method)
    switch (kind) {
      case 'direct':
        return pay()
      case 'phone':
      case 'payLater':
        return open(kind)
      case 'coins':
      case 'points':
        return askForPin()
      default:
        // The type check fails here when a new kind has no step yet.
        kind satisfies never
    }
  }

  function askForPin() {
    const profile = readCell(aProfileData)
    // Until the profile has loaded, the app assumes that the member has a PIN.
    if (profile && !hasPin(profile)) pinActivation.open()
    else open('pin')
  }

  async function pay(proof: PinOrPhone = {}) {
    // The sheet for the phone number stays open, so that the member can try again after a refusal.
    if (!proof.phone) close()
    const order: Payable = {
      ...plan,
      onUnknown(cells) {
        close()
        plan.onUnknown(cells)
      },
    }
    if (method && (await payment.execute(order, {...proof, method}))) close()
  }

  return {
    start: () => void start(),
    /**
     * Also true while another screen's payment runs, and after a success until this screen is gone.
     */
    isPaying: payment.loading || isAskingWallet,
    steps: {
      step: opened?.step,
      method,
      close,
      proceed: () => void proceed(),
      pay,
      pinActivation: pinActivation.sheet,
    },
  }
}
