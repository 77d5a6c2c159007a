/*
 * Shows the categories under which a post can be reported, and loads the reasons of the one that
 * is pressed. The loading task stores the category together with its reasons in a cell for the
 * post's id, and `ReportReason` reads that cell. The route therefore carries just the id, and the
 * next page must not open before the task has finished.
 */
import {useState} from 'react'
import {ActivityIndicator, ScrollView} from 'react-native'

import {goBack, pushRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {PressArea} from '@/ui/buttons/PressArea'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import {Apology, BottomButton, Question, reportStyles} from './parts'
import type {ReportCategoryItem} from './reportTimelineApi'
import {DoGetReportReasonTimeline, fetchReportList} from './reportTimelineState'

/** The first step of reporting a post: its category. */
export function ReportList({route, navigation}: ScreenProps<'ReportList'>) {
  const timelineId = route.params?.timelineId ?? ''
  const list = useFetched(fetchReportList())
  const reasons = DoGetReportReasonTimeline(timelineId)
  // `reasons.loading` tells that some category is loading; this id tells which row shows the
  // spinner.
  const [askingId, setAskingId] = useState<string>()
  const categories = list.data ?? []

  async function pick(category: ReportCategoryItem) {
    // A press during a load is dropped, so the first pick wins. A category without an id has no
    // reasons to ask for.
    if (!category.id || reasons.loading) return
    setAskingId(category.id)
    const isPicked = await reasons.execute(timelineId, category)
    setAskingId(undefined)
    // The member may have gone back while the reasons loaded, and then no page may be pushed.
    // Failed reasons still open the next step: the task stores an empty list and gives true.
    if (isPicked && navigation.isFocused()) pushRoute('ReportReason', {timelineId})
  }

  // A failure takes over the page just when there are no categories to show. An empty list that
  // loaded well gets the apology, without a retry.
  if (categories.length === 0 && list.status !== 'loading') {
    return (
      <Screen edges={['bottom']}>
        {list.status === 'failed' ? <LoadFailure onRetry={list.reload} /> : <Apology />}
      </Screen>
    )
  }

  return (
    <Screen edges={['bottom']}>
      <ScrollView
        refreshControl={<PullToRefresh refreshing={list.isFetching} onRefresh={list.reload} />}
        contentContainerStyle={reportStyles.page}
      >
        <Question text="Mengapa kamu melaporkan ini?" />
        {categories.map((item, place) => (
          <ReportOption key={place} item={item} loading={item.id === askingId} onPick={pick} />
        ))}
      </ScrollView>
      <BottomButton text="Batalkan" onPress={goBack} />
    </Screen>
  )
}

type OptionProps = {
  item: ReportCategoryItem
  loading: boolean
  onPick: (item: ReportCategoryItem) => void
}

function ReportOption({item, loading, onPick}: OptionProps) {
  return (
    <PressArea aria-busy={loading} onPress={() => void onPick(item)} style={reportStyles.row}>
      <Text wrap type="fs14fw600White">
        {item.keterangan}
      </Text>
      {loading ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <Icon name="iconArrowRightWhite" size={spacings.space16} />
      )}
    </PressArea>
  )
}
