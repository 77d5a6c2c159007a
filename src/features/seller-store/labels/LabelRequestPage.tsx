/*
 * Presents a service label to the seller and handles the store's request for it. Both exported
 * screens use the same page and differ only in the label, which selects the texts, the data to
 * read and the request to send. The standing that is read decides between the request form and the
 * status card. Sending a request reports back through `result`, whose outcome opens the dialog at
 * the end of the page.
 */
import {useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import {useFetched} from '@/core/query/useFetched'
import {Screen} from '@/ui/layout/Screen'
import {NextPageFailure} from '@/ui/list/ListView'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {useBriefPull} from '@/ui/list/useBriefPull'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {Benefits} from './components/Benefits'
import {Comparison} from './components/Comparison'
import {FeatureHeader, Terms} from './components/panels'
import {RequestForm} from './components/RequestForm'
import {RequestStatusBanner, RequestStatusCard} from './components/status'
import type {ServiceLabel} from './labelApi'
import {DoApplyForLabel, fetchLabelStanding, type RequestResult} from './labelState'
import {stageOf} from './rules'
import {LABEL_TEXTS} from './texts'

/**
 * The two screens take no props, because the label is fixed here and not read from the route.
 */
export const RequestInstant = () => <LabelRequestPage label="instant" />
export const RequestKilat = () => <LabelRequestPage label="kilat" />

/**
 * Explains the label Instant or Proses Kilat, and lets the store request it or shows the status of
 * the request.
 */
function LabelRequestPage({label}: {label: ServiceLabel}) {
  // Everything below follows from `label`: the texts, the read and the argument of the request.
  // The two screens thus cannot mix their data.
  const texts = LABEL_TEXTS[label]
  const read = useFetched(fetchLabelStanding(label))
  // Even a refused load may bring the store's sales count and success rate, which the form shows.
  const standing = read.data ?? read.refusedData
  // A missing standing is passed on as an undefined status. Without a stage, neither the banner
  // nor the status card is drawn.
  const stage = stageOf(standing?.status)
  // The form shows while the standing is not ready, which includes a failed load, and also for a
  // ready standing with status "0". Any other ready status hides it, and the status card takes its
  // place if there is a stage. After a failed load the form and the retry notice can therefore
  // appear together.
  const showsForm = read.status !== 'ready' || standing?.status === '0'

  // `apply.loading` goes to the form as `isSending`, and `execute` gets `result.tell` as the way
  // to report its outcome.
  const apply = DoApplyForLabel(label)
  // The dialog is visible exactly while `outcome` is defined, and `result.close` serves both the
  // "OK" button and a request to close. The function joins an outcome into one line: the title
  // "Terkirim" and the text "Mohon tunggu" become "Terkirim. Mohon tunggu".
  const result = useOutcomeDialog<RequestResult>(({title, text}) => `${title}. ${text}`)
  // Lets the banner at the top scroll to the end of the page, where the status card stands below
  // the long explanation.
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  // Pulling repeats the same read as the retry button, so a new status can appear without leaving
  // the page.
  const pull = useBriefPull(read.reload)

  return (
    <Screen edges={['bottom']}>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh {...pull} />}
      >
        {stage && <RequestStatusBanner stage={stage} onPress={() => page.current?.scrollToEnd()} />}
        <View style={styles.sections}>
          <FeatureHeader texts={texts} />
          <Benefits benefits={texts.benefits} />
          <Comparison texts={texts} />
          <Terms text={texts.terms} />
          {showsForm && (
            <RequestForm
              texts={texts}
              standing={standing}
              isSending={apply.loading}
              onRequest={() => void apply.execute(label, result.tell)}
            />
          )}
          {!showsForm && stage && (
            <RequestStatusCard texts={texts} stage={stage} reason={standing?.rejectReason} />
          )}
          {read.hasFailed && <NextPageFailure onRetry={read.reload} />}
        </View>
      </ScrollView>
      <ModalConfirmation
        visible={result.outcome !== undefined}
        onRequestClose={result.close}
        image={images.checkboxTransparent}
        headerText={result.outcome?.title}
        textDesc={result.outcome?.text}
        negativeText="OK"
        negativePress={result.close}
      />
    </Screen>
  )
}

/**
 * The gap and padding apply to the sections only. The banner lies outside this view and keeps the
 * full width.
 */
const styles = StyleSheet.create({sections: {gap: spacings.space24, padding: spacings.space16}})
