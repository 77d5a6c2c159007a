/*
 * Joins the reaction, comment and share buttons of a post and runs the reaction task. A tap on the
 * reaction button sends a kind at once, and a long press opens the picker, whose choice goes
 * through the same `react` function. The task, the picker and the comment field's focus are all
 * tied to the post's id.
 */
import {StyleSheet} from 'react-native'

import {writeCell} from '@/core/state/cells'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {isReadOnly} from '../state/posts'
import {DoPostReaction} from '../state/timelineState'
import type {TimelinePost} from '../state/types'
import {BAR_ICON_SIZE, BarButton, BarLabel, barStyles} from './BarButton'
import {afCommentTimelineFocus, openPost} from '../state/postPage'
import {ModalLikeBottomSection} from './ModalLikeBottomSection'
import {ReactionButton} from './ReactionButton'
import {SharePostSheet} from './SharePostSheet'
import {useSheetOf} from './useSheetOf'

/**
 * The kind sent by a tap when the viewer has no reaction yet.
 */
const PLAIN_LIKE = '1'

type Props = {
  post: TimelinePost
  /** On the post's own page the icons have labels, and "Komentar" is not a button. */
  isDetail?: boolean
}

/** The bar below a post: react, comment, share. */
export function TimelinePostActions({post, isDetail}: Props) {
  const {id} = post
  const reaction = DoPostReaction(id)
  const picker = useSheetOf(id)

  // The focus is stored in a cell for each post, so this leaves the comment fields of other posts
  // alone.
  const leaveCommentField = () => writeCell(afCommentTimelineFocus(id), false)

  // Closes the picker for both callers, as the picker doesn't close itself. A viewer whose
  // reaction is '3' sends '3' again with a tap and so removes it, while picking '2' sends '2'. The
  // result isn't awaited: the button follows `reaction.loading`.
  function react(kindId: string) {
    leaveCommentField()
    picker.close()
    void reaction.execute(kindId, id)
  }

  function openPicker() {
    leaveCommentField()
    picker.open()
  }

  // On the post's page "Komentar" is a plain view, so it has to take the dimmed style for
  // read-only posts itself. On a card the comment button stays enabled for such posts, since it
  // only opens the post.
  return (
    <View style={styles.bar}>
      <ReactionButton
        post={post}
        loading={reaction.loading}
        showsLabel={isDetail}
        // Sending the viewer's reaction a second time removes it.
        onPress={() => react(post.reaction_type_by_member || PLAIN_LIKE)}
        onLongPress={openPicker}
      />
      {isDetail ? (
        <View style={[barStyles.third, isReadOnly(post) && barStyles.disabled]}>
          <Icon name="iconComment" size={BAR_ICON_SIZE} />
          <BarLabel text="Komentar" />
        </View>
      ) : (
        <CommentButton onPress={() => openPost(id, {toComment: true})} />
      )}
      <SharePostSheet post={post} isDetail={isDetail} />
      <ModalLikeBottomSection modalVisible={picker.isOpen} onClose={picker.close} onReact={react} />
    </View>
  )
}

function CommentButton({onPress}: {onPress: () => void}) {
  return (
    <BarButton label="Komentar" onPress={onPress}>
      <Icon name="iconComment" size={BAR_ICON_SIZE} />
    </BarButton>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: spacings.space16,
    borderTopWidth: spacings.space1,
    borderColor: colors.backgroundImage,
  },
})
