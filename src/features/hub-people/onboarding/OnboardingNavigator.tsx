/*
 * Runs the onboarding as a small state machine: `step` decides what is shown, and each step
 * reports back to move on to the next. The header's back button goes one step back, or asks first
 * when that means leaving. On the last step, `finish` tells the server, and success sets
 * `hasFinished`, which opens the hub's home through `useHubHomeWhenOnboarded`.
 */
import {useLayoutEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import type {ScreenProps} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {Button} from '@/ui/buttons/Button'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {images} from '@/ui/theme/images'
import {View} from '@/ui/View'

import {CompleteOnboardHub} from './CompleteOnboardHub'
import {DoPostFinishOnboard, sIsOnboarded} from './hubOnboardingState'
import {Milestone} from './Milestone'
import {RecommendationOnboardHub} from './RecommendationOnboardHub'
import {StepChain, type OnboardStep} from './StepChain'
import {useHubHomeWhenOnboarded} from './useHubHomeWhenOnboarded'

/** The three steps of the hub's onboarding, on one screen. */
export function OnboardingNavigator({navigation}: ScreenProps<'OnboardingNavigator'>) {
  const [step, setStep] = useState<OnboardStep>('CompleteOnboardHub')
  const [asksToLeave, setAsksToLeave] = useState(false)
  // The browser's back button can open this screen again after the onboarding. The hub's home then
  // opens at once.
  const [hasFinished, setHasFinished] = useState(() => readCell(sIsOnboarded))
  const finishing = DoPostFinishOnboard()
  // The hook gets local state and not the cell itself: the value is read once when the screen
  // opens, and after that only `finish` turns it true.
  useHubHomeWhenOnboarded(hasFinished)

  // `popTo` goes back to the welcome page that is already in the stack, so no second copy is put
  // on top.
  const toWelcome = () => navigation.popTo('OnboardingHub')

  async function finish() {
    // A second press during the request is ignored.
    if (finishing.loading) return
    // The member may have left the screen while the request ran. Without the focus check, a late
    // failure would then pull them to the welcome page.
    if (await finishing.execute()) setHasFinished(true)
    else if (navigation.isFocused()) toWelcome()
  }

  // The header is drawn by the navigator, so its button has to be set again whenever the step
  // changes. Without `step` in the dependencies, it would keep the first step's handler and ask
  // about leaving on every step. A layout effect runs before the screen is painted, so the new
  // step doesn't appear with the old handler.
  useLayoutEffect(() => {
    const back = {
      CompleteOnboardHub: () => setAsksToLeave(true),
      RecommendationOnboardHub: () => setStep('CompleteOnboardHub'),
      FinishOnboardHub: () => setStep('RecommendationOnboardHub'),
    }
    navigation.setOptions({headerLeft: () => <HeaderBackButton onPress={back[step]} />})
  }, [navigation, step])

  return (
    <Screen edges={['bottom']}>
      <StepChain current={step} onPressFirst={() => setStep('CompleteOnboardHub')} />
      {/* The first step is only hidden, so that its fields keep their contents. */}
      <View flex style={step !== 'CompleteOnboardHub' && styles.hidden}>
        <CompleteOnboardHub onSaved={() => setStep('RecommendationOnboardHub')} />
      </View>
      {step === 'RecommendationOnboardHub' && (
        <RecommendationOnboardHub onDone={() => setStep('FinishOnboardHub')} />
      )}
      {step === 'FinishOnboardHub' && (
        <FinishOnboardHub onFinish={finish} loading={finishing.loading} />
      )}
      <ModalConfirmation
        visible={asksToLeave}
        image={images.iconWarn}
        headerText="Perubahan belum disimpan. Yakin keluar dari halaman?"
        negativeText="Kembali"
        negativePress={() => setAsksToLeave(false)}
        positiveText="Yakin"
        positivePress={toWelcome}
        onRequestClose={() => setAsksToLeave(false)}
      />
    </Screen>
  )
}

function FinishOnboardHub({onFinish, loading}: {onFinish: () => void; loading: boolean}) {
  return (
    <Milestone
      picture="finishOnboardHub"
      title="Waktunya Lepas Landas!"
      text={'Sekarang kamu sudah siap! \nWaktunya untuk berinteraksi!'}
      button={<Button text="Mari mulai!" loading={loading} onPress={onFinish} />}
    />
  )
}

const styles = StyleSheet.create({hidden: {display: 'none'}})
