/*
 * Draws one comment as an avatar beside a bubble and works out what a long press on it opens.
 * `longPressOf` yields 'options', 'resend' or undefined from the comment, the post and the
 * viewer's profile. That one value switches the long press on, turns text selection off and picks
 * the sheet. The sheet is mounted only while `isOpen` is true, so its own state starts afresh at
 * each opening.
 */
import {useState} from 'react'
import {Pressable as LongPressArea, StyleSheet} from 'react-native'

import {aProfileData, sMemberId} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {openProfile} from '@/shared/hub/hubRoutes'
import {MemberAvatar, MemberName} from '@/shared/hub/memberParts'
import {longPressOnEnter} from '@/ui/browserManners'
import {Pressable} from '@/ui/buttons/Pressable'
import {TextLink} from '@/ui/buttons/TextLink'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MentionText} from '../../post/text/MentionText'
import {afPostingTimelineData, isReadOnly} from '../../state/posts'
import {longPressOf} from '../rules'
import {beginReply} from '../state/commentDraft'
import type {TimelineComment} from '../state/types'
import {CommentOptionsSheet, FailedCommentDialog} from './commentSheets'
import {CommentStatusLine} from './CommentStatusLine'

/** One comment in its bubble. A long press offers what the viewer may do with it. */
export function CommentListTimelineItem({item, feedId}: {item: TimelineComment; feedId: string}) {
  // Without a post, `longPressOf` offers nothing and the "Balas" link is left out.
  const post = useCellValue(afPostingTimelineData(feedId))
  // Worked out again on each render, so an open sheet disappears once `offered` no longer matches
  // it, for instance when `sending` turns to 'deleting', even if `isOpen` is still true.
  const offered = longPressOf(item, post, useCellValue(aProfileData))
  // The owner of the post gets 'options' on somebody else's comment too. `isOwn` is false then, so
  // the sheet offers deletion but no editing.
  const isOwn = useCellValue(sMemberId) === item.member_id
  const [isOpen, setIsOpen] = useState(false)

  // Undefined when nothing is offered, so no handler is attached. The author's name gets the same
  // handler as the area around it, because a nested Pressable takes the touch for itself.
  const onLongPress = offered && (() => setIsOpen(true))
  const sheet = {comment: item, feedId, onClose: () => setIsOpen(false)}
  const openAuthor = () => openProfile(item.member_id)

  return (
    <View row testID="commentTI" style={styles.row}>
      <Pressable aria-label={`Profil ${item.member}`} onPress={openAuthor}>
        <MemberAvatar photo={item.member_photo} height={spacings.space40} />
      </Pressable>

      <LongPressArea
        accessible={false}
        tabIndex={-1}
        {...longPressOnEnter('Opsi komentar', onLongPress)}
        onLongPress={onLongPress}
        style={[styles.body, offered && styles.unselectable]}
      >
        <View style={[styles.bubble, item.sending && styles.unsettled]}>
          <Pressable onPress={openAuthor} onLongPress={onLongPress} style={styles.author}>
            <MemberName name={item.member} category={item.member_category} type="fs16fw600White" />
            {item.status_comment ? <Text type="fs14fw400White"> (diubah)</Text> : null}
          </Pressable>
          <MentionText text={item.description} />
        </View>
        <View row style={styles.underBubble}>
          {!isOwn && post && !isReadOnly(post) && (
            <TextLink
              text="Balas"
              type="fs14fw600DarkGrey"
              onPress={() => beginReply(feedId, item)}
            />
          )}
          <CommentStatusLine comment={item} feedId={feedId} />
        </View>
      </LongPressArea>

      {isOpen && offered === 'options' && <CommentOptionsSheet {...sheet} canEdit={isOwn} />}
      {isOpen && offered === 'resend' && <FailedCommentDialog {...sheet} />}
    </View>
  )
}

/**
 * `flexShrink` lets a long comment wrap beside the avatar instead of running past the edge of the
 * row.
 */
const styles = StyleSheet.create({
  row: {alignItems: 'flex-start', gap: spacings.space10},
  body: {flexShrink: 1, alignItems: 'flex-start', cursor: 'auto'},
  // A phone's browser would answer the long press by selecting a word.
  unselectable: {userSelect: 'none'},
  bubble: {
    maxWidth: '100%',
    gap: spacings.space2,
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space8,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundCard,
  },
  unsettled: {opacity: 0.6},
  author: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%'},
  underBubble: {
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space24,
    paddingHorizontal: spacings.space12,
  },
})
