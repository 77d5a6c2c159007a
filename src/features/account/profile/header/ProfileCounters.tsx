/*
 * Shows a profile's counters in one box: followers and followed members, each opening its list,
 * and a second row of figures when the switch is on. In that case RollingRows lays both rows over
 * each other, useAlternatingRows supplies their offsets and whose turn it is, and the window clips
 * the row that is out of place.
 */
import {Fragment} from 'react'
import {Animated, StyleSheet, useWindowDimensions} from 'react-native'

import {figureText} from '@/core/format/money'
import {pushRoute} from '@/core/navigation/openRoute'
import {useFixedSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {inert} from '@/ui/browserManners'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useAlternatingRows} from './useAlternatingRows'

/**
 * A counter without `onPress` can't be pressed. The title is also the React key, so it must be
 * unique within its row.
 */
type Counter = {title: string; counter: string; onPress?: () => void}

/** The server has no NFT figures yet, so each of these shows "-". */
const NFT_COUNTERS: Counter[] = ['Item Listed', 'Floor Value', 'Sales'].map(title => ({
  title,
  counter: figureText(undefined),
}))

/**
 * The numbers of followers and followed members. With `MENU_NFT` on, they alternate with the NFT
 * figures.
 */
export function ProfileCounters({memberId}: {memberId: string}) {
  const member = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const hasNft = useFixedSwitch('MENU_NFT')
  // Rolling rows are positioned absolutely and can't give the window a height, so it is computed.
  // At a font scale of 1.5 it is one and a half times space40, which leaves room for the larger
  // text.
  const {fontScale} = useWindowDimensions()

  const follows: Counter[] = [
    {
      title: hasNft ? 'Pengikut' : 'Follower',
      counter: member?.member_followed || '0',
      onPress: () => pushRoute('Follower', {memberId}),
    },
    {
      title: hasNft ? 'Mengikuti' : 'Following',
      counter: member?.member_following || '0',
      onPress: () => pushRoute('Following', {memberId}),
    },
  ]
  return (
    <View style={styles.box}>
      <View height={spacings.space40 * fontScale} style={styles.window}>
        {hasNft ? (
          <RollingRows rows={[follows, NFT_COUNTERS]} />
        ) : (
          <CounterRow counters={follows} />
        )}
      </View>
    </View>
  )
}

/**
 * The order matters: row 0 moves with the first offset and is active on turn 0, so the follow
 * counters come first. The tuple type holds the rows to the two that the hook can move.
 */
function RollingRows({rows}: {rows: [Counter[], Counter[]]}) {
  const {turn, offsets} = useAlternatingRows()

  // Both rows stay mounted, and the one whose turn it isn't gets the `inert` props. The turn
  // changes as a move out begins, so a leaving row is inert while still in sight.
  return rows.map((counters, index) => (
    <Animated.View
      key={index}
      {...(index !== turn && inert)}
      style={[StyleSheet.absoluteFill, {transform: [{translateY: offsets[index] ?? 0}]}]}
    >
      <CounterRow counters={counters} />
    </Animated.View>
  ))
}

/**
 * A divider goes before each counter but the first, so three counters get two dividers.
 */
const CounterRow = ({counters}: {counters: Counter[]}) => (
  <View flex row alignItems="center">
    {counters.map((counter, index) => (
      <Fragment key={counter.title}>
        {index > 0 && <View style={styles.divider} />}
        <ProfileCounterItem {...counter} />
      </Fragment>
    ))}
  </View>
)

const ProfileCounterItem = ({title, counter, onPress}: Counter) => (
  <Pressable disabled={!onPress} onPress={onPress} style={styles.item}>
    <Text type="fs18fw700White">{counter}</Text>
    <Text type="fs12fw500DarkGrey">{title}</Text>
  </Pressable>
)

/**
 * The window hides a row parked above or below it. The hook's travel of space50 must therefore not
 * fall below the window's space40; both grow with the font scale.
 */
const styles = StyleSheet.create({
  box: {
    paddingVertical: spacings.space8,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  window: {overflow: 'hidden'},
  divider: {width: 1, height: '50%', backgroundColor: colors.darkGrey},
  item: {flex: 1, alignItems: 'center'},
})
