import type {ComponentType, ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useInsets} from '../layout/useInsets'
import {Image, type ImageSource} from '../picture/Image'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {percentOfHeight, radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {Backdrop} from './Backdrop'
import {DialogButton} from './DialogButton'
import {BACKDROP_TINT, Overlay} from './Overlay'
import {Rise} from './Rise'

export type ModalConfirmationProps = {
  visible?: boolean
  /** Called by the back key, Escape, and any press that isn't on a button, even in the dialog. */
  onRequestClose: () => void
  image?: ImageSource
  headerText?: string
  /** The dialog's name for screen readers where it has no `headerText`. */
  label?: string
  redHeader?: boolean
  headerComponent?: ComponentType
  /** Drawn inside a `Text`, so it may hold only words and other texts. */
  textDesc?: ReactNode
  /** The left button, filled. Each button is drawn only if it has a handler. */
  negativePress?: () => void
  negativeText?: string
  /**
   * Shows a spinner in the left button. The button still takes presses, so its handler must ignore
   * a second one.
   */
  negativeLoading?: boolean
  /** The right button, outlined. */
  positivePress?: () => void
  positiveText?: string
  positiveLoading?: boolean
  /** Fills the right button and outlines the left one, instead of the other way round. */
  isReverse?: boolean
  /** As wide as the screen, at its bottom. */
  isBottom?: boolean
}

/** The app's dialog for questions, notices and results. */
export function ModalConfirmation(props: ModalConfirmationProps) {
  const {visible, onRequestClose, image, headerText, textDesc, isReverse, isBottom} = props
  const {headerComponent: HeaderComponent, negativePress, positivePress} = props
  const insets = useInsets()

  return (
    <Overlay visible={visible} onRequestClose={onRequestClose} label={headerText || props.label}>
      <Backdrop
        testID="ModalConfirmationBackdropTI"
        onPress={() => onRequestClose()}
        style={[styles.backdrop, isBottom && styles.atBottom]}
      >
        <Rise distance={spacings.space16} style={[styles.card, isBottom && styles.sheet]}>
          {/* A server's error can be very long, and must not push the buttons away. */}
          <ScrollView style={styles.words}>
            {image ? <Image source={image} style={styles.image} /> : null}
            <View size="normal" />
            {headerText ? (
              <Text center role="heading" type={titleType(props)}>
                {headerText}
              </Text>
            ) : null}
            {HeaderComponent && <HeaderComponent />}
            <View size="normal" />
            {textDesc ? (
              <Text center={!isBottom} type="fs14fw400Black50">
                {textDesc}
              </Text>
            ) : null}
            <View size="normal" />
          </ScrollView>
          <View
            size="normal"
            row
            justifyContent="center"
            gap={spacings.space8}
            marginBottom={isBottom && insets.bottom}
          >
            {negativePress && (
              <DialogButton
                text={props.negativeText}
                isFilled={!isReverse}
                isLoading={props.negativeLoading}
                onPress={negativePress}
              />
            )}
            {positivePress && (
              <DialogButton
                text={props.positiveText}
                isFilled={isReverse}
                isLoading={props.positiveLoading}
                onPress={positivePress}
              />
            )}
          </View>
        </Rise>
      </Backdrop>
    </Overlay>
  )
}

function titleType({redHeader, textDesc}: ModalConfirmationProps) {
  if (redHeader) return 'fs18fw700Red'
  return textDesc ? 'fs18fw700White' : 'fs16fw600White'
}

const styles = StyleSheet.create({
  backdrop: {alignItems: 'center', justifyContent: 'center', backgroundColor: BACKDROP_TINT},
  atBottom: {justifyContent: 'flex-end'},
  card: {
    width: '90%',
    maxHeight: percentOfHeight(90),
    flexShrink: 1,
    paddingVertical: spacings.space10,
    paddingHorizontal: spacings.space15,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  words: {flexGrow: 0},
  sheet: {width: '100%', borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
  image: {
    width: spacings.space80,
    height: spacings.space80,
    alignSelf: 'center',
    marginTop: spacings.space10,
  },
})
