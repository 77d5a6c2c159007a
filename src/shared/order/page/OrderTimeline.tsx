/*
 * Draws an order's history as a column of dots joined by dashes, each dot beside a description and
 * its time. Entries keep the order in which they come, and the caller's `momentOf` words the time.
 * With no entries, which is also the state before the timeline has loaded, the heading stands
 * alone.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {statusTransaction} from '../records'
import {OrderSection} from './OrderSection'

/**
 * Looked for in the server's description, because an entry has no status code. The match is
 * case-sensitive, and other words may surround it.
 */
const COMPLETION = 'Pesanan Selesai'
const DOT_SIZE = spacings.space18

type Props = {
  entries: statusTransaction[]
  /** An entry's day and time as text. The buyer's page and the store's format them differently. */
  momentOf: (entry: statusTransaction) => string
}

/** What has happened to an order, in the sequence that the server sends. */
export function OrderTimeline({entries, momentOf}: Props) {
  return (
    <OrderSection title="Status Order">
      <View>
        {entries.map((entry, position) => {
          // The last entry gets no dashes and no margin below, since nothing follows it.
          const isLast = position === entries.length - 1
          const dot = entry.description.includes(COMPLETION) ? 'ellipseGreen' : 'ellipsePurple'
          // Entries have no id and two may read the same, so the position serves as the key.
          return (
            <View key={position} row gap={spacings.space12}>
              <View style={styles.track}>
                {!isLast && (
                  <Image source={images.verticalDash} resizeMode="stretch" style={styles.dashes} />
                )}
                <Icon name={dot} size={DOT_SIZE} />
              </View>
              <View flex marginBottom={!isLast && spacings.space24}>
                <Text type="fs14fw700White">{entry.description}</Text>
                <Text type="fs12fw500DarkGrey">{momentOf(entry)}</Text>
              </View>
            </View>
          )
        })}
      </View>
    </OrderSection>
  )
}

/**
 * The dashes start below the dot but are as tall as the whole track, so they stick out at the
 * bottom by DOT_SIZE. `overflow: 'hidden'` cuts off that excess; without it they would run into
 * the next entry's dot.
 */
const styles = StyleSheet.create({
  track: {alignItems: 'center', overflow: 'hidden'},
  dashes: {position: 'absolute', top: DOT_SIZE, width: spacings.space3p5, height: '100%'},
})
