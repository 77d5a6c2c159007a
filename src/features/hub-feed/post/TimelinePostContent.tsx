/*
 * Stacks the author, a note about a report and the text above the media. The side padding belongs
 * to the words alone, so the media set their own margins and the photos on a post's page can use
 * the full width. `isDetail` is merely handed on to the media.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {TimelinePost} from '../state/types'
import {TimelinePostMedia} from './media/TimelinePostMedia'
import {POST_INSET} from './metrics'
import {PostHeader} from './PostHeader'
import {ExpandableText} from './text/ExpandableText'

const MAX_LINES = 5

type Props = {post: TimelinePost; isDetail?: boolean}

/** A post's author, text and media: the upper part of its card and of its page. */
export function TimelinePostContent({post, isDetail = false}: Props) {
  const {id, description} = post
  // An empty description is left out altogether, because an empty child would still add a gap to
  // the column.
  return (
    <View style={styles.content}>
      <View style={styles.words}>
        <PostHeader post={post} />
        <ReportedPostNote reported={post.is_report} />
        {description !== '' && (
          <ExpandableText postId={id} text={description} maxLines={MAX_LINES} />
        )}
      </View>
      <TimelinePostMedia id={id} media={post.media_list} isDetail={isDetail} />
    </View>
  )
}

/**
 * This follows `is_report` and stays with the post, whereas `reported` makes the card show a
 * confirmation in place of the post.
 */
function ReportedPostNote({reported}: {reported: boolean}) {
  if (!reported) return null
  return (
    <View row alignItems="center" gap={spacings.space6}>
      <Icon name="iconInfo" size={spacings.space16} color={colors.primary} />
      <Text type="fs14fw600Primary">Postingan ini telah dilaporkan</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: {gap: spacings.space12, marginTop: spacings.space16, marginBottom: spacings.space8},
  words: {gap: spacings.space10, paddingHorizontal: POST_INSET},
})
