import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const DOTS: Partial<Record<string, ImageKey>> = {
  '1': 'iconElipsiseRed',
  '4': 'ellipseGreen',
  '6': 'iconElipsiseRed',
}

type StatusProps = {
  statusText: string
  statusID: string
  productName?: string
  transactionID: string
}

/** One entry of an order's history. Unused for now: no screen draws it. */
export function DetailTransactionOrderStatus({
  date,
  time,
  ...status
}: StatusProps & {date: string; time: string}) {
  return (
    <View row gap={spacings.space10}>
      <View style={styles.time}>
        <Text type="fs12fw700White">{time}</Text>
        <Text type="fs12fw500DarkGrey">WIB</Text>
      </View>
      <Icon name={DOTS[status.statusID] ?? 'ellipsePurple'} size={spacings.space15} />
      <View flex>
        <StatusLine {...status} />
        <Text type="fs12fw600DarkGrey" marginTop={spacings.space5}>
          {toDate(date, 'DD MMMM YYYY')}
        </Text>
      </View>
    </View>
  )
}

function StatusLine({statusText, statusID, productName, transactionID}: StatusProps) {
  if (statusID === '1')
    return <Text type="fs12fw600White">{`${statusText} (${transactionID})`}</Text>

  const words = <Text type="fs12fw700White">{statusText}</Text>
  const number = <Text type="fs12fw600DarkGrey">{`(${transactionID})`}</Text>

  return statusID === '2' ? (
    <View row wrap style={styles.inOneLine}>
      {words}
      {number}
    </View>
  ) : (
    <>
      {words}
      <Text type="fs12fw700White">{productName}</Text>
      {number}
    </>
  )
}

const styles = StyleSheet.create({
  // All times have the same width, so that the dots beside them are aligned.
  time: {minWidth: spacings.space42, gap: spacings.space5},
  inOneLine: {columnGap: spacings.space4},
})
