import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {failureMessage, type ApiResponse} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {useCell} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {Composer} from '@/shared/chat/Composer'
import {PressArea} from '@/ui/buttons/PressArea'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Icon} from '@/ui/picture/Icon'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {newestValue, withoutParagraph} from '../rules'
import type {ComplaintChat} from '../useComplaintChat'
import {ProofPreview} from './ProofPreview'
import {afSentReply, DoComplaintChat, type Reply} from './replyState'
import {UploadProofModal} from './UploadProofModal'

type Props = {
  chat: ComplaintChat
  isOpen: boolean
  /** Hides the field, which keeps its text and its proof. */
  isHidden: boolean
}

const NO_REPLY: Reply = {content: ''}

/** The field for a reply, with one proof. Both are kept until the server has accepted them. */
export function ComplaintChatComposer({chat, isOpen, isHidden}: Props) {
  const {transactionId, messages} = chat
  const navigation = useNavigation()
  const [typed, setTyped] = useState(NO_REPLY)
  const [sent, setSent] = useCell(afSentReply(transactionId))
  // The field keeps a sent reply until the server accepts it or the complaint is closed.
  const {content, proof} = (isOpen && sent) || typed
  const [isChoosing, setChoosing] = useState(false)
  const [problem, setProblem] = useState<string>()
  const sending = DoComplaintChat(transactionId)
  const hasReply = content.trim() !== '' || proof !== undefined
  useUnloadWarning(isOpen && hasReply)

  function change(part: Partial<Reply>) {
    if (sent) setSent({...sent, ...part})
    else setTyped(now => ({...now, ...part}))
  }

  function send() {
    setSent(sent ?? typed)
    setTyped(NO_REPLY)
    void sending.execute(transactionId, newestValue(messages, 'reason'), tellRefusal)
  }

  function tellRefusal(refusal: ApiResponse) {
    const text = withoutParagraph(failureMessage(refusal))
    if (navigation.isFocused()) setProblem(text)
    else showSnackbar(`Balasan komplainmu belum terkirim. ${text}`)
    // The refusal may mean that somebody else has closed the complaint.
    chat.reload()
  }

  function chooseProof() {
    Keyboard.dismiss()
    setChoosing(true)
  }

  return (
    <>
      {proof && !isHidden && (
        <ProofPreview
          proof={proof}
          onRemove={sending.loading ? undefined : () => change({proof: undefined})}
        />
      )}
      {isOpen && !isHidden && (
        <Composer
          value={content}
          onChangeText={text => change({content: text})}
          onSend={send}
          placeholder="Tuliskan balasan komplain"
          canSend={hasReply}
          isSending={sending.loading}
          style={styles.composer}
        >
          <PressArea
            aria-label="Lampirkan bukti"
            disabled={sending.loading}
            onPress={chooseProof}
            style={styles.attach}
          >
            <Icon name="iconPaperClip" size={spacings.space30} />
          </PressArea>
        </Composer>
      )}
      {isChoosing && (
        <UploadProofModal
          // A new proof makes this a new reply, and not another try to send the last one.
          onPicked={proof => change(proof ? {proof, unanswered: undefined} : {proof})}
          onProblem={setProblem}
          onClose={() => setChoosing(false)}
        />
      )}
      <ModalConfirmation
        visible={problem !== undefined}
        image={images.iconDangerTriangleWhite}
        headerText={problem}
        negativeText="OK"
        negativePress={() => setProblem(undefined)}
        onRequestClose={() => setProblem(undefined)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  composer: {gap: 0, paddingLeft: spacings.space8, paddingRight: spacings.space4},
  attach: {
    width: spacings.space44,
    height: spacings.space44,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
