import {StyleSheet} from 'react-native'

import type {Answer} from '@/core/api/envelope'
import {useTranslator} from '@/core/i18n/translator'
import {Backdrop} from '@/ui/modal/Backdrop'
import {Overlay} from '@/ui/modal/Overlay'
import {Rise} from '@/ui/modal/Rise'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ButtonLeft, ButtonRight, Texts, TopImage} from './ComplaintModalParts'
import {complaintModalContent, type ComplaintModalKind} from './complaintModalState'

type Props = {
  visible: boolean
  kind: ComplaintModalKind | undefined
  /** The server's answer, for the kinds that show a result, such as "PostComplaint". */
  answer?: Answer
  /** Shows a spinner in place of the texts, and disables the buttons. */
  loading?: boolean
  /** Called by the back key, Escape, and a press anywhere but on a button. */
  toggleModal: () => void
  /** The left button. */
  onPositivePress: () => void
  /** The right button. */
  onNegativePress: () => void
}

/** Asks for a confirmation or shows the result of a request, depending on `kind`. */
export function ComplaintModal(props: Props) {
  const {visible, kind, answer, loading, toggleModal, onPositivePress, onNegativePress} = props
  const content = complaintModalContent(kind, answer, useTranslator())
  const {positiveButton, negativeButton} = content

  return (
    <Overlay visible={visible} onRequestClose={toggleModal} label={content.modalText}>
      <Backdrop
        testID="complaintModalBackdropTI"
        onPress={() => toggleModal()}
        style={styles.backdrop}
      >
        <View style={styles.roomAbove} />
        <Rise distance={spacings.space16} style={styles.card}>
          <TopImage source={content.source} />
          <Texts content={content} loading={loading} />
          <View row justifyContent="space-evenly" marginTop={spacings.space20}>
            <ButtonLeft text={positiveButton} disabled={loading} onPress={onPositivePress} />
            <ButtonRight text={negativeButton} disabled={loading} onPress={onNegativePress} />
          </View>
        </Rise>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  backdrop: {alignItems: 'center', backgroundColor: 'rgba(0,0,0,0.8)'},
  // Shrinks on a low screen, so that the buttons stay visible.
  roomAbove: {height: spacings.space250, flexShrink: 1},
  card: {
    width: '90%',
    marginBottom: spacings.space24,
    paddingHorizontal: spacings.space8,
    paddingBottom: spacings.space20,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
})
