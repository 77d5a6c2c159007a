/*
 * Draws the rows of a table, each with a checkbox, in one of two looks. The table comes from a
 * cell and supplies only the texts, while each row keeps its own checked state, so a press redraws
 * that row and leaves the cell as it is.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import type {Cell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {NotificationSettingItem} from './notificationSettings'

/**
 * Each name is also a key of the styles below, where a row looks up its own, so a new look needs a
 * style there.
 */
type Look = 'notice' | 'badge'

/** Rows with a checkbox. The choices have no effect yet, and are not saved. */
export function ToggleList({table, look}: {table: Cell<NotificationSettingItem[]>; look: Look}) {
  // Titles can repeat, as they do among the badges, so the rows are keyed by position. If a table
  // were reordered while shown, the checks would stay with the positions.
  const items = useCellValue(table)

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    >
      {items.map((item, index) => (
        <ToggleRow key={index} item={item} look={look} />
      ))}
    </ScrollView>
  )
}

function ToggleRow({item, look}: {item: NotificationSettingItem; look: Look}) {
  // Lives as long as the row is mounted. A new key on the whole list, as the notification screen
  // gives for each tab, starts the rows checked again.
  const [isOn, setOn] = useState(true)

  return (
    <View row style={[styles.row, styles[look]]}>
      {look === 'badge' && (
        <Icon name={isOn ? 'iconBadgePobbo' : 'iconBadgePhantom'} size={spacings.space45} />
      )}
      <View flex gap={spacings.space2}>
        <Text type={isOn ? 'fs18fw600White' : 'fs18fw600DarkGrey'}>{item.title}</Text>
        <Text type="fs16fw400DarkGrey">{item.description}</Text>
      </View>
      <PressArea
        role="checkbox"
        aria-label={item.title}
        aria-checked={isOn}
        hitSlop={spacings.space8}
        onPress={() => setOn(!isOn)}
      >
        <Icon
          name={isOn ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
          size={spacings.space35}
        />
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  list: {gap: spacings.space8, padding: spacings.space12},
  row: {alignItems: 'center', gap: spacings.space12},
  notice: {paddingHorizontal: spacings.space4, paddingVertical: spacings.space8},
  badge: {
    padding: spacings.space12,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundProduct,
  },
})
