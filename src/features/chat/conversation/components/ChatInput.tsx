/*
 * Offers two ways to fill in a message, typing and tapping a template. Both write to `aTextChat`,
 * so a tapped template shows up in the composer without any props between the two components.
 * `onSend` gets no text, which leaves the cell as the place to read it from.
 */
import {StyleSheet} from 'react-native'

import {writeCell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {Composer} from '@/shared/chat/Composer'
import {keepFocus} from '@/ui/browserManners'
import {Pressable} from '@/ui/buttons/Pressable'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

import {defaultTemplateText} from '../../api'
import {aTextChat} from '../../conversationState'

/** The text is read here and not in the screen, so that typing redraws nothing else. */
export function ChatInput({onSend}: {onSend: () => void}) {
  const [text, setText] = useCell(aTextChat)
  // Text of spaces alone trims to '' and raises no warning.
  useUnloadWarning(text.trim() !== '')

  return (
    <Composer value={text} onChangeText={setText} onSend={onSend} placeholder="Tulis pesan..." />
  )
}

/**
 * A tap adds to what is typed: 'Halo' becomes 'Halo Siap kak.', and an empty text gains a leading
 * space. Writing through a function gives access to the current text without subscribing to it, so
 * typing does not redraw the chips. With "handled", a tap on a chip does not close the keyboard.
 */
export function ChatTemplateChips() {
  return (
    <SidewaysRow keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
      {defaultTemplateText.map(template => (
        <Pressable
          {...keepFocus}
          key={template}
          onPress={() => writeCell(aTextChat, typed => `${typed} ${template}`)}
          style={styles.chip}
        >
          <Text type="fs14fw500Primary">{template}</Text>
        </Pressable>
      ))}
    </SidewaysRow>
  )
}

const styles = StyleSheet.create({
  chips: {gap: spacings.space8, paddingHorizontal: spacings.space16, paddingTop: spacings.space6},
  chip: {
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space6,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: radius.round16,
  },
})
