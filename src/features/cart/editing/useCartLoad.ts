import {useFocusEffect} from '@react-navigation/native'
import {useState} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReconnect} from '@/core/hooks/useOnReconnect'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {sIsMember} from '@/core/member/cells'
import {showSnackbar} from '@/core/snackbar'
import {derived, readCell, watchCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {endPromoInTurn} from '../promo/state'
import {aIsCartBeingPaid, aIsCartStale} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {receiveCart} from '../state/receiveCart'
import {cartWriter} from './cartWriter'
import {useCartCatchUp} from './useCartCatchUp'

/**
 * Loads the cart for a new visit or a refresh, which both start without a promo. To keep a valid
 * promo, use `rereadInTurn` instead.
 */
export async function loadCart(design: CartDesign) {
  writeCell(aIsCartStale, false)
  await cartWriter.flush()
  let isLoaded = false
  await cartWriter.inTurn(async turn => {
    const answer = await design.api.getCartlist()
    if (turn.isDropped()) return false
    isLoaded = receiveCart(turn.set, design, 'load', answer)
    void endPromoInTurn()
    return true
  })
  return isLoaded
}

/**
 * A reload needs a signed-in member. During a sign-in, `aIsCartStale` may become true before
 * `sIsMember` does.
 */
const sIsReloadDue = derived(get => get(sIsMember) && get(aIsCartStale))

const flushOnLeaving = () => () => void cartWriter.flush()

/**
 * Loads the cart when its screen opens, and sends the waiting changes when the member leaves the
 * screen.
 */
export function useCartLoad(design: CartDesign) {
  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>('loading')
  const [isRefreshing, setIsRefreshing] = useState(false)
  const isBeingPaid = useCellValue(aIsCartBeingPaid)

  const load = async () => setStatus((await loadCart(design)) ? 'ready' : 'failed')

  /** For "Coba Lagi", and for a pull to refresh, which keeps the cart on screen. */
  async function reload() {
    if (status !== 'ready') {
      setStatus('loading')
      return load()
    }
    setIsRefreshing(true)
    const isKnownToBeWrong = readCell(aIsCartStale)
    if (!(await loadCart(design))) {
      if (isKnownToBeWrong) setStatus('failed')
      else showSnackbar(GENERAL_FAILURE)
    }
    setIsRefreshing(false)
  }

  useMountEffect(() => void load())
  useFocusEffect(flushOnLeaving)
  // Only while the cart is in front: a reload ends the promo, which an open checkout may need.
  useFocusEffect(() => {
    function reloadIfStale() {
      if (readCell(sIsReloadDue)) void reload()
    }
    reloadIfStale()
    return watchCell(sIsReloadDue, reloadIfStale)
  })

  const retry = () => status === 'failed' && void reload()
  useOnReconnect(retry)
  // The load may have failed because the member had to sign in again first.
  useOnReturn(retry)
  useCartCatchUp(design)

  return {status: isBeingPaid ? 'loading' : status, isRefreshing, reload}
}
