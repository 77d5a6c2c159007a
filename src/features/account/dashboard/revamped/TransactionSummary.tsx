/*
 * Shows two figures from the shared wallet cell side by side: the number of transactions and their
 * total amount. Both pass through the same helper, which gets the wallet and a formatter for its
 * value.
 */
import type {ReactNode} from 'react'

import {figureText, thousandSeparator, toCurrency} from '@/core/format/money'
import {aDashboardData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {Text} from '@/ui/Text'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ExplainedLabel, TileIcon} from './parts'

const ABOUT_AMOUNT =
  'Ini adalah nominal yang dijumlahkan dari transaksi pertama sampai dengan transaksi terakhirmu di Nuvexa.'

export function TransactionSummary() {
  // The cell may still be empty. Within a loaded wallet, a missing field counts as 0, and so does
  // an amount that Number can't read: it yields NaN, which falls back to 0.
  const wallet = useCellValue(aDashboardData)

  return (
    <View row marginHorizontal={spacings.space16} paddingVertical={spacings.space10}>
      <Figure
        icon="iconCart"
        value={figureText(wallet, known => thousandSeparator(known.transaksi_selesai || 0))}
      >
        <Text type="fs14fw700DarkGrey">Total Transaksi</Text>
      </Figure>
      <Figure
        icon="iconCreditCard"
        value={figureText(wallet, known => toCurrency(Number(known.jumlah_transaksi) || 0))}
      >
        <ExplainedLabel isBold title="Jumlah Transaksi" explanation={ABOUT_AMOUNT} />
      </Figure>
    </View>
  )
}

/**
 * The label comes in as children, because one figure has a plain text and the other a label that
 * opens an explanation.
 */
function Figure({icon, value, children}: {icon: ImageKey; value: string; children: ReactNode}) {
  return (
    <View flex gap={spacings.space6}>
      {children}
      <View row alignItems="center" gap={spacings.space8}>
        <TileIcon name={icon} />
        <Text wrap type="fs16fw700White">
          {value}
        </Text>
      </View>
    </View>
  )
}
