import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {aDashboardData, aProfileData} from '@/core/member/cells'
import {DoGetDashboard, DoGetListReview, DoGetProfile} from '@/core/member/tasks'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Header} from '@/shared/header/Header'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {useBriefPull} from '@/ui/list/useBriefPull'
import {spacings} from '@/ui/theme/metrics'

type Props = {
  /** Called on pull-to-refresh, to reload what this page doesn't load itself. */
  onReload?: () => void
  children: ReactNode
}

/** The frame of both dashboard designs. It loads the wallet and the purchases to review. */
export function DashboardPage({onReload, children}: Props) {
  const wallet = DoGetDashboard()
  const profile = DoGetProfile()
  const reviews = DoGetListReview()

  const isMissing = [useCellValue(aProfileData), useCellValue(aDashboardData)].includes(null)
  const hasFailed = isMissing && wallet.taskId !== 0 && !wallet.loading && !profile.loading

  function reloadWallet() {
    // The wallet's buttons need the profile, which says whether the member has a PIN.
    if (!readCell(aProfileData)) void profile.execute()
    void wallet.execute()
  }

  useMountEffect(() => {
    reloadWallet()
    void reviews.execute()
  })
  // A top-up may have been paid elsewhere in the meantime.
  useOnReturn(reloadWallet)

  const pull = useBriefPull(() => {
    reloadWallet()
    void reviews.execute()
    onReload?.()
  })

  return (
    <Screen edges={['top']}>
      <Header haveArrowBack headerText="Marketplace" />
      <ScrollView
        testID="marketDashboardTI"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh {...pull} />}
      >
        {hasFailed && <LoadFailure onRetry={reloadWallet} />}
        {children}
      </ScrollView>
      <HelpCenterFab customBottom={spacings.space72} />
    </Screen>
  )
}

// Leaves room below the last row, so that the help button does not cover it.
const styles = StyleSheet.create({content: {paddingBottom: spacings.space130}})
