import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {resetCell} from '@/core/state/cells'
import {LockedFields} from '@/ui/form/LockedFields'
import {ModalView} from '@/ui/modal/ModalView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {PinActivationButton} from './PinActivationButton'
import {PinCells} from './PinCells'
import {
  aActivatedPin,
  DoActivatePin,
  stepValue,
  tellActivationLater,
  type PinStep,
} from './pinSetupState'

/** `usePinActivation` creates these props and returns them as `sheet`. */
export type PinActivationProps = {
  modalVerif: boolean
  setModalVerif: (isShown: boolean) => void
  step: PinStep
  /** Called when a step is finished, with the digits typed in it, or "" for the introduction. */
  callbackSuccess: (code: string) => void
  /** Called when the member closes the message that the activation has failed. */
  callbackFailed: () => void
  closeIconHandler: () => void
}

const forgetFirstEntry = () => resetCell(aActivatedPin)

/**
 * Creates the member's first PIN in three steps: an introduction, the PIN, and the PIN once more.
 */
export function PinActivationModal(props: PinActivationProps) {
  const {modalVerif, setModalVerif, step} = props
  const {loading} = DoActivatePin()
  useMountEffect(() => forgetFirstEntry)

  function finishStep(code: string) {
    setModalVerif(false)
    props.callbackSuccess(code)
  }

  function giveUp() {
    setModalVerif(false)
    props.callbackFailed()
  }

  function close() {
    forgetFirstEntry()
    if (loading) void tellActivationLater()
    props.closeIconHandler()
  }

  return (
    <ModalView
      visible={modalVerif}
      onRequestClose={close}
      headerText={step === stepValue.introduction ? 'Buat Pin' : 'Aktivasi Pin'}
      animationType="slide"
    >
      <StepPage
        key={step}
        step={step}
        isSaving={loading}
        onFinished={finishStep}
        onFailed={giveUp}
      />
    </ModalView>
  )
}

const PROMPTS = {
  introduction: 'Buat PIN untuk keamanan ganda',
  second: 'Masukkan 6-digit PIN',
  final: 'Masukkan ulang 6-digit PIN',
}

type PageProps = {
  step: PinStep
  isSaving: boolean
  onFinished: (code: string) => void
  onFailed: () => void
}

/** Unmounted at the next step and when the sheet closes, so that the typed digits are forgotten. */
function StepPage({step, isSaving, onFinished, onFailed}: PageProps) {
  const [code, setCode] = useState('')
  const isOpening = step === stepValue.introduction

  return (
    <View style={styles.page}>
      {isOpening && <Image source={images.padlock3} style={styles.padlock} />}
      <Text center type="fs16fw600DarkGrey">
        {PROMPTS[step]}
      </Text>
      {!isOpening && (
        <LockedFields when={isSaving}>
          <PinCells value={code} onChangeText={setCode} />
        </LockedFields>
      )}
      <PinActivationButton
        step={step}
        value={code}
        setVerifed={() => onFinished(code)}
        onRetry={onFailed}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {gap: spacings.space24, paddingTop: spacings.space12, paddingHorizontal: spacings.space6},
  padlock: {width: '100%', height: spacings.space180, transform: [{rotate: '10deg'}]},
})
