import {useEffect} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {openRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {writeCell} from '@/core/state/cells'
import {useCell, useCellValue} from '@/core/state/useCell'

import {aVoucherPinVerification} from '../../state'
import {CodeConfirmation} from './CodeConfirmation'
import {CodeEntry} from './CodeEntry'
import {
  aCodeCheck,
  afUnstoredCodes,
  DoCreateVoucher,
  DoRemoveDuplicateVoucher,
} from './voucherInputState'

// Screens for adding voucher codes to a variation that the server already has.

const PLACEHOLDER =
  'Penulisan lebih dari 1 kode voucher dipisahkan menggunakan ‘Enter’. Contoh jika memasukkan 4 kode voucher: kode1 kode2'

export function CreateVoucher(props: ScreenProps<'CreateVoucher'>) {
  const {variationId} = props.route.params
  const check = DoRemoveDuplicateVoucher()
  const storing = DoCreateVoucher(variationId)
  const [unstored, setUnstored] = useCell(afUnstoredCodes(variationId))
  useReturnToCodeList(props)
  // `createVoucherTask` may still be saving these codes. It closes this screen afterwards only if
  // `aCodeCheck` holds this same array.
  useMountEffect(() => writeCell(aCodeCheck, {codes: unstored, warning: ''}))

  return (
    <CodeEntry
      placeholder={PLACEHOLDER}
      codes={unstored}
      isChecking={check.loading}
      isStoring={storing.loading}
      onChange={text => setUnstored(kept => (kept.length > 0 && text ? text.split('\n') : []))}
      onCheck={typed => {
        void check.execute(variationId, typed)
        openRoute('AfterInputVoucher', {variationId})
      }}
    />
  )
}

export function AfterInputVoucher(props: ScreenProps<'AfterInputVoucher'>) {
  const {variationId} = props.route.params
  const storing = DoCreateVoucher(variationId)
  useReturnToCodeList(props)

  return (
    <CodeConfirmation
      isStoring={storing.loading}
      onEdit={() => openRoute('CreateVoucher', {variationId})}
      onStore={codes => void storing.execute(variationId, codes, props.navigation.isFocused)}
    />
  )
}

/**
 * Returns to the list of codes when the new ones are saved, or when the PIN is missing: the list
 * asks for it.
 */
function useReturnToCodeList({
  navigation,
  route,
}: ScreenProps<'CreateVoucher'> | ScreenProps<'AfterInputVoucher'>) {
  const pin = useCellValue(aVoucherPinVerification)
  const {isStored} = useCellValue(aCodeCheck)
  const isInFront = useIsOnScreen()
  const {variationId} = route.params

  useEffect(() => {
    if (isInFront && (!pin || isStored)) navigation.popTo('Voucher', {variationId})
  }, [isInFront, pin, isStored, navigation, variationId])
}
