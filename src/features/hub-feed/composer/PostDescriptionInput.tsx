/*
 * The text part of the composer: a reminder, the field with its suggestions for mentions, and the
 * counter. Each change goes from the field through the mention hook into the post's draft, and the
 * field and the counter read it back from there. So a text that is set in the draft from
 * elsewhere, such as a loaded edit, appears here too.
 */
import {useRef, type ComponentRef} from 'react'
import {StyleSheet, TextInput} from 'react-native'

import {useFocusSoon} from '@/core/hooks/useFocusSoon'
import {growsWithText, noFocusRing} from '@/ui/browserManners'
import {useIsLocked} from '@/ui/form/LockedFields'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MentionSuggestions} from '../mentions/MentionSuggestions'
import {useMentions} from '../mentions/useMentions'
import {changeDraft} from './state/postDraft'
import {lengthOf, MOST_LETTERS} from './state/rules'
import {useDraft, useComposer} from './useDraft'

const PLACEHOLDER = 'Apa yang sedang kamu pikirkan...'

export const PostDescriptionInput = () => (
  <View gap={spacings.space10}>
    <View row alignItems="center" gap={spacings.space4}>
      <Icon name="iconInfoBlue" size={spacings.space16} />
      <Text type="fs14fw700PrimaryBlue"> Jangan lupa isi teksnya dulu ya</Text>
    </View>
    <View style={styles.box}>
      <PostTextField />
      <LetterCounter />
    </View>
  </View>
)

function PostTextField() {
  const {postId, isForMedia} = useComposer()
  const value = useDraft(({text}) => text)
  const limit = useDraft(draft => lengthOf(draft).limit)
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const {textInputProps, triggers, moveCaretToEnd, mentionState} = useMentions({
    value,
    onChange: text => changeDraft(postId, {text}),
  })
  // A composer that was opened for media does not take the focus. Otherwise the caret goes behind
  // the existing words, so that an edit continues at their end.
  useFocusSoon(!isForMedia, () => {
    field.current?.focus()
    moveCaretToEnd()
  })

  // `textInputProps` is spread last and wins over props of the same name before it. While a
  // mention is being typed, the field stops filling the box, so that the suggestions stand right
  // below the text.
  return (
    <>
      <TextInput
        ref={field}
        multiline
        aria-label={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        placeholderTextColor={colors.darkGrey}
        // A chosen mention can exceed the limit. Android would cut off what exceeds `maxLength`.
        maxLength={Math.max(limit, mentionState.plainText.length)}
        readOnly={useIsLocked()}
        style={[styles.input, !triggers.mention.keyword && styles.filling]}
        {...textInputProps}
      />
      {triggers.mention.keyword ? (
        <View style={styles.suggestions}>
          <MentionSuggestions {...triggers.mention} />
        </View>
      ) : null}
    </>
  )
}

/**
 * Turns red when the count reaches `MOST_LETTERS`, not first when it exceeds it.
 */
function LetterCounter() {
  const letters = useDraft(draft => lengthOf(draft).letters)

  return (
    <Text type={letters < MOST_LETTERS ? 'fs12fw600White' : 'fs12fw600Red'} style={styles.counter}>
      {`${letters}/${MOST_LETTERS}`}
    </Text>
  )
}

/**
 * The automatic top margin of `counter` keeps it at the bottom of the box, also while the
 * suggestions are open and the field does not grow.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: spacings.space300,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  input: {
    ...fontType.fs16fw400White,
    padding: spacings.space16,
    textAlignVertical: 'top',
    ...noFocusRing,
    ...growsWithText,
  },
  filling: {flexGrow: 1},
  suggestions: {marginHorizontal: spacings.space8},
  counter: {marginTop: 'auto', alignSelf: 'flex-end', padding: spacings.space10},
})
