/*
 * Rows for the two follow lists, built on a common person row. Names and pictures come from the
 * loaded item, but follow states come from the shared relation of that member, so a row changes as
 * soon as the relation does. A follower row has two forms, depending on whether the viewer may
 * remove the follower.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {ButtonFollow} from '@/shared/hub/ButtonFollow'
import {DoPostFollowTimeline} from '@/shared/hub/memberProfileState'
import {afRelation} from '@/shared/hub/relations'
import {Button} from '@/ui/buttons/Button'
import {TextLink} from '@/ui/buttons/TextLink'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {PersonRow} from '../PersonRow'
import type {FollowListItem} from './followListApi'

/**
 * In both lists the `follower_…` fields describe the listed member, so one mapping serves both
 * kinds of row.
 */
const personOf = (item: FollowListItem) => ({
  id: item.follower_id,
  name: item.follower_name,
  photo: item.follower_photo,
  category: item.follower_category,
})

export function FollowingRow({item}: {item: FollowListItem}) {
  // Read from the relation and not from the item's `status_followed`, which is as old as the page
  // it came with.
  const {followsViewer} = useCellValue(afRelation(item.follower_id))

  return (
    <PersonRow person={personOf(item)} button={<ButtonFollow memberId={item.follower_id} />}>
      {followsViewer && (
        <View row alignItems="center">
          <Icon name="iconPersonFill" size={spacings.space12} />
          <Text type="fs14fw500DarkGrey"> Mengikuti anda</Text>
        </View>
      )}
    </PersonRow>
  )
}

type FollowerProps = {
  item: FollowListItem
  /** Removes the follower. Given only on the viewer's own list. */
  onRemove?: (item: FollowListItem) => void
}

export function FollowerRow({item, onRemove}: FollowerProps) {
  const person = personOf(item)
  // On another member's list the row has the ordinary follow button. On the viewer's own list
  // "Hapus" takes that place, and following back moves to a small link after the name.
  if (!onRemove) return <PersonRow person={person} button={<ButtonFollow memberId={person.id} />} />

  return (
    <PersonRow
      person={person}
      afterName={<FollowBackLink memberId={person.id} />}
      button={
        <Button preset="button35borderDarkGrey" text="Hapus" onPress={() => onRemove(item)} />
      }
    />
  )
}

/**
 * Offers to follow a follower back, and disappears once the viewer follows them.
 */
function FollowBackLink({memberId}: {memberId: string}) {
  const {isFollowed} = useCellValue(afRelation(memberId))
  const follow = DoPostFollowTimeline(memberId)
  // Checked before `loading`, so the spinner goes as soon as the relation says followed, even if
  // the request is still running. Both returns come after the hooks, which must run on every
  // render.
  if (isFollowed) return null
  // The spinner replaces the link, so it can't be pressed again during the request.
  if (follow.loading) return <ActivityIndicator size="small" color={colors.white} />

  return (
    <View style={styles.link}>
      <Icon name="ellipseGrey" size={spacings.space4} />
      <TextLink text="Ikuti" type="fs14fw600Primary" onPress={() => follow.execute(memberId)} />
    </View>
  )
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', gap: spacings.space6},
})
