import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TimelinePostActions} from '../actions/TimelinePostActions'
import {TimelinePostStats} from '../actions/TimelinePostStats'
import {TimelinePostContent} from '../post/TimelinePostContent'

/** What stands above the comments: the post, its counts and its bar of actions. */
export const PostDetailHeader = ({feedId}: {feedId: string}) => (
  <>
    <TimelinePostContent isDetail id={feedId} />
    <TimelinePostStats id={feedId} />
    <TimelinePostActions isDetail id={feedId} />
    <View size="plain" style={styles.rule} />
  </>
)

const styles = StyleSheet.create({
  rule: {
    height: spacings.space1,
    marginHorizontal: spacings.space16,
    backgroundColor: colors.backgroundImage,
  },
})
