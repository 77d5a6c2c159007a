/*
 * Wraps its children in a titled modal that slides in and lets them scroll. The caller owns
 * `visible`: a request to close just calls `onClose`, and the sheet stays until the caller changes
 * the flag.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {ModalView} from '@/ui/modal/ModalView'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'

const HEIGHT = percentOfHeight(95)

type Props = {title: string; visible: boolean; onClose: () => void; children: ReactNode}

/** Shows the whole content of a tab in a sheet over nearly the whole screen. */
export function FullSheet({title, visible, onClose, children}: Props) {
  return (
    <ModalView
      separator
      visible={visible}
      onRequestClose={onClose}
      headerText={title}
      headerType="fs18fw700White"
      animationType="slide"
      maxHeight={HEIGHT}
      style={styles.panel}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </ModalView>
  )
}

/**
 * The fixed height equals `maxHeight`, so a short text gets as tall a sheet as a long one.
 */
const styles = StyleSheet.create({
  panel: {height: HEIGHT},
  content: {paddingHorizontal: spacings.space6, paddingVertical: spacings.space12},
})
