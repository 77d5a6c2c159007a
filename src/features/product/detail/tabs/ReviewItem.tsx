/*
 * Draws one review: stars, its text, and a line with the writer's name and the review's age,
 * beside a button whose sheet offers to report it. Each instance holds its own menu state, so
 * opening one menu leaves the other reviews alone.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {toDateFromNow} from '@/core/format/relativeTime'
import {useNow} from '@/core/hooks/useNow'
import {pushRoute} from '@/core/navigation/openRoute'
import {ReviewStar} from '@/shared/product/ReviewStar'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ReviewRecord} from '../productDetailApi'
import {ActionIcon} from '../sections/ActionIcon'
import {useAsMember} from '../useAsMember'

const GAP = ' '.repeat(8)

export function ReviewItem({review}: {review: ReviewRecord}) {
  const asMember = useAsMember()
  const [isMenuOpen, setMenuOpen] = useState(false)
  // Handed over as a function, so that the hook can work out the age anew instead of holding one
  // fixed text.
  const age = useNow(() => toDateFromNow(review.created))

  // The menu closes before the member check, so that it isn't still open when the user comes back
  // from the report or from signing in.
  function report() {
    setMenuOpen(false)
    asMember(() => pushRoute('ReportReasonProduct', {title: 'Laporkan Review'}))
  }

  // The ternary gives null for an empty description. With `&&` the empty string itself would
  // become a child of the `View`, where React Native doesn't accept bare text.
  return (
    <View row separatorDarkGrey testID="reviewTI">
      <View flex gap={spacings.space4} paddingVertical={spacings.space12}>
        <ReviewStar rating={Number(review.review_rating)} />
        {review.review_description ? (
          <Text type="fs14fw700White">{review.review_description}</Text>
        ) : null}
        <Text type="fs14fw400DarkGrey">{review.member_name + GAP + age}</Text>
      </View>
      <ActionIcon icon="iconThreeDots" aria-label="Menu ulasan" onPress={() => setMenuOpen(true)} />
      <ModalView visible={isMenuOpen} headerText="Menu" onRequestClose={() => setMenuOpen(false)}>
        <Pressable onPress={report} style={styles.entry}>
          <Icon name="iconReport" size={spacings.space20} />
          <Text type="fs16fw600White">Laporkan</Text>
        </Pressable>
      </ModalView>
    </View>
  )
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space6,
  },
})
