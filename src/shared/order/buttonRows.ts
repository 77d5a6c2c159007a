import type {ButtonPreset} from '@/ui/buttons/buttonPresets'

export type OrderFacts = {
  /** "1" waiting for payment, "2" processing, "3" sent, "4" done, "5" cancelled, "6" complained. */
  status: string
  isKilat?: boolean
  hasVoucher?: boolean
  isSeller?: boolean
}

export type ButtonLook = {preset: ButtonPreset; shows: 'label' | 'icon' | 'both'}

const GREEN = 'button40GreenPrimary'
const GREEN_BORDER = 'button40GreenBorderPrimay'
const GREY_BORDER = 'button40darkGreyBorder'
const RED_BORDER = 'button40RedBorder'

const label = (preset: ButtonPreset): ButtonLook => ({preset, shows: 'label'})
const icon = (preset: ButtonPreset): ButtonLook => ({preset, shows: 'icon'})
const both = (preset: ButtonPreset): ButtonLook => ({preset, shows: 'both'})

function single({status, hasVoucher, isSeller}: OrderFacts) {
  if (['4', '5', '6'].includes(status))
    return [[label(isSeller && hasVoucher ? GREY_BORDER : GREEN)]]
  return [[both(status === '3' && hasVoucher ? GREEN : GREY_BORDER)]]
}

function double({status, isKilat, hasVoucher, isSeller}: OrderFacts) {
  if (status === '4' && !isSeller && !hasVoucher) return [[label(GREEN)], [label(GREEN_BORDER)]]
  if (status === '2' || (isKilat && !hasVoucher)) return [[icon(RED_BORDER), both(GREY_BORDER)]]
  if (hasVoucher && (status === '3' || (status === '4' && isSeller))) {
    return [[icon(GREY_BORDER), label(GREY_BORDER)]]
  }
  return [[label(GREY_BORDER), label(GREEN)]]
}

function triple({status, hasVoucher, isSeller}: OrderFacts) {
  if (status === '4' && hasVoucher)
    return [[label(GREEN)], [label(GREY_BORDER), label(GREEN_BORDER)]]

  const last = status === '3' && hasVoucher && !isSeller ? GREY_BORDER : GREEN
  return [[icon(RED_BORDER), icon(GREY_BORDER), label(last)]]
}

const quad = (order: OrderFacts) =>
  order.status === '3' ? [...single(order), ...triple({...order, isSeller: false})] : []

/** How the buttons for an order's actions look, row by row. */
export const buttonRows = (actionCount: number, order: OrderFacts): ButtonLook[][] =>
  [single, double, triple, quad][actionCount - 1]?.(order) ?? []
