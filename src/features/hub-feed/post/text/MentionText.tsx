/*
 * Draws marked-up text as one outer `Text` with the mentions and links nested in it, so that they
 * wrap together with the words around them. A press on such a piece goes to `open`, which leads to
 * a profile or to a web address.
 */
import {StyleSheet} from 'react-native'

import {urlOpener} from '@/platform/links/urlOpener'
import {openProfile} from '@/shared/hub/hubRoutes'
import {Text} from '@/ui/Text'

import {parseMarkup, type Part} from '../../mentions/markup'
import {webAddressOf} from '../../video/rules'
import {LINE_HEIGHT} from '../metrics'
import {lineProps} from './lineProps'

type Props = {text: string; numberOfLines?: number; onLines?: (count: number) => void}

/** The text of a post or a comment, in which mentions and links can be pressed. */
export function MentionText({text, numberOfLines, onLines}: Props) {
  // On the web, `lineProps` limits the height through `style`. It is taken apart here and merged
  // below, because the `style` prop after the spread would otherwise replace it.
  const {style, ...lines} = lineProps(numberOfLines, onLines)

  return (
    <Text type="fs16fw400White" {...lines} style={[styles.text, style]}>
      {parseMarkup(text).parts.map(part =>
        part.kind === 'plain' ? (
          part.text
        ) : (
          <Text key={part.start} type="fs16fw400Primary" onPress={() => open(part)}>
            {part.text}
          </Text>
        ),
      )}
    </Text>
  )
}

function open(part: Part) {
  if (part.kind === 'mention') return openProfile(part.id)
  // A link for which no address comes back does nothing when pressed.
  const address = webAddressOf(part.text)
  if (address) void urlOpener.tryOpen(address)
}

const styles = StyleSheet.create({text: {lineHeight: LINE_HEIGHT}})
