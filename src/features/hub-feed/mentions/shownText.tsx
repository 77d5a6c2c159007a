/*
 * Draws the content of a text field as nested pieces of text, one for each parsed part. The
 * children carry the text, so no `value` is returned, unlike in a browser.
 */
import {StyleSheet, Text, type TextInputProps} from 'react-native'

import {patternsConfig} from '@/core/format/hubText'
import {colors} from '@/ui/theme/colors'

import type {MentionState} from './markup'

/** Props for a text field that shows mentions and links in colour. */
export const shownText = ({parts}: MentionState): Pick<TextInputProps, 'children' | 'value'> => ({
  children: (
    <Text>
      {parts.map((part, index) => (
        <Text key={`${index}-${part.kind}`} style={styles[part.kind]}>
          {part.text}
        </Text>
      ))}
    </Text>
  ),
})

/**
 * The keys must cover each `kind` of a part, since that is how a style is looked up.
 */
const styles = StyleSheet.create({
  plain: {},
  mention: {color: colors.primary},
  link: patternsConfig.url.textStyle,
})
