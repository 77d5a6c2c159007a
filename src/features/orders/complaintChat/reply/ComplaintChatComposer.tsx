/*
 * Lets the member write a reply, attach one proof and send both. The reply is kept in a cell for
 * each order item and not in the component, so it outlives hiding the field or leaving the screen.
 * Typing and picking change that cell through `change`; the sending task reads the reply from it
 * and resets it once the server agrees. `isOpen` and `isHidden` decide which parts are drawn,
 * while the sheet and the dialog depend only on local state.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {Keyboard, ScrollView, StyleSheet} from 'react-native'

import {failureMessage, type ApiResponse} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {useCell} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {Composer} from '@/shared/chat/Composer'
import {PressArea} from '@/ui/buttons/PressArea'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

import {newestValue, withoutParagraph} from '../rules'
import type {ComplaintChat} from '../useComplaintChat'
import {ProofPreview} from './ProofPreview'
import {afReply, DoComplaintChat, type Reply} from './replyState'
import {UploadProofModal} from './UploadProofModal'

type Props = {
  chat: ComplaintChat
  isOpen: boolean
  /** Hides the field, which keeps its text and its proof. */
  isHidden: boolean
}

/** The field for a reply, with one proof. Both are kept until the server has accepted them. */
export function ComplaintChatComposer({chat, isOpen, isHidden}: Props) {
  const {transactionId, messages} = chat
  const navigation = useNavigation()
  const [{content, proof}, setReply] = useCell(afReply(transactionId))
  const [isChoosing, setChoosing] = useState(false)
  // Also decides whether the dialog is visible: undefined means closed. Both a refused reply and a
  // file that isn't accepted end up here.
  const [problem, setProblem] = useState<string>()
  const sending = DoComplaintChat(transactionId)
  // Spaces alone don't make a reply, but a proof without text does. For example, "  " can't be
  // sent until a photo is attached.
  const hasReply = content.trim() !== '' || proof !== undefined
  // No warning for a closed complaint, since its leftover text can't be sent any more.
  useUnloadWarning(isOpen && hasReply)

  // Merges into the current value, so that a new text keeps the proof and the other way round. The
  // messages are newest first, so the last one is the complaint's first message. `dropOldReply`
  // looks for its id in the loaded chat and empties the field if it is missing, because the reply
  // then belongs to an earlier complaint. With no messages loaded the id is undefined, and that
  // check is skipped.
  const change = (part: Partial<Reply>) =>
    setReply(now => ({...now, ...part, openingId: messages.at(-1)?.id}))

  // Passes neither text nor proof, since the task takes them from the cell when it starts.
  const send = () => sending.execute(transactionId, newestValue(messages, 'reason'), tellRefusal)

  // Runs for a definite refusal only. When the answer was lost, the task shows its own message and
  // keeps the reply for another try. The refusal can arrive after the member has gone to another
  // screen, where the dialog would be out of place, so a snackbar tells it there.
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

  // The proof's preview doesn't depend on `isOpen`, so it stays visible next to the unsent text
  // after the complaint is closed. During sending, the proof can be neither removed nor replaced
  // from here.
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
      {!isOpen && !isHidden && content.trim() !== '' && (
        // The complaint was closed while the member was writing. They may want to copy the text.
        <ScrollView style={styles.unsent} contentContainerStyle={styles.unsentText}>
          <Text selectable type="fs16fw400White">
            {content}
          </Text>
        </ScrollView>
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

/**
 * A `ScrollView` grows to fill its parent by default. Without `flexGrow: 0`, a short unsent text
 * would get a box as high as the limit allows.
 */
const styles = StyleSheet.create({
  unsent: {
    flexGrow: 0,
    maxHeight: spacings.space120,
    margin: spacings.space8,
    borderRadius: radius.round20,
    backgroundColor: colors.backgroundImage,
  },
  unsentText: {paddingHorizontal: spacings.space16, paddingVertical: spacings.space12},
  composer: {gap: 0, paddingLeft: spacings.space8, paddingRight: spacings.space4},
  attach: {
    width: spacings.space44,
    height: spacings.space44,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
