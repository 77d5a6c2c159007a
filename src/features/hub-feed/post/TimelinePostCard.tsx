import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openPost} from '../state/postPage'
import {TimelinePostActions} from '../actions/TimelinePostActions'
import {TimelinePostStats} from '../actions/TimelinePostStats'
import {afPostingTimelineData, isReadOnly} from '../state/posts'
import {TimelinePostContent} from './TimelinePostContent'

/**
 * A post in a feed. Its parts get `post` as a prop: if they read the cell themselves, each would
 * render twice when the list reuses a row.
 */
export function TimelinePostCard({id}: {id: string}) {
  const post = useCellValue(afPostingTimelineData(id))
  if (!post || isReadOnly(post)) return null
  if (post.reported) return <ReportConfirmation />

  return (
    // Keyboards and screen readers can't press the card, since it contains buttons. They open the
    // post's page with the button "Komentar".
    <Pressable
      role="article"
      accessible={false}
      tabIndex={-1}
      testID="postCardTI"
      onPress={() => openPost(id)}
      style={styles.card}
    >
      <TimelinePostContent post={post} />
      <TimelinePostStats post={post} />
      <TimelinePostActions post={post} />
    </Pressable>
  )
}

function ReportConfirmation() {
  return (
    <View style={[styles.card, styles.confirmation]}>
      <Icon name="iconCheckGreen" size={spacings.space56} />
      <Text type="fs18fw700White">Post berhasil dilaporkan</Text>
      <Text center type="fs14fw500DarkGrey">
        Laporanmu telah kami terima dan akan segera diproses
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    // Stops the card from fading when it is touched. Otherwise it would flicker at each scroll.
    opacity: 1,
    backgroundColor: colors.backgroundProduct,
    borderBottomWidth: spacings.space8,
    borderBottomColor: colors.background,
  },
  confirmation: {alignItems: 'center', gap: spacings.space8, padding: spacings.space24},
})
