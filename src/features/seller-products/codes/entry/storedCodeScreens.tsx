import {useEffect} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {openRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'

import {aVoucherPinVerification} from '../../state'
import {CodeConfirmation} from './CodeConfirmation'
import {CodeEntry} from './CodeEntry'
import {DoCreateVoucher, DoRemoveDuplicateVoucher} from './voucherInputState'

// New codes for a stored variation: the server checks them, and the server keeps them.

const PLACEHOLDER =
  'Penulisan lebih dari 1 kode voucher dipisahkan menggunakan ‘Enter’. Contoh jika memasukkan 4 kode voucher: kode1 kode2'

export function CreateVoucher(props: ScreenProps<'CreateVoucher'>) {
  const {variationId} = props.route.params
  const check = DoRemoveDuplicateVoucher()
  useCodeListWithoutPin(props)

  return (
    <CodeEntry
      placeholder={PLACEHOLDER}
      isChecking={check.loading}
      onCheck={typed => {
        void check.execute(variationId, typed)
        openRoute('AfterInputVoucher', {variationId})
      }}
    />
  )
}

export function AfterInputVoucher(props: ScreenProps<'AfterInputVoucher'>) {
  const {variationId} = props.route.params
  const storing = DoCreateVoucher()
  useCodeListWithoutPin(props)

  return (
    <CodeConfirmation
      isStoring={storing.loading}
      onEdit={() => openRoute('CreateVoucher', {variationId})}
      onStore={codes => void storing.execute(variationId, codes)}
    />
  )
}

/** A restart or a reload brings these screens back, but not the PIN. The code list asks for it. */
function useCodeListWithoutPin({
  navigation,
  route,
}: ScreenProps<'CreateVoucher'> | ScreenProps<'AfterInputVoucher'>) {
  const pin = useCellValue(aVoucherPinVerification)
  const isInFront = useIsOnScreen()
  const {variationId} = route.params

  useEffect(() => {
    if (isInFront && !pin) navigation.popTo('Voucher', {variationId})
  }, [isInFront, pin, navigation, variationId])
}
