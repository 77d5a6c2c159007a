/*
 * Stacks the parts above the comments: the post's content in its detail form, its counts, its
 * actions and a dividing line. It returns a fragment, so the parts become direct children of the
 * scroll view in `PostDetail`.
 */
import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TimelinePostActions} from '../actions/TimelinePostActions'
import {TimelinePostStats} from '../actions/TimelinePostStats'
import {TimelinePostContent} from '../post/TimelinePostContent'
import type {TimelinePost} from '../state/types'

export const PostDetailHeader = ({post}: {post: TimelinePost}) => (
  <>
    <TimelinePostContent isDetail post={post} />
    <TimelinePostStats post={post} />
    <TimelinePostActions isDetail post={post} />
    <View style={styles.rule} />
  </>
)

/**
 * The line is a thin filled view, inset by the same margin on both sides.
 */
const styles = StyleSheet.create({
  rule: {
    height: spacings.space1,
    marginHorizontal: spacings.space16,
    backgroundColor: colors.backgroundImage,
  },
})
