/*
 * Holds the place of a post with an avatar, a shimmering bar beside it and a larger block below.
 * It shares `POST_INSET` with the real post, so both start at the same distance from the edge.
 */
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Avatar} from '@/ui/picture/Avatar'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {POST_INSET} from './metrics'

export function TimelinePostPlaceholder() {
  return (
    <View
      size="normal"
      testID="postPlaceholderTI"
      gap={spacings.space12}
      paddingHorizontal={POST_INSET}
      paddingVertical={spacings.space16}
    >
      <View row alignItems="center" gap={spacings.space10}>
        <Avatar image={images.illustrationStoreFrameProgress} />
        <View flex maxWidth={spacings.space275}>
          <Shimmer height={spacings.space50} />
        </View>
      </View>
      <Shimmer height={spacings.space100} />
    </View>
  )
}
