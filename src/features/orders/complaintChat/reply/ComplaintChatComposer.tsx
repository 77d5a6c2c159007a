import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {failureMessage, type ApiResponse} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import type {PickedFile} from '@/platform/mediaPicker/contract'
import {Composer} from '@/shared/chat/Composer'
import {PressArea} from '@/ui/buttons/PressArea'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Icon} from '@/ui/picture/Icon'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {newestValue, withoutParagraph} from '../rules'
import {DoComplaintChat, type LostAfter} from '../state'
import type {ComplaintChat} from '../useComplaintChat'
import {ProofPreview} from './ProofPreview'
import {uploadOf} from './proofRules'
import {UploadProofModal} from './UploadProofModal'

type Props = {
  chat: ComplaintChat
  isOpen: boolean
  /** It keeps its text and its proof meanwhile. */
  isHidden: boolean
}

/** The reply and its one proof. Both stay until the server has taken them. */
export function ComplaintChatComposer({chat, isOpen, isHidden}: Props) {
  const {transactionId, messages} = chat
  const navigation = useNavigation()
  const [content, setContent] = useState('')
  const [proof, setProof] = useState<PickedFile>()
  const [isChoosing, setChoosing] = useState(false)
  const [problem, setProblem] = useState<string>()
  const [lostAfter, setLostAfter] = useState<LostAfter>()
  const sending = DoComplaintChat(transactionId)

  async function send() {
    const reason = newestValue(messages, 'reason')
    const reply = {transactionId, reason, content, image: proof && uploadOf(proof)}
    const isSent = await sending.execute({
      reply,
      lostAfter,
      onLost: setLostAfter,
      onRefusal: tellRefusal,
    })
    if (!isSent) return
    setContent('')
    setProof(undefined)
    setLostAfter(undefined)
  }

  function tellRefusal(refusal: ApiResponse) {
    const text = withoutParagraph(failureMessage(refusal))
    if (navigation.isFocused()) setProblem(text)
    else showSnackbar(text)
    // The case may have been closed by another.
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
          onRemove={sending.loading ? undefined : () => setProof(undefined)}
        />
      )}
      {isOpen && !isHidden && (
        <Composer
          value={content}
          onChangeText={setContent}
          onSend={send}
          placeholder="Tuliskan balasan komplain"
          canSend={content.trim() !== '' || proof !== undefined}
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
          onPicked={setProof}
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
