/*
 * Sends the member a one-time code, checks what they type and opens step two. `prompt` drives a
 * single dialog through all of this: absent means closed, empty means that the code is being sent,
 * and otherwise it holds a message, with or without the code field. `askForCode` starts the first
 * request and `verify` the second, and the two `useTaskResult` handlers turn their answers into
 * the next prompt. The button below stays disabled while a code is being sent or the cooldown
 * runs.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {toNumberOnly} from '@/core/format/money'
import {useOnceInFront} from '@/core/hooks/useOnceInFront'
import {aCustomer} from '@/core/member/cells'
import {openRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {FormField} from '@/ui/form/FormField'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {percentOfHeight, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {RegisterStoreModal} from '../frame/RegisterStoreModal'
import {StepButton} from '../frame/StepButton'
import {StepPage} from '../frame/StepPage'
import {DoVerifyEmailStore, DoVerifyStoreEmailOtp} from '../storeRegistrationState'
import {useCodeCooldown} from './useCodeCooldown'

const CODE_LENGTH = 4

type Prompt = {
  message?: string
  asksForCode?: boolean
  /** No answer came for the typed code, so the dialog offers "Coba Lagi". */
  isUnanswered?: boolean
}

/** The first step of registering a store: the member receives a one-time code and types it here. */
export function StepOne() {
  const cooldown = useCodeCooldown()
  const sending = DoVerifyEmailStore()
  const verifying = DoVerifyStoreEmailOtp()
  const [prompt, setPrompt] = useState<Prompt>()
  const [code, setCode] = useState('')
  // The code whose last try got no answer. It is compared with the typed code when a retry is
  // refused.
  const [unansweredCode, setUnansweredCode] = useState<string>()
  const onceInFront = useOnceInFront()

  const close = () => setPrompt(undefined)
  const verify = () => verifying.execute(code)

  // Empties the field, since a new code is coming, and opens the dialog before the request so that
  // it can show the loading state.
  function askForCode() {
    setCode('')
    setPrompt({})
    void sending.execute()
  }

  useTaskResult(sending, answer => {
    // A refusal shows its message without the code field and starts no cooldown, so the member can
    // ask again immediately.
    if (!agreed(answer)) return setPrompt({message: failureMessage(answer)})
    cooldown.start()
    setPrompt({message: 'Kode OTP Telah Dikirim', asksForCode: true})
  })

  useTaskResult(verifying, answer => {
    // A code works only once. So if a retry is refused, the server probably accepted the first try.
    const outcome = outcomeOf(answer)
    // Suppose "1234" got no answer and is sent again. A refusal now counts as success, because the
    // first try has probably used it up. If the member types "5678" instead, a refusal is an
    // ordinary one.
    if (outcome === 'agreed' || (outcome === 'refused' && code === unansweredCode)) {
      close()
      // Goes through `onceInFront`, because the answer may arrive while another screen covers this
      // one.
      onceInFront(() => openRoute('StepTwo'))
    } else {
      // Any answer from the server clears the memory, so a code refused once is not let through
      // when it is sent again.
      setUnansweredCode(outcome === 'unknown' ? code : undefined)
      setPrompt({
        message: failureMessage(answer),
        asksForCode: true,
        isUnanswered: !answer?.message,
      })
    }
  })

  // After a missing answer the main button only closes the dialog, and sending the code again
  // moves to `onRetry`.
  const verifies = prompt?.asksForCode && !prompt.isUnanswered
  // During the wait the label counts down, as in "Kirim Kode OTP (119)".
  const isWaiting = cooldown.seconds > 0
  const button = (
    <StepButton
      text={`Kirim Kode OTP ${isWaiting ? `(${cooldown.seconds})` : ''}`}
      disabled={isWaiting || sending.loading}
      onPress={askForCode}
    />
  )

  return (
    <StepPage step="1" buttons={button}>
      <Greeting />
      <RegisterStoreModal
        visible={Boolean(prompt)}
        toggleModal={close}
        image="iconEmailStore"
        message={prompt?.message}
        loading={sending.loading || verifying.loading}
        buttonText={verifies ? 'Verifikasi' : 'Kembali'}
        button={verifies ? verify : close}
        onRetry={prompt?.isUnanswered ? verify : undefined}
      >
        {prompt?.asksForCode && (
          <FormField
            autoFocus
            placeholder="Masukkan 4 digit kode OTP"
            keyboardType="number-pad"
            autoComplete="one-time-code"
            clean={toNumberOnly}
            maxLength={CODE_LENGTH}
            value={code}
            onChangeText={setCode}
            onSubmit={verify}
            inputStyle={styles.code}
          />
        )}
      </RegisterStoreModal>
    </StepPage>
  )
}

function Greeting() {
  // Undefined while no customer is known. The greeting then shows no name.
  const name = useCellValue(aCustomer)?.name

  return (
    <View style={styles.card}>
      <Image source={images.rafikiEmailStore} style={styles.picture} />
      <Text center type="fs20fw700Primary">
        {'Hi, '}
        <Text type="fs20fw700White">{name}</Text>
      </Text>
      <Text center type="fs16fw500DarkGrey">
        Mohon konfirmasi kode otp melalui whatsapp untuk membuka toko.
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacings.space12,
    padding: spacings.space24,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  picture: {width: '100%', height: percentOfHeight(28)},
  code: {textAlign: 'center'},
})
