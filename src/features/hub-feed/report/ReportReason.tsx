import {useLayoutEffect, useState} from 'react'
import {ScrollView} from 'react-native'

import {SHORT_FAILURE} from '@/core/api/envelope'
import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {images} from '@/ui/theme/images'

import {Apology, BottomButton, BottomButtons, Question, reportStyles} from './parts'
import {OtherReason, ReportReasonOptions} from './reasonInputs'
import type {ReportReasonItem} from './reportTimelineApi'
import {
  afPickedReportTimeline,
  afPostedReportTimeline,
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
  const [typed, setTyped] = useState('')
  const [isAsking, setAsking] = useState(false)
  const [hasCancelled, setCancelled] = useState(false)

  const otherReason = picked ? freeTextReason(picked, chosen) : undefined
  const words = typed.trim()
  const backLeads = outcome ? 'out' : words ? 'toQuestion' : 'toCategories'
  const leaveFlow = () => closeBothSteps(navigation)

  useLayoutEffect(() => {
    const ways = {
      out: () => closeBothSteps(navigation),
      toQuestion: () => setAsking(true),
      toCategories: goBack,
    }
    navigation.setOptions({headerLeft: () => <HeaderBackButton onPress={ways[backLeads]} />})
  }, [navigation, backLeads])

  function cancel() {
    if (!words) return leaveFlow()
    setCancelled(true)
    setAsking(true)
  }

  function discard() {
    setAsking(false)
    if (hasCancelled) leaveFlow()
    else goBack()
  }

  async function send({id_content_report_detail: idReportDetail}: ReportReasonItem) {
    const isFiled = await report.execute({idReportDetail, feedId, reportOther: words})
    // Whoever has left does not see the last page.
    if (!isFiled && !navigation.isFocused()) showSnackbar(SHORT_FAILURE)
  }

  if (outcome || !picked?.reasons.length) {
    return (
      <Screen edges={['bottom']}>
        <Apology text={outcome ?? 'Maaf, untuk saat ini opsi tidak tersedia.'} />
        {outcome ? <BottomButton text="Selesai" onPress={leaveFlow} /> : null}
      </Screen>
    )
  }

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
        onCancel={cancel}
        onSend={sendable && (() => void send(sendable))}
      />
      <ModalConfirmation
        visible={isAsking}
        isReverse
        image={images.iconWarn}
        headerText="Yakin untuk menghapus laporan ini?"
        negativeText="Batal"
        negativePress={() => setAsking(false)}
        positiveText="Ya, hapus"
        positivePress={discard}
        onRequestClose={() => setAsking(false)}
      />
    </Screen>
  )
}

/** In one move. Opened from a member's dashboard, the two steps are all that their stack holds. */
function closeBothSteps(navigation: Props['navigation']) {
  if (!navigation.isFocused()) return
  const {routes, index} = navigation.getState()
  const steps = routes[index - 1]?.name === 'ReportList' ? 2 : 1
  if (index >= steps) navigation.pop(steps)
  else navigation.getParent()?.goBack()
}
