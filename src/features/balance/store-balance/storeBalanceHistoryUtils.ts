/*
 * Turns the description of a store balance movement into the title and sign shown for it, and its
 * creation time into readable text. Title and sign come from the same lookup, so they cannot
 * disagree.
 */
import {dateStringToDate, toDate} from '@/core/format/dates'

/**
 * The keys must be in lower case, because the lookup converts the description before searching.
 */
const KINDS = new Map([
  ['paid', {title: 'Penjualan Produk', isNegative: false}],
  ['refund', {title: 'Pengembalian Dana', isNegative: false}],
  ['store withdrawal', {title: 'Penarikan Saldo', isNegative: true}],
  ['withdraw', {title: 'Penarikan Saldo oleh Admin', isNegative: true}],
  ['topup', {title: 'Topup Saldo oleh Admin', isNegative: false}],
])
const OTHER_KIND = {title: 'Lainnya', isNegative: false}

/**
 * "Store Withdrawal" finds 'store withdrawal' and counts as negative; an unlisted kind becomes
 * 'Lainnya' and is not.
 */
const kindOf = (description: string) => KINDS.get(description.toLowerCase()) ?? OTHER_KIND

export const getTitleByDescription = (description: string) => kindOf(description).title
export const getIsNegativeByDescription = (description: string) => kindOf(description).isNegative

/** "05-03-2025 09:05:00" gives "5 Mar 2025 pukul 09:05". A text in any other form gives "". */
export const formatDate = (created: string) =>
  toDate(dateStringToDate(created), 'D MMM YYYY [pukul] HH:mm')
