import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {LINE_HEIGHT} from '../metrics'
import {mayExceedLines} from '../rules'
import {MentionText} from './MentionText'

type Props = {text: string; maxLines: number}

/**
 * Cuts a long text and offers "Selengkapnya" ("more"). Short texts are not measured, to keep the
 * feed fast.
 */
export function ExpandableText({postId, text, maxLines}: Props & {postId: string}) {
  if (!mayExceedLines(text, maxLines)) return <MentionText text={text} />
  return <MeasuredText key={postId + text} text={text} maxLines={maxLines} />
}

/** Each text needs its own `key`, which resets `form`. */
function MeasuredText({text, maxLines}: Props) {
  const [form, setForm] = useState<'plain' | 'cut' | 'whole'>('plain')
  // The extra line shows whether the text is too long. "Selengkapnya" takes the line's place.
  const limits = {plain: maxLines + 1, cut: maxLines, whole: undefined}

  function learnLines(count: number) {
    if (form === 'plain' && count > maxLines) setForm('cut')
  }

  return (
    <View>
      <MentionText text={text} numberOfLines={limits[form]} onLines={learnLines} />
      {form !== 'plain' && (
        <PressArea
          aria-expanded={form === 'whole'}
          hitSlop={spacings.space8}
          onPress={() => setForm(form === 'cut' ? 'whole' : 'cut')}
          style={styles.toggle}
        >
          {form === 'cut' && <Text type="fs16fw400White">...</Text>}
          <Text type="fs16fw600Primary">{form === 'cut' ? 'Selengkapnya' : 'Lebih sedikit'}</Text>
        </PressArea>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  toggle: {
    minHeight: LINE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacings.space4,
  },
})
