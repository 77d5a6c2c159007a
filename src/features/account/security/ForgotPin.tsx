/*
 * Lets a member ask for a PIN reset by e-mail through two dialogs, first a question and then a
 * notice. Local state opens the question, and a successful reset closes it and sets the notice's
 * outcome, which keeps the second dialog visible until it is closed.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import {DoResetPin} from '@/shared/pin/pinCheckState'
import {TextLink} from '@/ui/buttons/TextLink'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import {ForgotPinModal} from './ForgotPinModal'

const MAIL_SENT = 'Nuvexa telah mengirimkan pesan ke email-mu.\nSilakan cek inbox atau spam.'

/** The link "Lupa PIN?" with its dialogs. */
export function ForgotPin() {
  const [isAsking, setAsking] = useState(false)
  // The outcome only has to be defined for the notice to appear, since the dialog takes its text
  // from MAIL_SENT.
  const notice = useOutcomeDialog<string>(String)
  const resetPin = DoResetPin()

  async function send() {
    // Without a successful reset the question stays open, so "Kirim" can be pressed again.
    if (!(await resetPin.execute())) return
    setAsking(false)
    notice.tell(MAIL_SENT)
  }

  return (
    <>
      <TextLink
        type="fs14fw600DarkGrey"
        text="Lupa PIN?"
        onPress={() => setAsking(true)}
        style={styles.link}
      />
      <ForgotPinModal
        modalForgotShown={isAsking}
        isLoading={resetPin.loading}
        onClose={() => setAsking(false)}
        onPressSend={send}
      />
      <ModalConfirmation
        visible={notice.outcome !== undefined}
        label="Lupa PIN"
        onRequestClose={notice.close}
        image={images.mailSent}
        textDesc={MAIL_SENT}
        negativeText="OK"
        negativePress={notice.close}
      />
    </>
  )
}

const styles = StyleSheet.create({link: {alignSelf: 'flex-end'}})
