/*
 * Shows a brand's web pages inside the app and keeps track of the address they are at. Load
 * requests that the app does not take over, address changes and posted messages all end in
 * `follow`, which notes whether the member is in the checkout. `goBack` reads that note to choose
 * between a step back within the page and closing it. Closing means resetting the chosen brand
 * cell; no navigation call is made for it here.
 */
import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'

import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {aDashboardData, aProfileData, sToken} from '@/core/member/cells'
import {dashboardTask} from '@/core/member/tasks'
import {aQuellipBrand, type QuellipBrand} from '@/core/navigation/bannerTarget'
import {openRoute} from '@/core/navigation/openRoute'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {takeBackKey} from '@/core/navigation/takeBackKey'
import {openHistory} from '@/features/orders/history/transactionListState'
import {BackKeyBar} from '@/ui/web/BackKeyBar'
import type {WebPageHandle} from '@/ui/web/contract'
import {FIT_TO_SCREEN, REPORT_ADDRESS} from '@/ui/web/scripts'
import {WebPage} from '@/ui/web/WebPage'

import {aScrollToTopHome} from '../../state/home'
import {
  brandPageAddress,
  isCheckoutAddress,
  WEB_MARKETPLACE,
  WEB_PAYMENT_SUCCESS,
  WEB_TRANSACTIONS,
} from '../addresses'

/** The web pages on which a member buys a brand's goods. */
export function QuellipWebView({brand}: {brand: QuellipBrand}) {
  const token = useCellValue(sToken)
  const email = useCellValue(aProfileData)?.member_email
  // Computed once: a profile that loads late must not reload the page during a payment.
  const [address] = useState(brandPageAddress(brand, {token, email}))
  const page = useRef<WebPageHandle>(null)
  // Kept in a ref because nothing drawn depends on it, and `goBack` needs the value at the moment
  // of the press.
  const isInCheckout = useRef(false)

  function follow(current: string) {
    isInCheckout.current = isCheckoutAddress(current)
  }

  // Returning false keeps the web view from loading the address. The handover is tried first, so
  // an address that the app takes over leaves the checkout note untouched.
  function mayLoad(next: string) {
    if (handOver(next)) return false
    follow(next)
    return true
  }

  // The posted text is the page's address and must equal the success address exactly. Nothing
  // filters repeats: two reports log two screen views.
  function receive(current: string) {
    follow(current)
    if (current === WEB_PAYMENT_SUCCESS) {
      void AnalyticsMonitoring.logEventScreen('QuellipPaymentConfirmation')
      // Loads the balance again, since the payment may have used it.
      if (readCell(aDashboardData)) void runTask(dashboardTask)
    }
  }

  // Outside the checkout `stepBack` is not even asked and the page closes. Inside it, the page
  // closes if there was no step to take. The result true marks the key as handled.
  function goBack() {
    const steppedBack = isInCheckout.current && page.current?.stepBack()
    if (!steppedBack) close()
    return true
  }

  const isFocused = useIsFocused()
  // The effect event calls the `goBack` of the latest render, so the effect depends on focus
  // alone.
  const onBackKey = useEffectEvent(goBack)
  // The cleanup gives the back key up when another screen covers this one, and regained focus
  // takes it again.
  useEffect(() => (isFocused ? takeBackKey(() => onBackKey()) : undefined), [isFocused])

  return (
    <>
      <BackKeyBar onPress={goBack} />
      <WebPage
        ref={page}
        title="Quellip"
        address={address}
        script={FIT_TO_SCREEN + REPORT_ADDRESS}
        onLoadRequest={mayLoad}
        onAddressChange={follow}
        onMessage={receive}
      />
    </>
  )
}

const close = () => resetCell(aQuellipBrand)

/** If the app has its own screen for this web page, opens that screen and returns true. */
function handOver(address: string) {
  // The addresses are compared whole, so a longer path below one of them loads as a normal page.
  // The brand is cleared before the app moves on, because a brand still chosen would make a
  // focused brand list open the checkout again.
  if (address === WEB_MARKETPLACE) {
    close()
    writeCell(aScrollToTopHome, true)
    openRoute('MarketplaceStack')
    return true
  }
  if (address === WEB_TRANSACTIONS) {
    close()
    openHistory()
    return true
  }
  return false
}
