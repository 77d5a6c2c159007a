/*
 * Ends the comment list with a placeholder, a failure or the count, with a button for more. The
 * choice rests on three things: the load status in the page's cell, the number of comments shown
 * and the post's total. The early returns are tried in order, so their order is part of the logic.
 * Every load, whether from a press, a retry or the return to the page, goes through `loadMore`.
 */
import {StyleSheet} from 'react-native'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {useCellValue} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {NextPageFailure} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {display, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {afTimelineCommentPage, DoGetTimelineCommentList} from '../state/commentList'

type Props = {feedId: string; shownComments: number; total: number; isSending: boolean}

/** How many comments are shown, and a button that loads more. */
export function CommentListFooter({feedId, shownComments, total, isSending}: Props) {
  const {status} = useCellValue(afTimelineCommentPage(feedId))
  const nextPage = DoGetTimelineCommentList()
  const loadMore = () => nextPage.execute(feedId)
  const isLoading = status === 'loading'
  const hasFailed = status === 'failed'
  // With 7 shown of 12 there are more, with 12 of 12 there are not.
  const hasMore = total > shownComments

  // The comments can't load if the session has ended. The member returns here after signing in.
  useOnReturn(() => {
    if (hasFailed) void loadMore()
  })

  // While a comment is being sent the count is about to change, so a placeholder stands in for it.
  // The same goes for a load with a total of 0, where "0 dari 0" might soon prove wrong.
  if (isSending || (isLoading && total === 0)) return <CountShimmer />
  // Doesn't check `total`, which may be outdated: even if it is 0, there may be comments that
  // failed to load.
  if (hasFailed && shownComments === 0) return <NextPageFailure onRetry={loadMore} />
  // The larger placeholder is only for a first load that is expected to bring comments. When later
  // pages load, the rows above stay and the button is dimmed.
  if (isLoading && hasMore && shownComments === 0) return <FirstPageShimmer />

  // After a failure the button stays even if `total` promises nothing more, as it is the only way
  // here to try again. It is disabled during a load, so that a second press can't ask for the same
  // page twice.
  return (
    <View alignItems="center">
      {hasFailed && (
        <Text center type="fs14fw500DarkGrey">
          {GENERAL_FAILURE}
        </Text>
      )}
      {(hasMore || hasFailed) && (
        <PressArea
          disabled={isLoading}
          onPress={loadMore}
          style={[styles.more, isLoading && styles.waiting]}
        >
          <Text type="fs14fw400DarkGrey" underline>
            lihat komentar lainnya
          </Text>
        </PressArea>
      )}
      <Text type="fs12fw400DarkGrey">{`Menampilkan ${shownComments} dari ${total} komentar`}</Text>
    </View>
  )
}

const CountShimmer = () => (
  <Shimmer width={spacings.space150} height={spacings.space14} style={styles.centred} />
)

/**
 * Stands for one comment, a round picture and its text, with the count below.
 */
const FirstPageShimmer = () => (
  <>
    <View row gap={spacings.space10}>
      <Icon name="illustrationStoreFrameProgress" size={spacings.space40} />
      <Shimmer
        width={display.halfScreenWidth}
        height={spacings.space50}
        borderRadius={radius.round12}
      />
    </View>
    <CountShimmer />
  </>
)

const styles = StyleSheet.create({
  more: {paddingHorizontal: spacings.space24, paddingVertical: spacings.space12},
  waiting: {opacity: 0.4},
  centred: {alignSelf: 'center'},
})
