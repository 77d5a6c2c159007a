import {encodeFields, encodeSegment} from '@/core/api/requestParts'
import {CORE_WEB} from '@/core/environment'
import type {QuellipBrand} from '@/core/navigation/bannerTarget'

export const WEB_MARKETPLACE = `${CORE_WEB}/marketplace`
export const WEB_TRANSACTIONS = `${CORE_WEB}/profile/member/store/transaction`
export const WEB_PAYMENT_SUCCESS = `${CORE_WEB}/payment/quellip/payment-success`

export const isCheckoutAddress = (address: string) =>
  address.includes(`${CORE_WEB}/quellip/checkout`)

/** This URL holds the member's token, which signs them in. Give it to the web page only. */
export function brandPageAddress(brand: QuellipBrand, member: {token: string; email?: string}) {
  const path = [brand.brandSlug, brand.brandId].map(encodeSegment).join('/')
  return `${CORE_WEB}/quellip/${path}?${encodeFields({_token: member.token, email: member.email})}`
}
