/*
 * Settles whose profile the page is about, then shows that member's header, achievements and menu.
 * The id comes from the route or else from the signed-in member's cell, and is empty while neither
 * knows one. The body hands it to useProfileLoad, whose status picks the one block shown above the
 * cards, and whose refresh serves both the pull gesture and the retry button.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {sMemberId} from '@/core/member/cells'
import type {ScreenProps} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {Header} from '@/shared/header/Header'
import {ProfileHeaderShimmer} from '@/shared/hub/profileHeader/ProfileHeaderShimmer'
import {AwaitProfile} from '@/shared/store/AwaitProfile'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AchievementCard} from './AchievementCard'
import {ProfileDashboardHeader} from './header/ProfileDashboardHeader'
import {OtherProfileMenu} from './OtherProfileMenu'
import {useProfileLoad} from './useProfileLoad'

/** A member's profile, by default that of the signed-in member. */
export function Profile(props: ScreenProps<'Profile'>) {
  const viewerId = useCellValue(sMemberId)
  // An empty id in the route falls back to the viewer too, which `??` would not do.
  const memberId = props.route.params?.memberId || viewerId

  // The key remounts the body when the id changes, for instance from '' to the viewer's id.
  // useProfileLoad relies on this, because it works out its opening state and first load only on
  // mount.
  return (
    <Screen edges={['top']}>
      <Header haveArrowBack headerText="Profil" />
      <ProfileScreenBody key={memberId} memberId={memberId} {...props} />
    </Screen>
  )
}

function ProfileScreenBody({memberId, ...screen}: ScreenProps<'Profile'> & {memberId: string}) {
  const {status, isRefreshing, refresh} = useProfileLoad(memberId, screen)

  return (
    <ScrollView
      testID="profileTI"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {memberId === '' && <AwaitProfile />}
      {status === 'loading' && <ProfileHeaderShimmer />}
      {status === 'failed' && <LoadFailure onRetry={refresh} />}
      {status === 'ready' && <ProfileDashboardHeader memberId={memberId} />}
      <AchievementCard />
      <View size="normal" />
      <OtherProfileMenu memberId={memberId} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({content: {paddingBottom: spacings.space40}})
