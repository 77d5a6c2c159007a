/*
 * Lays out one notice for the lists: an optional picture, the caller's content with a time below
 * it, and an unread marker at the end. The REVAMP_NOTIFICATION switch chooses between separate
 * cards and bordered rows, and it turns the creation time into an age. The unread state is worked
 * out from the notice on each render, so a row follows the data of its list.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {timeFormat, toDateFromNow} from '@/core/format/relativeTime'
import {useNow} from '@/core/hooks/useNow'
import {useSwitch} from '@/core/remoteConfig/values'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {isUnread} from '../rules'

type Props = {
  /**
   * A missing read_status counts as unread, since isUnread compares its string form with "1".
   */
  notice: {created: string; read_status?: unknown}
  picture?: ReactNode
  /**
   * The older design shows when a notice was created. With this prop, it shows the notice's age
   * instead.
   */
  alwaysShowsAge?: boolean
  /**
   * Without a handler the row is a plain View, which can't be pressed but keeps the same test id.
   */
  onPress?: () => void
  children: ReactNode
}

export function NoticeRow({notice, picture, alwaysShowsAge, onPress, children}: Props) {
  const isRevamped = useSwitch('REVAMP_NOTIFICATION')
  const unread = isUnread(notice)
  // Only the revamped design lights up unread rows; on the older cards the marker alone shows the
  // state.
  const style = [styles.notice, isRevamped ? [styles.row, unread && styles.lit] : styles.card]

  const content = (
    <>
      {picture}
      <View flex gap={spacings.space4}>
        {children}
        {isRevamped || alwaysShowsAge ? (
          <Age created={notice.created} />
        ) : (
          <Text type="fs12fw500DarkGrey">{notice.created}</Text>
        )}
      </View>
      <UnreadMarker unread={unread} isRevamped={isRevamped} />
    </>
  )

  return onPress ? (
    <Pressable testID="noticeTI" onPress={onPress} style={style}>
      {content}
    </Pressable>
  ) : (
    <View testID="noticeTI" style={style}>
      {content}
    </View>
  )
}

function Age({created}: {created: string}) {
  // At noon, a notice from 11:55:00 gives "5 menit lalu", and one from 09:05:00 the day before
  // gives "kemarin 09:05".
  const age = useNow(() => toDateFromNow(created, false, timeFormat(created)))
  if (!age) return null

  return (
    <View row alignItems="center" gap={spacings.space4}>
      <Icon name="iconClock" size={spacings.space12} color={colors.darkGrey} />
      <Text type="fs12fw500DarkGrey">{age}</Text>
    </View>
  )
}

/** When a notice is read, a space replaces the marker, so that the text keeps its line breaks. */
function UnreadMarker({unread, isRevamped}: {unread: boolean; isRevamped: boolean}) {
  const size = isRevamped ? spacings.space10 : spacings.space8
  // This space has no test id, so counting unreadMarkerTI counts unread notices only.
  if (!unread) return <View width={size} />

  return (
    <View
      testID="unreadMarkerTI"
      role="img"
      aria-label="Belum dibaca"
      width={size}
      height={size}
      borderRadius={radius.round5}
      backgroundColor={isRevamped ? colors.primary : colors.blueHub}
    />
  )
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
    backgroundColor: colors.backgroundProduct,
  },
  card: {
    marginHorizontal: spacings.space15,
    marginBottom: spacings.space8,
    borderRadius: radius.round8,
  },
  row: {borderBottomWidth: 1, borderColor: colors.background},
  lit: {backgroundColor: colors.backgroundImage},
})
