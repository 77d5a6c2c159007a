/*
 * Shows the parts of an order's detail page in each status, with fixed sample data and pictures
 * from the sample products. The status list drives both the product rows and the history, turning
 * positions into status codes. Times are counted from the moment the component was first rendered,
 * so the countdowns run whenever the gallery is opened.
 */
import {useState} from 'react'

import {dateNow} from '@/core/format/dates'
import {showSnackbar} from '@/core/snackbar'
import {DetailTransactionButton} from '@/shared/order/DetailTransactionButton'
import {DetailTransactionLabel} from '@/shared/order/DetailTransactionLabel'
import {DetailTransactionNotes} from '@/shared/order/DetailTransactionNotes'
import {DetailTransactionOrderStatus} from '@/shared/order/DetailTransactionOrderStatus'
import {DetailTransactionProduct} from '@/shared/order/DetailTransactionProduct'
import {DetailTransactionSubTotal} from '@/shared/order/DetailTransactionSubTotal'
import {pictureOf} from '@/shared/product/productFacts'
import {CounterTimer} from '@/ui/countdown/CounterTimer'
import {images} from '@/ui/theme/images'

import {Specimen, Specimens} from '../Specimen'
import {useSampleProducts} from '../useSampleProducts'

/**
 * The order matters, because the position plus one becomes the code: 'Belum Dibayar' is '1' and
 * 'Dikomplain' is '6'. Inserting a status shifts the codes after it.
 */
const STATUSES = ['Belum Dibayar', 'Diproses', 'Dikirim', 'Selesai', 'Dibatalkan', 'Dikomplain']
const ORDER = {transactionID: 'NVX-250131-0042', productName: '120 Berlian + 12 Bonus'}
/**
 * The texts are written by hand and not calculated: 2 × 15.000 makes the 30.000 of the subtotal,
 * so change them together.
 */
const PRICES = {priceText: '15.000', qty: 2, subTotalText: 'Rp30.000'}
/**
 * The button samples take slices by position: `slice(1, 3)` gives 'Komplain' and 'Chat Penjual',
 * and `slice(0, 3)` leaves out 'Selesai'. Reordering the list changes those samples.
 */
const ACTIONS = [
  {label: 'Lihat Voucher', icon: images.iconVoucherChipsOn},
  {label: 'Komplain', icon: images.iconDangerTriangleWhite},
  {label: 'Chat Penjual', icon: images.iconChatWhite},
  {label: 'Selesai', icon: images.iconCheck},
].map(action => ({...action, onPress: () => showSnackbar(action.label)}))

export function Orders() {
  // `dateNow` is passed uncalled, so React runs it for the first render and keeps the result.
  // Calling it in the body instead would push both deadlines forward at each render, and the
  // countdowns would start over.
  const [openedAt] = useState(dateNow)
  const {rows} = useSampleProducts(24)

  // Until the sample rows arrive, `rows[index]` is undefined and the empty object keeps
  // `pictureOf` from receiving it. The sixth product skips the lookup and shows the case without a
  // picture. Further down, the history builds its times from the index, giving 10:05 to 13:05, and
  // the 26-hour countdown exceeds a day to show how more than 24 hours are drawn.
  return (
    <Specimens>
      <Specimen title="Products">
        {STATUSES.map((status, index) => (
          <DetailTransactionProduct
            key={status}
            {...ORDER}
            image={index < 5 ? pictureOf(rows[index] ?? {}) : ''}
            brandName="Arena Naga"
            status={status}
            statusCode={String(index + 1)}
            statusProductTenmin={index === 1 ? '1' : '0'}
            statusProductInstant={index === 2 ? '1' : '0'}
          />
        ))}
      </Specimen>
      <Specimen title="Label and notes">
        <DetailTransactionLabel label="Metode Pembayaran" value="Saldo Nuvexa" />
        <DetailTransactionNotes note="ID 81234567, server Asia. Tolong kirim sebelum jam 9 malam." />
        <DetailTransactionNotes />
      </Specimen>
      <Specimen title="Prices and time">
        <DetailTransactionSubTotal {...PRICES} status="3" estimated="02 Feb 2025, 14:05" />
        <DetailTransactionSubTotal
          {...PRICES}
          status="2"
          isKilat
          isVoucherStatus="1"
          productKilatTimestamp={openedAt.add(10, 'minute').format('DD-MM-YYYY HH:mm:ss')}
        />
        <CounterTimer endTime={openedAt.add(26, 'hour').toISOString()} />
      </Specimen>
      <Specimen title="History">
        {STATUSES.slice(0, 4).map((statusText, index) => (
          <DetailTransactionOrderStatus
            key={statusText}
            {...ORDER}
            date="2025-01-31"
            time={`1${index}:05`}
            statusText={statusText}
            statusID={String(index + 1)}
          />
        ))}
      </Specimen>
      <Specimen title="Buttons">
        <DetailTransactionButton status="2" buttonFunction={ACTIONS.slice(1, 3)} />
        <DetailTransactionButton status="4" hasVoucher buttonFunction={ACTIONS.slice(0, 3)} />
        <DetailTransactionButton status="3" hasVoucher buttonFunction={ACTIONS} />
      </Specimen>
    </Specimens>
  )
}
