import {useState} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aDashboardData, aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {dashboardTask, heldOrLoaded} from '@/core/member/tasks'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {usePinActivation} from '@/shared/pin/usePinActivation'

import {balanceCovers, balanceKind, paymentKind, type PaymentKind} from '../rules'
import {BALANCE_TOO_LOW, PAYMENT_RUNNING} from '../texts'
import type {ChosenMethod} from '../types'
import {openWebCheckout, type HandOff} from '../webCheckout'
import type {Proof} from './paymentApi'
import {followPaymentKey} from './paymentKey'
import {DoPay, type Payable} from './payTask'

export type PaymentPlan = Payable & {
  method: ChosenMethod | null
  /** What Do Zevi or Di Vevir must cover. An open sheet closes when it changes. */
  amountDue: number
  /** Where "Konfirmasi Pembelian" is asked. */
  confirmation: 'none' | 'beforeBalanceCheck' | 'afterBalanceCheck'
  /** For a press while no method is chosen. */
  noMethodText: string
  /** With it the road needs no method, and ends on the web after the confirmation. */
  handOff?: HandOff
  /** The web is opening, and from now on the order may be paid for there. */
  onHandOff?: () => void
  /** What each method asks for, where that differs from a purchase. */
  kindOf?: (method: ChosenMethod) => PaymentKind
}

type Step = 'confirmation' | 'pin' | 'phone' | 'payLater'

export type PaymentRoad = ReturnType<typeof usePaymentRoad>

/** Leads from a press on "Bayar" (`start`) to the result. `<PaymentSteps>` draws its sheets. */
export function usePaymentRoad(plan: PaymentPlan) {
  const {method, handOff, kindOf = paymentKind} = plan
  const [opened, setOpened] = useState<{step: Step; amountDue: number}>()
  const [isAskingWallet, setAskingWallet] = useState(false)
  const payment = DoPay()

  const open = (step: Step) => setOpened({step, amountDue: plan.amountDue})
  const close = () => setOpened(undefined)
  const pinActivation = usePinActivation(() => open('pin'))
  // A sheet hides the total. One that has changed, as without its promo, must be seen before it is paid.
  // A total that is no number equals itself here, and can still be paid.
  if (opened && !Object.is(opened.amountDue, plan.amountDue)) setOpened(undefined)

  useMountEffect(() => {
    void runTask(dashboardTask)
    followPaymentKey()
    if (payment.loading) showSnackbar(PAYMENT_RUNNING)
  })

  async function passesBalanceCheck() {
    if (!method || !balanceKind(method)) return true

    setAskingWallet(true)
    const wallet = await heldOrLoaded(aDashboardData, dashboardTask)
    setAskingWallet(false)
    const isCovered = wallet !== null && balanceCovers(method, wallet, plan.amountDue)
    if (!isCovered) showSnackbar(wallet ? BALANCE_TOO_LOW : GENERAL_FAILURE)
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

  /** The purchase is confirmed: on to what the method asks for. */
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
        // The type check names this line when a new kind has no step yet.
        kind satisfies never
    }
  }

  function askForPin() {
    const profile = readCell(aProfileData)
    // A profile that has not loaded does not say that there is no PIN.
    if (profile && !hasPin(profile)) pinActivation.open()
    else open('pin')
  }

  /** The phone sheet stays for another try after a refusal only. */
  async function pay(proof: Proof = {}) {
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
    /** Also for another screen's payment, and from a success until this screen is gone. */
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
