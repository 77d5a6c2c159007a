/*
 * Shows the market's notices for one side at a time, with a chip for each side and a button that
 * marks them as read. The chosen side lives in the tab and goes down to the chips and the list.
 * Members who can't sell get the purchases alone.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useFixedSwitch} from '@/core/remoteConfig/values'
import {useCounter} from '@/shared/notifications/counters'
import {PressArea} from '@/ui/buttons/PressArea'
import {CountBadge} from '@/ui/feedback/CountBadge'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MarketNotificationList} from '../lists/MarketNotificationList'
import {ReadAllButton} from '../lists/ReadAllButton'
import {DoReadAll, type MarketSide} from '../state'

/**
 * The keys are the values of `MarketSide`, so a further side needs its label here.
 */
const LABELS = {buyer: 'Pembelian', seller: 'Penjualan'}

/** The notices of purchases or of sales. "Baca Semua" marks both as read. */
export function MarketNotificationTab() {
  const canSell = useFixedSwitch('SELLER_CONFIG')
  const [chosen, choose] = useState<MarketSide>('buyer')
  // Derived from the switch on every render, so the sales list can't show while selling is off,
  // whatever was chosen.
  const side = canSell ? chosen : 'buyer'
  const readAll = DoReadAll()

  // The list has `side` as its key, so changing sides mounts a new one and no state of the other
  // side carries over. The button passes "nu-market" whichever side is open.
  return (
    <>
      <View row style={styles.bar}>
        <View row flex wrap role="tablist" gap={spacings.space8}>
          <MarketSideChip side="buyer" selected={side} onSelect={choose} />
          {canSell && <MarketSideChip side="seller" selected={side} onSelect={choose} />}
        </View>
        <ReadAllButton loading={readAll.loading} onPress={() => readAll.execute('nu-market')} />
      </View>
      <MarketNotificationList key={side} side={side} />
    </>
  )
}

type ChipProps = {side: MarketSide; selected: MarketSide; onSelect: (side: MarketSide) => void}

function MarketSideChip({side, selected, onSelect}: ChipProps) {
  // The name of the counter is put together from the side: "seller" reads
  // `counter_videdevo_seller`. Both parts must match a counter that exists.
  const count = useCounter(`counter_videdevo_${side}`)
  const isSelected = side === selected

  return (
    <PressArea
      role="tab"
      aria-selected={isSelected}
      hitSlop={spacings.space4}
      onPress={() => onSelect(side)}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Text type={isSelected ? 'fs14fw600White' : 'fs14fw600DarkGrey'}>{LABELS[side]}</Text>
      <CountBadge inline count={count} />
    </PressArea>
  )
}

/**
 * The border is there in both states and selection only recolours it, so a chip keeps its size
 * when it is chosen.
 */
const styles = StyleSheet.create({
  bar: {alignItems: 'center', paddingLeft: spacings.space16, paddingTop: spacings.space6},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space4,
    minHeight: spacings.space32,
    paddingHorizontal: spacings.space12,
    borderWidth: 1,
    borderRadius: radius.round16,
    borderColor: colors.darkGrey,
  },
  selected: {borderColor: colors.primary, backgroundColor: colors.primary},
})
