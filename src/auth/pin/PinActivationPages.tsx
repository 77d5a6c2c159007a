/*
 * Renders the pages that the PIN activation sheet shows one at a time: an invitation, a page that
 * takes the digits, and a page that takes them again and sends them to the server. Typed digits
 * live in the page that takes them and leave it through a callback once the code is complete. The
 * confirmation page reuses the digit page, adds the request to it, and reports either the
 * activated code or that the member has closed the failure message.
 */
import {useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import {agreed, failureMessage} from '@/core/api/envelope'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/Button'
import {CODE_LENGTH} from '@/ui/CodeCells'
import {Image} from '@/ui/Image'
import {ModalConfirmation} from '@/ui/ModalConfirmation'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {PinCells} from './PinCells'
import {DoActivatePin} from './pinSetupState'

export function OpeningPage({onDone}: {onDone: () => void}) {
  return (
    <View size="plain" gap={spacings.space12} paddingHorizontal={spacings.space6}>
      <Image source={images.padlock3} style={styles.padlock} />
      <Text center type="fs16fw600DarkGrey">
        Buat PIN untuk keamanan ganda
      </Text>
      <Button preset="button35activesuccess" text="Buat PIN" onPress={onDone} />
    </View>
  )
}

type CodePageProps = {
  text: string
  buttonText: string
  loading?: boolean
  onEntered: (code: string) => void
}

export function CodePage({text, buttonText, loading, onEntered}: CodePageProps) {
  const [code, setCode] = useState('')
  const isComplete = code.length === CODE_LENGTH

  // The cells can submit without the button, so its two conditions, a full code and no running
  // request, are checked here again.
  function submit() {
    if (isComplete && !loading) onEntered(code)
  }

  return (
    <View size="plain" style={styles.codePage}>
      <Text center type="fs16fw600DarkGrey">
        {text}
      </Text>
      <PinCells value={code} onChangeText={setCode} onSubmit={submit} />
      <Button
        preset="button48active"
        text={buttonText}
        disabled={!isComplete}
        loading={loading}
        onPress={submit}
      />
    </View>
  )
}

type ConfirmationProps = {onActivated: (code: string) => void; onFailed: () => void}

export function ConfirmationPage({onActivated, onFailed}: ConfirmationProps) {
  // Empty while there is nothing to report. Any other text opens the message below and serves as
  // its header.
  const [failure, setFailure] = useState('')
  // Keeps the digits of the request until its answer arrives, since `CodePage` holds its own copy
  // out of reach. A ref is enough, because nothing on the screen is drawn from it.
  const sentCode = useRef('')
  const activation = DoActivatePin()

  useTaskResult(activation, answer => {
    if (agreed(answer)) onActivated(sentCode.current)
    else setFailure(failureMessage(answer, 'Gagal mengubah PIN'))
  })

  function activate(code: string) {
    sentCode.current = code
    void activation.execute(code)
  }

  return (
    <>
      <CodePage
        text="Masukkan ulang 6-digit PIN"
        buttonText="Aktifkan"
        loading={activation.loading}
        onEntered={activate}
      />
      <ModalConfirmation
        visible={failure !== ''}
        onRequestClose={onFailed}
        headerText={failure}
        negativeText="OK"
        negativePress={onFailed}
      />
    </>
  )
}

const styles = StyleSheet.create({
  padlock: {width: '100%', height: spacings.space180, transform: [{rotate: '10deg'}]},
  codePage: {
    gap: spacings.space24,
    paddingTop: spacings.space12,
    paddingHorizontal: spacings.space6,
  },
})
