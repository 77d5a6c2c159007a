/*
 * Lets the member choose a reason or write one, sends the report, and shows the result on the same
 * page. What is drawn follows from cells kept for each post: the previous step fills `picked`, the
 * sending task sets `outcome`, and the typed words outlive the page. The chosen reason is plain
 * state, so it is gone once the page closes.
 */
import {StackActions} from '@react-navigation/native'
import {useLayoutEffect, useState} from 'react'
import {ScrollView} from 'react-native'

import {SHORT_FAILURE} from '@/core/api/envelope'
import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useLeaveGuard} from '@/core/navigation/useLeaveGuard'
import {showSnackbar} from '@/core/snackbar'
import {resetCell} from '@/core/state/cells'
import {useCell, useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {images} from '@/ui/theme/images'

import {Apology, BottomButtons, OutcomeButtons, Question, reportStyles} from './parts'
import {OtherReason, ReportReasonOptions} from './reasonInputs'
import type {ReportReasonItem} from './reportTimelineApi'
import {
  afPickedReportTimeline,
  afPostedReportTimeline,
  afReportWords,
  DoAddReportTimeline,
} from './reportTimelineState'
import {freeTextReason} from './rules'

type Props = ScreenProps<'ReportReason'>

/** The second step of reporting a post: a reason or the member's own words, and then the result. */
export function ReportReason({route, navigation}: Props) {
  const feedId = route.params?.timelineId ?? ''
  const picked = useCellValue(afPickedReportTimeline(feedId))
  const outcome = useCellValue(afPostedReportTimeline(feedId))
  const report = DoAddReportTimeline(feedId)
  const [chosen, setChosen] = useState<ReportReasonItem>()
  const [typed, setTyped] = useCell(afReportWords(feedId))

  // The reason under which the member's own words are filed, or undefined while a listed reason is
  // to be chosen.
  const otherReason = picked ? freeTextReason(picked, chosen) : undefined
  const isWriting = otherReason !== undefined && !outcome
  const words = isWriting ? typed.trim() : ''
  // Leaving raises the question just for unsent words. Blanks don't count, and neither does a
  // report on its way: if that fails, its words are still in the cell.
  const guard = useLeaveGuard(() => words !== '' && !report.loading)
  const leaveFlow = () => closeBothSteps(navigation)

  // Once there is an outcome, one step back would land on the categories again, so the header's
  // button then closes both steps. A layout effect swaps the button before the page is painted.
  useLayoutEffect(() => {
    const onBack = outcome ? () => closeBothSteps(navigation) : goBack
    navigation.setOptions({headerLeft: () => <HeaderBackButton onPress={onBack} />})
  }, [navigation, outcome])

  // The cell outlives the page, so the words must be cleared here, or the next visit would show
  // them again.
  function discard() {
    setTyped('')
    guard.goOn()
  }

  // For a listed reason `words` is empty, and `postReport` then leaves the field out.
  async function send({id_content_report_detail: idReportDetail}: ReportReasonItem) {
    const isFiled = await report.execute({idReportDetail, feedId, reportOther: words})
    // A member who has left this page learns of a failure from a message.
    if (!isFiled && !navigation.isFocused()) showSnackbar(SHORT_FAILURE)
  }

  // This comes before the form, because `picked` stays set after sending. A retry resets the
  // outcome, and the form returns with `chosen` and the words, as the page was mounted all along.
  if (outcome) {
    return (
      <Screen edges={['bottom']}>
        <Apology text={outcome.text} />
        <OutcomeButtons
          onDone={leaveFlow}
          onRetry={outcome.isFiled ? undefined : () => resetCell(afPostedReportTimeline(feedId))}
        />
      </Screen>
    )
  }
  // Covers both a cell that was not filled and a category whose reasons failed to load.
  if (!picked?.reasons.length) {
    return (
      <Screen edges={['bottom']}>
        <Apology text="Maaf, untuk saat ini opsi tidak tersedia." />
      </Screen>
    )
  }

  // Own words need more than blanks: "  " is trimmed to "", which leaves nothing to send and
  // disables the button.
  const sendable = otherReason ? (words ? otherReason : undefined) : chosen
  return (
    <Screen edges={['bottom']}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={reportStyles.page}>
        {otherReason ? (
          <OtherReason text={typed} onChange={setTyped} />
        ) : (
          <>
            <Question text={`Mengapa ${picked.category.keterangan || 'melaporkan ini'}?`} />
            {picked.reasons.map(item => (
              <ReportReasonOptions
                key={item.id_content_report_detail}
                item={item}
                isChosen={item === chosen}
                onPress={() => setChosen(item === chosen ? undefined : item)}
              />
            ))}
          </>
        )}
      </ScrollView>
      <BottomButtons
        loading={report.loading}
        onCancel={leaveFlow}
        onSend={sendable && (() => void send(sendable))}
      />
      <ModalConfirmation
        visible={guard.isAsking}
        isReverse
        image={images.iconWarn}
        headerText="Yakin untuk menghapus laporan ini?"
        negativeText="Batal"
        negativePress={guard.stay}
        positiveText="Ya, hapus"
        positivePress={discard}
        onRequestClose={guard.stay}
      />
    </Screen>
  )
}

/** Closes this step of the report, and `ReportList` if that is below. */
function closeBothSteps(navigation: Props['navigation']) {
  // A press that comes after the page has lost focus must not pop further pages.
  if (!navigation.isFocused()) return
  // With the routes start, `ReportList`, `ReportReason`, `index` is 2 and `steps` is 2, so
  // `pop(2)` uncovers the start. With `ReportList` at the bottom, `index` is 1, too few for two
  // steps, and the stack around this one is popped instead.
  const {routes, index} = navigation.getState()
  const steps = routes[index - 1]?.name === 'ReportList' ? 2 : 1
  if (index >= steps) navigation.pop(steps)
  // Outside the hub, the report has a stack of its own, which closes as a whole.
  else {
    const holder = navigation.getParent()
    // Without `target`, `guard.goOn()` would repeat this move in the report's own stack.
    holder?.dispatch({...StackActions.pop(), target: holder.getState().key})
  }
}
