/*
 * Draws the legacy dashboard's menu rows with a count, and its three boxes that count orders by
 * status. `OrderStatusCounters` walks the `COUNTERS` table, reads one count per entry from the
 * figures it is given and passes the matching `ORDER_TAB` value to the caller's `onPress`. Nothing
 * here loads data or navigates, so the parent decides both.
 */
import {StyleSheet} from 'react-native'

import {figureText} from '@/core/format/money'
import {Pressable} from '@/ui/buttons/Pressable'
import {CountBadge, labelWithCount} from '@/ui/feedback/CountBadge'
import {Image, type ImageSource} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ORDER_TAB} from '../actions'
import type {storeDashboardTransactionDetail} from '../storeDashboardApi'
import {myStoreStyles} from './myStoreStyles'

/**
 * `notif` may be missing while its figure is still loading.
 */
type ItemProps = {text: string; img: ImageSource; notif?: number; onPress: () => void}

/**
 * The default turns a missing `notif` into 0, so that the spoken label and the badge work from the
 * same number. The label carries the count because an `aria-label` is read in place of the texts
 * inside the button.
 */
export function StoreMenuCountItem({text, img, notif = 0, onPress}: ItemProps) {
  return (
    <Pressable aria-label={labelWithCount(text, notif)} onPress={onPress} style={styles.item}>
      <Image source={img} style={myStoreStyles.icon} />
      <Text wrap type="fs14fw600White">
        {text}
      </Text>
      <CountBadge inline count={notif} size={spacings.space25} />
    </Pressable>
  )
}

/**
 * Each entry ties three lookups together: `field` is a key of the figures, `color` a key of the
 * theme's colours and `tab` a key of `ORDER_TAB`. `as const` keeps them as literal types, so that
 * the compiler can check these lookups. The field and the tab need not sound alike: `diproses`
 * supplies the count of the box "Terkirim", which opens `sent`. `field` is also the React key and
 * must stay unique.
 */
const COUNTERS = [
  {text: 'Perlu Diproses', field: 'menunggu_respon', color: 'statusProced', tab: 'toProcess'},
  {text: 'Terkirim', field: 'diproses', color: 'statusSuccess', tab: 'sent'},
  {text: 'Moderasi', field: 'komplain', color: 'statusCanceled', tab: 'complained'},
] as const

type CountersProps = {
  figures?: storeDashboardTransactionDetail
  onPress: (category: number) => void
}

/**
 * Without `figures` each box gets an undefined count, not a zero, so that "not known yet" stays
 * distinct from "no orders". The boxes can be pressed in both cases.
 */
export function OrderStatusCounters({figures, onPress}: CountersProps) {
  return (
    <View row gap={spacings.space20}>
      {COUNTERS.map(({text, field, color, tab}) => (
        <StatusCounterBox
          key={field}
          text={text}
          count={figures?.[field]}
          borderColor={colors[color]}
          onPress={() => onPress(ORDER_TAB[tab])}
        />
      ))}
    </View>
  )
}

type BoxProps = {text: string; count?: number; borderColor: string; onPress: () => void}

/**
 * The count goes through `figureText`, which also receives the undefined count of figures that
 * have not arrived. Only the label's border takes the status colour, and `flex: 1` in the style
 * gives the boxes equal widths.
 */
function StatusCounterBox({text, count, borderColor, onPress}: BoxProps) {
  return (
    <Pressable aria-label={labelWithCount(text, count)} onPress={onPress} style={styles.counter}>
      <Text center type="fs28fw700White">
        {figureText(count)}
      </Text>
      <View borderColor={borderColor} style={styles.label}>
        <Text center type="fs12fw600White">
          {text}
        </Text>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    height: spacings.space54,
    paddingHorizontal: spacings.space14,
    borderWidth: spacings.space3,
    borderRadius: radius.round10,
    borderColor: colors.textField,
  },
  counter: {flex: 1, gap: spacings.space4},
  label: {
    paddingVertical: spacings.space6,
    borderWidth: spacings.space1,
    borderRadius: radius.round8,
  },
})
