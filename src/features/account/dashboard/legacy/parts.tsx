/*
 * Supplies the building blocks of the old dashboard look: a padded block, a thin line and a row
 * with icon, title, badge and note. The row turns into a button with an arrow as soon as it gets a
 * press handler.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {CountBadge} from '@/ui/feedback/CountBadge'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function Block({children}: {children: ReactNode}) {
  return <View style={styles.block}>{children}</View>
}

export const Line = () => <View style={styles.line} />

type RowProps = {
  icon: ImageKey
  title: string
  /** Shown at the end of the row, after the badge. */
  note?: string
  unreadCount?: number
  /** Makes the row a button, with an arrow. */
  onPress?: () => void
}

export function BlockRow({icon, title, note, unreadCount = 0, onPress}: RowProps) {
  // The active star gets no colour here, while other icons are tinted white. An empty note is left
  // out like a missing one, and the note is grey in a button but bold white in a plain row.
  const content = (
    <>
      <Icon
        name={icon}
        size={spacings.space20}
        color={icon === 'iconStarActive' ? undefined : colors.white}
      />
      <Text wrap type="fs14fw600White">
        {title}
      </Text>
      <CountBadge inline count={unreadCount} />
      {note ? <Text type={onPress ? 'fs14fw500DarkGrey' : 'fs14fw700White'}>{note}</Text> : null}
    </>
  )
  if (!onPress) return <View style={styles.row}>{content}</View>

  // The handler is wrapped so that the press event isn't handed on to it.
  return (
    <Pressable hitSlop={spacings.space15} onPress={() => onPress()} style={styles.row}>
      {content}
      <View style={styles.pointingRight}>
        <Icon name="iconChevronDown" size={spacings.space18} color={colors.darkGrey} />
      </View>
    </Pressable>
  )
}

/**
 * The arrow is a downward chevron turned a quarter counterclockwise, which makes it point right.
 */
const styles = StyleSheet.create({
  block: {
    gap: spacings.space15,
    padding: spacings.space15,
    backgroundColor: colors.backgroundProduct,
  },
  line: {height: 1, backgroundColor: colors.backgroundImage},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacings.space8},
  pointingRight: {transform: [{rotate: '-90deg'}]},
})
