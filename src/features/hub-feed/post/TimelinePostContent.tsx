import {useCellValue} from '@/core/state/useCell'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {afPostingTimelineData} from '../state/posts'
import {TimelinePostMedia} from './media/TimelinePostMedia'
import {POST_INSET} from './metrics'
import {PostHeader} from './PostHeader'
import {ExpandableText} from './text/ExpandableText'
import {TimelinePostPlaceholder} from './TimelinePostPlaceholder'

const MAX_LINES = 5

type Props = {id: string; isDetail?: boolean}

/** A post's author, text and media: the upper part of its card and of its page. */
export function TimelinePostContent({id, isDetail = false}: Props) {
  const post = useCellValue(afPostingTimelineData(id))
  if (!post) return <TimelinePostPlaceholder />

  const {description} = post
  return (
    <View
      size="plain"
      gap={spacings.space12}
      marginTop={spacings.space16}
      marginBottom={spacings.space8}
    >
      <View size="plain" gap={spacings.space10} paddingHorizontal={POST_INSET}>
        <PostHeader post={post} />
        <ReportedPostNote reported={Boolean(post.is_report)} />
        {description !== '' && (
          <ExpandableText key={id + description} text={description} maxLines={MAX_LINES} />
        )}
      </View>
      <TimelinePostMedia id={id} media={post.media_list} isDetail={isDetail} />
    </View>
  )
}

function ReportedPostNote({reported}: {reported: boolean}) {
  if (!reported) return null
  return (
    <View row size="plain" alignItems="center" gap={spacings.space6}>
      <Icon name="iconInfo" size={spacings.space16} color={colors.primary} />
      <Text type="fs14fw600Primary">Postingan ini telah dilaporkan</Text>
    </View>
  )
}
