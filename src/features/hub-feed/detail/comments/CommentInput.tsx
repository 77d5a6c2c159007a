/*
 * The bar below a post where the member writes or edits a comment. `useCommentDraft` owns the text
 * and whether it is being edited, saved or may be sent. `useMentions` works on that text and
 * yields the suggestions and the plain text, which the growing field and the length limit use.
 * Keyboard and button both end in `draft.submitComment`, so a rule about sending belongs there and
 * not in the button. Focus can also be requested from elsewhere, through a cell of the post.
 */
import {StyleSheet, TextInput} from 'react-native'

import {useFocusSoon} from '@/core/hooks/useFocusSoon'
import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useCell} from '@/core/state/useCell'
import {useGrowingField} from '@/shared/chat/useGrowingField'
import {keepFocus, noFocusRing} from '@/ui/browserManners'
import {PressArea} from '@/ui/buttons/PressArea'
import {TextLink} from '@/ui/buttons/TextLink'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {percentOfHeight, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {afCommentTimelineFocus} from '../../state/postPage'
import {MentionSuggestions} from '../../mentions/MentionSuggestions'
import {useMentions} from '../../mentions/useMentions'
import {maxCommentLength} from '../rules'
import {useCommentDraft} from './useCommentDraft'

/** Writes a new comment, or edits one of the member's own. */
export function CommentInput({feedId, onSent}: {feedId: string; onSent: () => void}) {
  const draft = useCommentDraft(feedId, onSent)
  // Changes to the text go through the mentions into the draft, so the draft remains the only
  // place where it is stored.
  const mentions = useMentions({value: draft.text, onChange: draft.setText})
  const {plainText} = mentions.mentionState
  // `ref` is taken out so that `field` can also be used for focusing below. The other props are
  // spread onto the input.
  const {ref: field, ...growing} = useGrowingField(plainText, draft.submitComment)
  const [wantsFocus, setWantsFocus] = useCell(afCommentTimelineFocus(feedId))
  // `useIsOnScreen` has to come first: after the `&&` it would be skipped while saving, and React
  // needs the same hooks on every drawing.
  const canTakeFocus = useIsOnScreen() && !draft.isSaving

  // A request made while the page is covered or the draft is being saved stays in the cell until
  // the field can take it. It is cleared only after focusing, so it is answered once and doesn't
  // steal the focus later.
  useFocusSoon(wantsFocus && canTakeFocus, () => {
    field.current?.focus()
    mentions.moveCaretToEnd()
    setWantsFocus(false)
  })

  // The mention props are spread after the growing ones and win where both set the same prop. The
  // props written out below them win over both. `keepFocus` is there so that pressing the button
  // doesn't take the focus from the field.
  return (
    <View style={styles.bar}>
      <MentionSuggestions
        {...mentions.triggers.mention}
        isReverseBackground
        maxHeight={percentOfHeight(30)}
      />
      {draft.isEditing && <EditCommentBanner onCancel={draft.cancelEdit} />}
      <View row style={styles.row}>
        <TextInput
          ref={field}
          multiline
          {...growing}
          {...mentions.textInputProps}
          aria-label="Tulis Komentar"
          placeholder="Tulis Komentar"
          placeholderTextColor={colors.darkGrey}
          selectionColor={colors.primary}
          keyboardType="visible-password"
          enterKeyHint="send"
          maxLength={maxCommentLength(plainText)}
          // A failed edit is put back into the field, and would replace what was typed meanwhile.
          readOnly={draft.isSaving}
          style={styles.field}
        />
        <PressArea
          {...keepFocus}
          aria-label={draft.isEditing ? 'Simpan' : 'Kirim'}
          disabled={!draft.isSendable}
          onPress={draft.submitComment}
          style={[styles.send, draft.isSendable && styles.live]}
        >
          <Icon name={draft.isEditing ? 'iconSave' : 'iconSendWhite'} size={spacings.space25} />
        </PressArea>
      </View>
    </View>
  )
}

/**
 * Tells the member that the field holds an old comment, and offers the way out of the edit without
 * saving.
 */
const EditCommentBanner = ({onCancel}: {onCancel: () => void}) => (
  <View row style={styles.banner}>
    <Text type="fs14fw600White">Mengubah Komentar</Text>
    <TextLink text="Cancel" type="fs14fw600PrimaryPurple" onPress={onCancel} />
  </View>
)

/**
 * The button is as tall as the field's minimum height, so they line up for a single line. When the
 * field grows, up to `space120`, `flex-end` keeps the button at the bottom. `minWidth: 0` lets the
 * field shrink in a browser, where an input otherwise keeps a width of its own.
 */
const styles = StyleSheet.create({
  bar: {borderTopWidth: 1, borderTopColor: colors.backgroundImage},
  banner: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space6,
    backgroundColor: colors.backgroundInput,
  },
  row: {
    alignItems: 'flex-end',
    gap: spacings.space10,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
  },
  field: {
    ...fontType.fs16fw400White,
    ...noFocusRing,
    flex: 1,
    minWidth: 0,
    minHeight: spacings.space46,
    maxHeight: spacings.space120,
    paddingHorizontal: spacings.space14,
    paddingVertical: spacings.space13,
    textAlignVertical: 'center',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundInput,
  },
  send: {
    width: spacings.space46,
    height: spacings.space46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  live: {backgroundColor: colors.primaryPurple},
})
