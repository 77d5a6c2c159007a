/*
 * Renders the service fee row and explains the fee in one of two places. The note is derived from
 * the two goods flags, and `withModal` decides whether it stands under the row or in a sheet
 * behind the info button. The row can appear for the note alone, for the charge alone or for both.
 */
import {useState} from 'react'

import {NoticeSheet} from '@/shared/payment/NoticeSheet'
import {featureFeeNote, struckFeatureFee} from '@/shared/payment/rules'
import {AmountRow, type AmountRowProps} from '@/shared/payment/summary/AmountRow'
import type {FeatureFee} from '@/shared/payment/types'
import {Text} from '@/ui/Text'

type Props = Pick<AmountRowProps, 'currency' | 'infoIcon'> & {
  fee: FeatureFee | null
  containInstant: boolean
  containKilat: boolean
  /** Explains the fee in a sheet, instead of in a text under the row. */
  withModal?: boolean
}

/** The row with the service fee for Instant and Proses Kilat goods. */
export function FeatureFeeSummary(props: Props) {
  const {fee, containInstant, containKilat, withModal, currency = 'Rp', infoIcon} = props
  const [isExplaining, setExplaining] = useState(false)
  const note = featureFeeNote(containInstant, containKilat)
  // Zero is not a charge, so such a row needs a note to appear, and then reads "Gratis". With a
  // note but a null fee, the row shows 0 with the currency.
  const isCharged = fee !== null && fee.featureFee > 0
  if (!note && !isCharged) return null

  return (
    <>
      <AmountRow
        title="Fitur Layanan"
        currency={currency}
        value={fee?.featureFee === 0 ? 'Gratis' : (fee?.featureFee ?? 0)}
        oldPrice={struckFeatureFee(fee)}
        infoIcon={infoIcon}
        onPressInfo={withModal && note ? () => setExplaining(true) : undefined}
      >
        {!withModal && note && <Text type="fs12fw500DarkGrey">{note}</Text>}
      </AmountRow>
      <NoticeSheet
        visible={isExplaining}
        title="Informasi"
        text={note}
        onClose={() => setExplaining(false)}
      />
    </>
  )
}
