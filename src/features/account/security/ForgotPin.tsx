import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {DoResetPin} from '@/shared/pin/pinCheckState'
import {TextLink} from '@/ui/buttons/TextLink'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import {ForgotPinModal} from './ForgotPinModal'

/** The link "Lupa PIN?", its question, and the notice that the e-mail is on its way. */
export function ForgotPin() {
  const [shown, setShown] = useState<'question' | 'notice'>()
  const close = () => setShown(undefined)
  const resetPin = DoResetPin()

  async function send() {
    if (await resetPin.execute()) setShown('notice')
  }

  return (
    <>
      <TextLink
        type="fs14fw600DarkGrey"
        text="Lupa PIN?"
        onPress={() => setShown('question')}
        style={styles.link}
      />
      <ForgotPinModal
        modalForgotShown={shown === 'question'}
        isLoading={resetPin.loading}
        onClose={close}
        onPressSend={send}
      />
      <ModalConfirmation
        visible={shown === 'notice'}
        onRequestClose={close}
        image={images.mailSent}
        textDesc={'Nuvexa telah mengirimkan pesan ke email-mu.\nSilakan cek inbox atau spam.'}
        negativeText="OK"
        negativePress={close}
      />
    </>
  )
}

const styles = StyleSheet.create({link: {alignSelf: 'flex-end'}})
