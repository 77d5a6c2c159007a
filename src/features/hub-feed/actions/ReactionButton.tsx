/*
 * Draws the first button of a post's action bar from the viewer's own reaction, or as a plain like
 * if there is none. It holds no state and sends nothing: tap and long press go to the parent,
 * which also says when a request is running.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Spinner} from '@/ui/feedback/Spinner'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {spacings} from '@/ui/theme/metrics'

import {isReadOnly} from '../state/posts'
import type {TimelinePost} from '../state/types'
import {BAR_ICON_SIZE, BarLabel, barStyles} from './BarButton'

type Props = {
  post: TimelinePost
  loading: boolean
  showsLabel?: boolean
  onPress: () => void
  onLongPress: () => void
}

export function ReactionButton({post, loading, showsLabel, onPress, onLongPress}: Props) {
  // An empty string means that the viewer hasn't reacted.
  const hasReacted = post.reaction_type_by_member !== ''
  // Falls back to "Suka" also when there is a reaction but its name is empty.
  const label = (hasReacted && post.reaction_name_by_member) || 'Suka'
  // Only a value containing "http" is loaded as an image. Anything else, including the empty
  // string, gives the built-in like icon.
  const icon = hasReacted ? post.reaction_icon_by_member : ''
  const isDisabled = isReadOnly(post)

  // The button takes presses even while it waits. Otherwise a second tap would reach the card and
  // open the post.
  return (
    <Pressable
      testID="reactionButtonTI"
      aria-label={label}
      aria-selected={hasReacted}
      aria-busy={loading}
      disabled={isDisabled}
      onPress={loading ? undefined : onPress}
      onLongPress={loading ? undefined : onLongPress}
      style={[barStyles.third, isDisabled && barStyles.disabled]}
    >
      {loading ? (
        <Spinner inline />
      ) : (
        <>
          {icon.includes('http') ? (
            <Image source={{uri: icon}} style={styles.reaction} />
          ) : (
            <Icon name="iconLikeTimeline" size={BAR_ICON_SIZE} />
          )}
          {showsLabel && <BarLabel text={label} />}
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({reaction: {width: spacings.space25, height: spacings.space25}})
