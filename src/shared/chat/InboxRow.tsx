/*
 * Lays out an inbox row in three columns: a picture in a slot of fixed width, the title over the
 * preview, and the time over the unread mark. The middle column takes the width that is left, and
 * both of its texts are cut to one line, so a long preview can't push the time away.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {CountBadge} from '@/ui/feedback/CountBadge'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  picture: ReactNode
  title: string
  preview: string
  /**
   * Without a time, or with an empty one, the mark moves to the middle of the row's height.
   */
  time?: string
  /** Shows that the row is unread, as a dot or a count. */
  mark: ReactNode
  onPress: () => void
}

/** One row of an inbox: a conversation, an event or a complaint. */
export function InboxRow({picture, title, preview, time, mark, onPress}: Props) {
  return (
    <Pressable testID="inboxRowTI" onPress={onPress} style={styles.row}>
      <View width={spacings.space40} alignItems="center">
        {picture}
      </View>
      <View flex gap={spacings.space2}>
        <Text numberOfLines={1} type="fs16fw700White">
          {title}
        </Text>
        <Text numberOfLines={1} type="fs14fw500DarkGrey">
          {preview}
        </Text>
      </View>
      <View alignItems="flex-end" gap={spacings.space4}>
        {time ? <Text type="fs12fw500DarkGrey">{time}</Text> : null}
        <View height={spacings.space18} justifyContent="center">
          {mark}
        </View>
      </View>
    </Pressable>
  )
}

/**
 * Made for the `mark` slot, whose height is the badge's size. The row reserves that height even
 * when the mark draws nothing, so the time doesn't move once a conversation is read.
 */
export const UnreadBadge = ({count}: {count: number}) => (
  <CountBadge inline count={count} max={99} size={spacings.space18} />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space66,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
    borderBottomWidth: 1,
    borderColor: colors.backgroundProduct,
  },
})
