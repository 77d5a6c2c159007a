/*
 * Shows the hub's start page: a header over either the timeline or a coming-soon page, depending
 * on the selected section. A trigger from outside reaches the timeline through a ref and makes it
 * start over. On mount, the stored member profile is checked once, and a member who still needs
 * onboarding is sent there instead.
 */
import {useRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import type {ScreenProps} from '@/core/navigation/routes'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {openURL} from '@/core/openURL'
import {getValueRemoteConfig} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {useTrigger} from '@/core/state/useTrigger'
import {Button} from '@/ui/buttons/Button'
import {Screen} from '@/ui/layout/Screen'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {display, spacings} from '@/ui/theme/metrics'

import {Timeline, type TimelineHandle} from '../feed/Timeline'
import {aTimelineScrollToTop} from '../state/feeds'
import {HubAnimatedHeader} from './HubAnimatedHeader'
import {aSelectedFilterTimeline} from './sections'

/** The first screen of the hub: everybody's posts. */
export function HomeHub({navigation}: ScreenProps<'HomeHub'>) {
  const section = useCellValue(aSelectedFilterTimeline)
  // Null while `SectionToCome` is shown, because `Timeline` is then not mounted. The optional call
  // in the trigger below turns a scroll request into a no-op in that case.
  const feed = useRef<TimelineHandle>(null)

  useExitOnDoubleBack()
  useTrigger(aTimelineScrollToTop, () => feed.current?.startOver())
  useMountEffect(() => {
    // Read once rather than subscribed to: a profile that changes later does not move the member
    // out of the hub. `replace` takes this screen off the stack, so going back from the onboarding
    // does not return here.
    const profile = readCell(aMemberDashboardProfileTimelineByToken)
    if (needsHubOnboarding(profile)) navigation.replace('OnboardingHub')
  })

  return (
    <Screen edges={[]}>
      <HubAnimatedHeader />
      {section === 'Timeline' ? <Timeline ref={feed} /> : <SectionToCome />}
    </Screen>
  )
}

function SectionToCome() {
  return (
    <ScrollView contentContainerStyle={styles.toCome}>
      <Icon name="comingSoon" size={spacings.space200} />
      <Text type="fs18fw700White">Segera siap untukmu!</Text>
      <Text center type="fs16fw500White">
        Fitur ini akan segera siap untuk kamu nikmati Ditunggu ya, terima kasih atas antusiasmenya!
      </Text>
      <Button
        preset="button48active"
        text="Penasaran? Cek di sini!"
        onPress={openPreview}
        style={styles.button}
      />
    </ScrollView>
  )
}

function openPreview() {
  // The address comes from remote config. While it is empty or absent, pressing the button does
  // nothing.
  const address = getValueRemoteConfig('HUB_COMING_SOON_URL', 'string')
  if (address) void openURL(address)
}

const styles = StyleSheet.create({
  button: {alignSelf: 'stretch', marginTop: spacings.space8},
  toCome: {
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space24,
    paddingTop: 0.3 * display.halfScreenHeight,
  },
})
