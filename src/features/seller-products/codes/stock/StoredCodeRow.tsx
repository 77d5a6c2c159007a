/*
 * Derives a row's colour, icon and response to a press from the state of a stored code.
 */
import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

import {isWithdrawn, type SellerVoucherCode} from '../voucherCodeApi'
import {CodeLine} from './CodeLine'

/**
 * Compares with a string, so a numeric 0 would not count as settled.
 */
const isSettled = (code: SellerVoucherCode) => code.voucher_status_code === '0'

const WITHDRAWN = {labelType: 'fs16fw700BluePurple', icon: 'iconChat'} as const
const FOR_SALE = {labelType: 'fs16fw700Green', icon: 'iconDotsGrey'} as const

type Props = {code: SellerVoucherCode; onPress: (code: SellerVoucherCode) => void}

export function StoredCodeRow({code, onPress}: Props) {
  const line = {label: code.voucher_status_text, code: code.voucher_value}
  // Tested before `isWithdrawn`, so this state wins if both hold. The row has no press area and
  // therefore never opens a sheet.
  if (isSettled(code)) return <CodeLine {...line} labelType="fs16fw700Orange" />

  const {labelType, icon} = isWithdrawn(code) ? WITHDRAWN : FOR_SALE
  return (
    <PressArea onPress={() => onPress(code)}>
      <CodeLine {...line} labelType={labelType}>
        <Icon name={icon} size={spacings.space20} />
      </CodeLine>
    </PressArea>
  )
}
