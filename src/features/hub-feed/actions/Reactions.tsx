/*
 * Sums up a post's reactions as a few small icons and a total, and opens a dialog with the count
 * of each kind. Both views read the same `reaction_list` of the post, so an open dialog follows
 * the post when its reactions change.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {ModalView} from '@/ui/modal/ModalView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ReactionSummaryItem, TimelinePost} from '../state/types'
import {useSheetOf} from './useSheetOf'

/**
 * Limits only the icons. The total beside them still counts all reactions, and the dialog lists
 * every kind.
 */
const ICONS_ON_CARD = 3

/** The icons and the number of a post's reactions. A press lists every kind with its count. */
export function Reactions({post}: {post: TimelinePost}) {
  // Called before the early return, since React needs the same hooks in the same order on each
  // render, also when the last reaction disappears.
  const summary = useSheetOf(post.id)
  const kinds = post.reaction_list
  if (kinds.length === 0) return null

  // The list is cut before images are checked, so a kind without an image uses up a place: if the
  // second of five kinds has none, two icons appear.
  return (
    <>
      <PressArea
        aria-label={`${post.reaction_count} reaksi`}
        onPress={summary.open}
        style={styles.total}
      >
        {kinds
          .slice(0, ICONS_ON_CARD)
          .map(({image}, place) =>
            image ? <Image key={place} source={{uri: image}} style={styles.smallIcon} /> : null,
          )}
        <Text type="fs14fw500DarkGrey" style={styles.count}>
          {post.reaction_count}
        </Text>
      </PressArea>
      {summary.isOpen && <ReactionSummary kinds={kinds} onClose={summary.close} />}
    </>
  )
}

/**
 * Each kind is a single accessible element that is read as name and count, because the name isn't
 * visible in the dialog.
 */
function ReactionSummary({kinds, onClose}: {kinds: ReactionSummaryItem[]; onClose: () => void}) {
  return (
    <ModalView
      visible
      header
      isCenter
      label="Reaksi"
      onRequestClose={onClose}
      style={styles.dialog}
    >
      <View row wrap marginTop={spacings.space16}>
        {kinds.map(({name, image, counter}, place) => (
          <View key={place} accessible aria-label={`${name}: ${counter}`} style={styles.kind}>
            <Image source={{uri: image}} style={styles.icon} />
            <Text type="fs14fw600White">{counter}</Text>
          </View>
        ))}
      </View>
    </ModalView>
  )
}

/**
 * At a width of 20%, five kinds fit in a row of the dialog.
 */
const styles = StyleSheet.create({
  total: {flexDirection: 'row', alignItems: 'center', gap: spacings.space2},
  count: {paddingHorizontal: spacings.space4},
  smallIcon: {width: spacings.space18, height: spacings.space18},
  dialog: {marginHorizontal: spacings.space16},
  kind: {
    width: '20%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space4,
    paddingVertical: spacings.space8,
  },
  icon: {width: spacings.space26, height: spacings.space26},
})
