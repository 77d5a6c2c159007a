import type {ComponentType, ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle} from 'react-native'

import {useInsets} from '../layout/useInsets'
import {colors} from '../theme/colors'
import type {TextType} from '../theme/fonts'
import {display, radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {Backdrop} from './Backdrop'
import {BACKDROP_TINT, Overlay} from './Overlay'
import {Rise} from './Rise'
import {SheetTitle} from './SheetTitle'

const RISE_DISTANCE = {none: 0, fade: spacings.space24, slide: display.halfScreenHeight}

/** A browser's screen reader calls the sheet by its `label`, or else by its `headerText`. */
type Named = {headerText: string; label?: string} | {headerText?: string; label: string}

export type ModalViewProps = Named & {
  visible?: boolean
  /**
   * Called by the close button, the backdrop, the back key and Escape. The parent has to hide the
   * sheet.
   */
  onRequestClose?: () => void
  headerType?: TextType
  customHeaderText?: ComponentType
  /** Drawn in place of the whole title row. */
  customHeader?: ComponentType
  /** Despite its name, true leaves out the title row, for children with their own heading. */
  header?: boolean
  /** Only buttons in the sheet's content can close it. */
  disabledBack?: boolean
  /** A press beside the sheet does not close it. */
  ignoresBackdrop?: boolean
  /** By default, 90% of the screen. */
  maxHeight?: number
  containerBackgroundColor?: string
  style?: StyleProp<ViewStyle>
  separator?: boolean
  isCenter?: boolean
  backdropStyle?: StyleProp<ViewStyle>
  animationType?: keyof typeof RISE_DISTANCE
  children?: ReactNode
}

/**
 * A sheet with its title and backdrop. Content that may be taller than the sheet needs its own
 * scroll view.
 */
export function ModalView({
  visible,
  onRequestClose,
  headerText,
  label = headerText,
  headerType,
  customHeaderText,
  customHeader: CustomHeader,
  header,
  disabledBack,
  ignoresBackdrop,
  maxHeight,
  containerBackgroundColor = colors.background,
  style,
  separator,
  isCenter,
  backdropStyle,
  animationType = 'fade',
  children,
}: ModalViewProps) {
  const insets = useInsets()
  // The app may have started on a phone that was held sideways. A window that is smaller now may
  // only have made room for a browser's keyboard.
  const screenHeight = Math.max(useWindowDimensions().height, display.screenHeight)
  const close = disabledBack ? undefined : () => onRequestClose?.()
  const backdrop = (
    <Backdrop
      testID="ModalViewBackdropTI"
      onPress={ignoresBackdrop ? undefined : close}
      style={{minHeight: insets.top}}
    />
  )

  return (
    <Overlay visible={visible} onRequestClose={close} label={label}>
      <View style={[styles.tint, backdropStyle]} />
      {backdrop}
      <Rise
        distance={RISE_DISTANCE[animationType]}
        style={[
          styles.panel,
          isCenter && styles.centred,
          {
            maxHeight: maxHeight ?? screenHeight * 0.9,
            backgroundColor: containerBackgroundColor,
          },
          style,
        ]}
      >
        {CustomHeader ? (
          <CustomHeader />
        ) : (
          !header && (
            <SheetTitle
              text={headerText}
              type={headerType}
              Custom={customHeaderText}
              onClose={close}
            />
          )
        )}
        {separator && <View separatorDarkGrey />}
        <View style={styles.body}>{children}</View>
        <View size="normal" marginBottom={!isCenter && insets.bottom} />
      </Rise>
      {isCenter && backdrop}
    </Overlay>
  )
}

const styles = StyleSheet.create({
  tint: {position: 'absolute', inset: 0, backgroundColor: BACKDROP_TINT},
  panel: {flexShrink: 1, borderTopLeftRadius: radius.round10, borderTopRightRadius: radius.round10},
  centred: {borderRadius: radius.round10},
  body: {flexGrow: 1, flexShrink: 1, paddingHorizontal: spacings.space10},
})
