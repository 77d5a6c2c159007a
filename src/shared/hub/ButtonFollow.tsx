import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {sMemberId} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DoPostFollowTimeline} from './memberProfileState'
import {afRelation} from './relations'

type Props = {
  memberId: string
  /** Says "Ikuti Balik" instead of "Ikuti" for a member who follows the viewer. On by default. */
  offersFollowBack?: boolean
  /** Called instead of unfollowing at once, for example to ask for confirmation. */
  onUnfollow?: () => void
  /** For the main button of a page. */
  isLarge?: boolean
  style?: StyleProp<ViewStyle>
}

/** Follows or unfollows a member. In the viewer's own row, an empty space takes its place. */
export function ButtonFollow({
  memberId,
  offersFollowBack = true,
  onUnfollow,
  isLarge,
  style,
}: Props) {
  const {isFollowed, followsViewer} = useCellValue(afRelation(memberId))
  const isViewer = useCellValue(sMemberId) === memberId
  const follow = DoPostFollowTimeline(memberId)
  if (isViewer) return <View height={spacings.space40} />

  const invitation = followsViewer && offersFollowBack ? 'Ikuti Balik' : 'Ikuti'

  function press() {
    if (follow.loading) return
    if (isFollowed && onUnfollow) onUnfollow()
    else void follow.execute(memberId)
  }

  return (
    <Button
      preset={PRESETS[isLarge ? 'large' : 'small'][isFollowed ? 'followed' : 'inviting']}
      text={isFollowed ? 'Mengikuti' : invitation}
      loading={follow.loading}
      onPress={press}
      style={[styles.steady, style]}
    />
  )
}

const PRESETS = {
  small: {followed: 'button35borderDarkGrey', inviting: 'button35activesuccess'},
  large: {followed: 'button40darkGreyBorder', inviting: 'button40GreenPrimary'},
} as const

const styles = StyleSheet.create({steady: {minWidth: spacings.space96}})
