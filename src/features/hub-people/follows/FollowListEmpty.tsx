/*
 * Fills a follower or following list that has no rows. The words depend on whether a search is
 * active, which list it is and whose it is. Only on the viewer's own list is there a button, which
 * leads to recommended members or first to the hub's onboarding.
 */
import {StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import {openRoute, popToMainTabs} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {spacings} from '@/ui/theme/metrics'

import type {FollowListState} from './useFollowList'

/**
 * The keys double as the allowed values of `name`. For an owner called Sari, 'Follower' gives
 * "Belum ada yang mengikuti Sari".
 */
const TITLES = {
  Follower: {
    own: 'Belum ada yang mengikuti kamu',
    of: (owner: string) => `Belum ada yang mengikuti ${owner}`,
  },
  Following: {
    own: 'Kamu belum mengikuti siapapun',
    of: (owner: string) => `${owner} belum mengikuti siapapun`,
  },
}

export type FollowListEmptyProps = {
  name: keyof typeof TITLES
  state: FollowListState
  /** Whether "Lihat Rekomendasi" may lead to the hub's onboarding. */
  isDashboard?: boolean
}

export function FollowListEmpty({name, state, isDashboard}: FollowListEmptyProps) {
  const {ownerId, isOwn, search} = state
  const owner = useCellValue(afMemberDashboardProfileTimeline(ownerId))
  // Returns only after the hook above, which has to run on every render. A search without results
  // says nothing about follows, so it gets neither the titles nor the button.
  if (search) return <Empty picture="pobmonOops" title="Pencarian tidak ditemukan" />

  function openRecommendations() {
    // The profile is read at the press, not at render, so the decision uses its latest state.
    // Without `isDashboard`, the recommendations open even for a member who still needs
    // onboarding.
    if (isDashboard && needsHubOnboarding(readCell(aProfileData))) {
      popToMainTabs()
      openRoute('DeDarUriza')
    } else {
      openHubRoute('AllFollowRecommendation')
    }
  }

  return (
    <Empty
      picture="pobmonOops"
      title={isOwn ? TITLES[name].own : TITLES[name].of(owner?.member_name || 'Pobbler ini')}
      text="Yuk mulai ikuti dan berinteraksi dengan Pobblers lainnya"
    >
      {isOwn && (
        <Button
          preset="button50activesuccess"
          text="Lihat Rekomendasi"
          onPress={openRecommendations}
          style={styles.button}
        />
      )}
    </Empty>
  )
}

const styles = StyleSheet.create({button: {alignSelf: 'stretch', marginTop: spacings.space12}})
