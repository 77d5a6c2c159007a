/*
 * Shows a caption and a red or custom-coloured chip with the time left before an item changes
 * state by itself. The item's status picks the caption, and the time is printed as the server
 * worded it, with no clock running here. It draws nothing for other statuses or without a time.
 */
import {StyleSheet} from 'react-native'

import type {TranslationKey} from '@/core/i18n/en'
import {useTranslator} from '@/core/i18n/translator'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TransactionStatus, type OrderItem} from '../records'

/**
 * A status that is missing here has no automatic deadline, and its lookup gives undefined, which
 * hides the chip. Adding an entry is enough to show the chip for another status.
 */
const CAPTIONS: Partial<Record<string, TranslationKey>> = {
  [TransactionStatus.processing]: 'label.auto_cancel',
  [TransactionStatus.sent]: 'label.auto_success',
}

/** How long until an item is cancelled or completed by itself. */
export function AutoDeadlineChip({item, color = colors.red}: {item: OrderItem; color?: string}) {
  const translate = useTranslator()
  const caption = CAPTIONS[item.status_code]
  // An empty `estimated` counts as no deadline, so the caption never stands above an empty chip.
  if (!caption || !item.estimated) return null

  return (
    <View alignItems="flex-end" gap={spacings.space2}>
      <Text type="fs12fw500DarkGrey">{`${translate(caption)}:`}</Text>
      <View row backgroundColor={color} style={styles.chip}>
        <Icon name="iconClock" size={spacings.space12} color={colors.white} />
        <Text type="fs12fw700White">{item.estimated}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    gap: spacings.space4,
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space2,
    borderRadius: radius.round5,
  },
})
