/*
 * Welcomes the member and leads to the onboarding's steps, which are a separate route. A member
 * who has already finished the onboarding is sent on to the hub's home instead.
 */
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Screen} from '@/ui/layout/Screen'
import {Image} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'

import {sIsOnboarded} from './hubOnboardingState'
import {Milestone} from './Milestone'
import {useHubHomeWhenOnboarded} from './useHubHomeWhenOnboarded'

/** The first page of the hub's onboarding. */
export function OnboardingHub() {
  // The cell is read through a hook, so a profile that arrives after the first render still takes
  // effect here.
  useHubHomeWhenOnboarded(useCellValue(sIsOnboarded))
  useExitOnDoubleBack()

  // The background is positioned absolutely and comes first, so the page's content is drawn over
  // it.
  return (
    <Screen edges={[]}>
      <Image source={images.backgroundOnboard} resizeMode="cover" style={styles.background} />
      <Milestone
        picture="onboardHub"
        title="Selamat datang di Rovado Zuv"
        text="Sebelum mulai, kita kenalan lebih jauh dulu yuk"
        button={
          <Button
            text="Klik di sini untuk mulai"
            onPress={() => openRoute('OnboardingNavigator')}
          />
        }
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  background: {position: 'absolute', width: '100%', height: '100%'},
})
