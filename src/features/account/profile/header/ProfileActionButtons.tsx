/*
 * Puts a profile's main button beside a share button: settings on the viewer's own profile, the
 * follow button on another's. Sharing runs as a task that takes the username from the member's
 * profile cell and builds the link from it.
 */
import {StyleSheet} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {sMemberId} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {shareShortLink} from '@/core/share'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {getMemberProfileByTokenTask} from '@/shared/hub/ownProfile'
import {ProfileFollowButton} from '@/shared/hub/profileHeader/ProfileFollowButton'
import {Button} from '@/ui/buttons/Button'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {isOwnProfile, profileLink} from '../rules'

export function ProfileActionButtons({memberId}: {memberId: string}) {
  // An empty or unknown id on either side gives false, so the follow button is the one chosen
  // then.
  const isOwn = isOwnProfile(memberId, useCellValue(sMemberId))
  const sharing = useExclusiveTask(`shareProfile/${memberId}`, shareProfileTask)

  // Without an id the link would name no member, so sharing stays disabled until there is one.
  return (
    <View row gap={spacings.space8}>
      <View flex>
        {isOwn ? <SettingsButton /> : <ProfileFollowButton isLarge memberId={memberId} />}
      </View>
      <Button
        preset="button40darkGreyBorder"
        aria-label="Bagikan"
        disabled={!memberId}
        onPress={() => sharing.execute(memberId)}
      >
        <Icon name="iconShareGrey" size={spacings.space16} />
      </Button>
    </View>
  )
}

function SettingsButton() {
  const isOnScreen = useIsOnScreen()

  function openSettings() {
    // Ignores the second press of a double tap, which would open the settings twice.
    if (!isOnScreen) return
    // Not awaited, so the settings open at once while the task runs on.
    void runTask(getMemberProfileByTokenTask)
    pushRoute('SettingMenu')
  }

  return (
    <Button
      preset="button40darkGreyBorder"
      text="Pengaturan"
      leftIcon={<Icon name="iconEditTimeline" size={spacings.space16} color={colors.darkGrey} />}
      textCointainerStyles={styles.spaced}
      onPress={openSettings}
    />
  )
}

const shareProfileTask: ExclusiveTask<[memberId: string]> =
  ({snapshot}) =>
  async memberId => {
    // Read when the task runs, so the link gets the username held at that moment and the buttons
    // need no subscription to the profile.
    const username = snapshot(afMemberDashboardProfileTimeline(memberId))?.member_username
    // Without a username the id takes its place in the path: member 8 gives /store/8. The `value`
    // parameter holds the id in both cases.
    await shareShortLink(username ?? '', profileLink(memberId, username))
  }

const styles = StyleSheet.create({spaced: {gap: spacings.space8}})
