/*
 * Draws the line of counts of a post: the reactions first, then the comments and shares at the far
 * end. A post without any of the three gets no row, so it has no empty gap of the row's fixed
 * height. The divider needs both counts: with 0 comments and 1 share, `1 Dibagikan` stands alone.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {TimelinePost} from '../state/types'
import {Reactions} from './Reactions'

export function TimelinePostStats({post}: {post: TimelinePost}) {
  // Booleans, because a count of 0 before `&&` would itself become a child of the `View`, where
  // React Native allows no bare text.
  const hasComments = post.comment_count > 0
  const hasShares = post.share_count > 0
  if (!hasComments && !hasShares && post.reaction_list.length === 0) return null

  return (
    <View style={styles.row}>
      <Reactions post={post} />
      <View style={styles.counts}>
        {hasComments && <Text type="fs14fw500DarkGrey">{`${post.comment_count} Komentar`}</Text>}
        {hasComments && hasShares && <Icon name="iconCircleDivider" size={spacings.space4} />}
        {hasShares && <Text type="fs14fw500DarkGrey">{`${post.share_count} Dibagikan`}</Text>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', height: spacings.space36, paddingHorizontal: spacings.space16},
  counts: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacings.space6,
  },
})
