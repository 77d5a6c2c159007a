import {useNavigation} from '@react-navigation/native'
import {useRef, useState} from 'react'

import {openRoute} from '@/core/navigation/openRoute'
import {useSwitch} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {
  completeTransaction,
  openWebCheckout,
  type PendingTransaction,
} from '@/shared/payment/webCheckout'

import {sHasCheckout} from './checkout/state'
import {resendNotes} from './editing/noteEdits'
import {checkoutCartAnalytics, requestCheckoutTask, type OnRefused} from './state/beginCheckout'
import {aCartLists, aSubTotal} from './state/cells'
import type {CartDesign} from './state/designs'
import {linesOf, tickedLines} from './state/rules'
import type {CartProductRecord} from './state/types'

/** The steps from "Beli" or "Bayar" in the cart to the checkout, in the app or on the web. */
export function useCartCheckout(design: CartDesign, onRefused?: OnRefused) {
  const navigation = useNavigation()
  const request = useExclusiveTask('cartCheckout', requestCheckoutTask)
  const paysOnWeb = useSwitch('WEB_PAYMENT')
  const [isConfirming, setIsConfirming] = useState(false)
  const transaction = useRef<PendingTransaction>({})
  const handedOverIds = useRef<string[]>([])

  async function begin() {
    resendNotes(design)
    const isQuoted = await request.execute(design, onRefused)
    // A member who has opened another screen meanwhile no longer expects the confirmation.
    if (!isQuoted || !navigation.isFocused()) return

    const stores = readCell(aCartLists)
    const isHandedOver = (line: CartProductRecord) => handedOverIds.current.includes(line.id)
    const hasWebTakenAll = handedOverIds.current.length > 0 && !linesOf(stores).some(isHandedOver)
    // A transaction that was paid on the web must not be used again.
    transaction.current = completeTransaction(hasWebTakenAll ? {} : transaction.current, stores)
    setIsConfirming(true)
  }

  const close = () => setIsConfirming(false)

  function confirm() {
    close()
    // The cart may have changed since the payment methods were loaded, for example by a new note.
    if (!readCell(sHasCheckout)) return void begin()

    if (paysOnWeb) {
      handedOverIds.current = tickedLines(readCell(aCartLists)).map(line => line.id)
      void openWebCheckout({
        kind: 'cart',
        transaction: transaction.current,
        amount: readCell(aSubTotal),
      })
    } else {
      checkoutCartAnalytics()
      openRoute('Checkout')
    }
  }

  return {begin, loading: request.loading, isConfirming, confirm, close}
}
